using Score = QZ_PlaneTargetConfiguration.Pair;

/// <summary>What paper planes find worth a flight, and the tour of a level with several boards.</summary>
public sealed class QZ_PlaneTargetConfiguration : RuntimeSingleton<QZ_PlaneTargetConfiguration>
{
    /// <summary>Chooses an entry of <see cref="sPlaneDifficultControl"/>; -1 for the plain lists.</summary>
    public int _difficultID = -1;

    /// <summary>Seconds before the tour begins.</summary>
    public float sMultiBoardStartShowTime = 1;

    // The cells below a collectable, and one that can't fall.
    public List<Score> sDropScores = [];
    public int sCannotDropScore = 200;

    // For each layer that a level asks for: the cells that have it, and those that don't.
    public List<Score> sGrassScores = [], sNoGrassScores = [];
    public List<Score> sIceScores = [], sNoIceScores = [];
    public List<Score> sWaterDropScores = [], sNoWaterDropScores = [];
    public List<Score> sJellyScores = [], sNoJellyScores = [];

    /// <summary>Of every cell, whatever the level asks for.</summary>
    public List<Score> sBaseScores = [];

    /// <summary>Of the nodes that the level asks for.</summary>
    public List<Score> sTargetScores = [];

    public List<PlaneConfiguration> sPlaneDifficultControl = [];

    public int DifficultID { get => _difficultID; set => _difficultID = value; }

    public bool Satisfy => _difficultID >= 0 && _difficultID < sPlaneDifficultControl.Count;

    public List<Score> DropScores => Satisfy ? Chosen.DropScores : sDropScores;
    public int CannotDropScore => Satisfy ? Chosen.CannotDropScore : sCannotDropScore;
    public List<Score> GrassScores => Satisfy ? Chosen.GrassScores : sGrassScores;
    public List<Score> NoGrassScores => Satisfy ? Chosen.NoGrassScores : sNoGrassScores;
    public List<Score> IceScores => Satisfy ? Chosen.IceScores : sIceScores;
    public List<Score> NoIceScores => Satisfy ? Chosen.NoIceScores : sNoIceScores;
    public List<Score> WaterDropScores => Satisfy ? Chosen.WaterDropScores : sWaterDropScores;
    public List<Score> NoWaterDropScores => Satisfy ? Chosen.NoWaterDropScores : sNoWaterDropScores;
    public List<Score> JellyScores => Satisfy ? Chosen.JellyScores : sJellyScores;
    public List<Score> NoJellyScores => Satisfy ? Chosen.NoJellyScores : sNoJellyScores;
    public List<Score> BaseScores => Satisfy ? Chosen.BaseScores : sBaseScores;
    public List<Score> TargetScores => Satisfy ? Chosen.TargetScores : sTargetScores;

    private PlaneConfiguration Chosen => sPlaneDifficultControl[_difficultID];

    /// <summary>Scores a layer of a kind, or a node of a kind.</summary>
    /// <param name="nodeType">None for a layer.</param>
    public readonly record struct Pair(PopableElementType poppable, NodeType nodeType, int Score);

    /// <summary>One set of the lists above.</summary>
    public readonly record struct PlaneConfiguration(
        List<Pair> DropScores, int CannotDropScore, List<Pair> GrassScores, List<Pair> NoGrassScores, List<Pair> IceScores, List<Pair> NoIceScores,
        List<Pair> JellyScores, List<Pair> NoJellyScores, List<Pair> WaterDropScores, List<Pair> NoWaterDropScores,
        List<Pair> BaseScores, List<Pair> TargetScores);
}
