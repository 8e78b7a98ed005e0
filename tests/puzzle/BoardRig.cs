namespace Tests.Puzzle;

/// <summary>A level that tests play, with the rules as they are authored.</summary>
internal sealed class BoardRig(QZ_GameData level, uint seed = 1) : UnseenLevel(level, assets, seed)
{
    private static readonly RuleAssets assets = new(Path.Combine(Repository.Root, "content"));

    /// <summary>What holds for every board at rest.</summary>
    public void CheckRest(string what = "")
    {
        if (FindFault() is { } fault)
            Assert.Fail($"{what} {fault}\n{Print()}");
        Assert.DoesNotContain(QZ_GameMain.QZ_GameNerraScene!.Object.GetAllInChildren<QZ_GameNerraNode>(), view => view.NodeInstance == null);
    }
}
