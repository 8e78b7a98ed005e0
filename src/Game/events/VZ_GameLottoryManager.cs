/// <summary>The prizes of the claw machine.</summary>
public sealed class VZ_GameLottoryManager : SimpleSingleton<VZ_GameLottoryManager>
{
    public const string SchemaLottory = "Treasures";

    public Table<GDETreasuresData, VZ_GameDataLottory> LottoryDic { get; } = new(SchemaLottory);
}
