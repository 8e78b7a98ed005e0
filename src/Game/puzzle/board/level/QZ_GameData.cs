using System.Text.Json.Serialization;
using Quarvel.LevelData;

/// <summary>A level as its author made it.</summary>
public sealed class QZ_GameData
{
    /// <summary>The name under which the asset was loaded.</summary>
    [JsonIgnore] public string name = "";

    /// <summary>In play order.</summary>
    public QZ_GameLevelData[] Boards = [];

    /// <summary>Shown in place of a number by a level that has none.</summary>
    public string AssetName = "";

    /// <summary>Targets of the whole level; those of an area stand there.</summary>
    public List<LevelTarget> Targets = [];

    public int LevelId;
    public int MoveStep;
    public string BackGroundPath = "";
    public bool IsNormalDropLevel = true;
    public NodeType[] ExtraNodeType = [];
    public PopableElementType[] ExtraPopableType = [];
    public int LaunchWaterDropCount = 3;
    public int ComplementDropCollectCount = 3;
    public bool UseCommonControl;
    public int BoostLimit;

    /// <summary>The scores that earn one, two and three stars.</summary>
    public List<int> StarScore = [1000, 2000, 3000];

    /// <summary>The moves at the start of play.</summary>
    [JsonIgnore] public int LeftStep { get; set; }

    /// <summary>The targets of all areas of all boards, each kind once.</summary>
    public List<LevelTarget> GetTargets()
    {
        var targets = new List<LevelTarget>();
        foreach (var target in Boards.SelectMany(board => board.SubLevelDatas).SelectMany(area => area.Targets))
            if (targets.Find(known => known.Type == target.Type) is { } same)
                same.Count += target.Count;
            else
                targets.Add(target.Clone());
        return targets;
    }
}
