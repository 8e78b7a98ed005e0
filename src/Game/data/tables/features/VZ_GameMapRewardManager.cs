public sealed class VZ_GameMapRewardManager : SimpleSingleton<VZ_GameMapRewardManager>
{
    public const string SchemaReward = "MapReward";

    public Table<GDEMapRewardData, VZ_GameDataMapReward> MapRewardDic { get; } = new(SchemaReward);

    /// <summary>The first package that begins with the piece, or -1.</summary>
    public int FindPieceLevel(int pieceId) =>
        MapRewardDic.FirstOrDefault(row => row.mapReward.Content is [var first, ..] && first == pieceId)?.Id ?? -1;
}
