/*
 * Puts older, damaged or blocked files into a player's save folder and checks both the counts in
 * memory and the bytes on the disk. Files are swapped inside Restart, between two sessions, so
 * that the ending session cannot write over them. Where a save fails, the counts in memory stay
 * right, the file stays as it was, and the next save that works brings it up to date.
 */
namespace Tests.Data.Records;

/// <summary>What the player keeps, whatever lies on the disk and whatever it refuses.</summary>
public sealed class DiskTests : IDisposable
{
    private readonly Player player = new();

    /// <summary>
    /// Asked anew on each use, so after Restart it shows what the new session loaded.
    /// </summary>
    private static int Coins => Items.GetCount(VZ_UserItem.diamondId);

    public void Dispose() => player.Dispose();

    [Fact]
    public void ItemsThatAnEarlierVersionStoredAreThere()
    {
        const string stored = "7E13557365724974656D4E616D655F4F6266755F3029000000"
            + "52FF5608A8E25608A8E200000300000001000000E20400000400000003000000F5010000020000007B";

        player.Restart(() => File.WriteAllBytes(player.PathOf("UserStatus"), Convert.FromHexString(stored)));

        Assert.Equal((1250, 3, 2), (Coins, Items.GetCount(VZ_UserItem.staminaId), Items.GetCount(VZ_UserItem.preItem1)));
    }

    [Fact]
    public void ADiskThatRefusesCostsOneLineAndTheNextSaveMakesUpForIt()
    {
        var before = player.OnDisk("UserStatus");
        // A folder under the name UserStatus.new blocks the save, while UserStatus itself stays
        // readable for the comparison.
        var inTheWay = Directory.CreateDirectory(player.PathOf("UserStatus.new"));

        Items.AddItem(VZ_UserItem.diamondId, 30);
        Items.AddItem(VZ_UserItem.diamondId, 12);

        Assert.Equal(42, Coins);
        Assert.Equal(before, player.OnDisk("UserStatus"));
        player.Pass(TimeSpan.FromSeconds(0.25));
        Assert.Single(player.Log.Lines, line => line.Text.Contains("could not be saved"));

        inTheWay.Delete();
        // The new star count sets off a save, and that save must also carry the 42 coins.
        VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNum(1, 3);
        Assert.NotEqual(before, player.OnDisk("UserStatus"));
        player.Restart();
        Assert.Equal(42, Coins);
    }

    [Fact]
    public void AnOldSaveThatCannotBeReadRefusesTheWriteAndKeepsItsOtherEntries()
    {
        // Adds an entry that the player's own saves do not write. It survives only if a save reads
        // the old file first and carries the entry over, so a file that cannot be read has to stop
        // the save.
        var later = new VZ_SaveWriter("UserStatus");
        later.Write("OfALaterVersion", 7);
        later.Commit();
        var before = player.OnDisk("UserStatus");

        using (Unreadable(player.PathOf("UserStatus")))
        {
            Items.AddItem(VZ_UserItem.diamondId, 30);
            Items.AddItem(VZ_UserItem.diamondId, 12);
            VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNum(1, 2);
        }
        Assert.Equal(before, player.OnDisk("UserStatus"));
        Assert.Single(player.Log.Lines, line => line.Text.StartsWith("UserStatus could not be saved"));

        VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNum(1, 3);
        Assert.NotEqual(before, player.OnDisk("UserStatus"));
        player.Restart();
        Assert.Equal((42, 7), (Coins, new VZ_SaveReader(player.OnDisk("UserStatus")).Read("OfALaterVersion", 0)));
    }

    [Fact]
    public void EachDamagedFileIsKept()
    {
        player.Restart(() => File.WriteAllBytes(player.PathOf("UserStatus"), [1, 2, 3]));
        // The second damaged file gets a name of its own, so the copy of the first is not
        // overwritten.
        player.Restart(() => File.WriteAllBytes(player.PathOf("UserStatus"), [4, 5]));

        Assert.Equal([1, 2, 3], player.OnDisk("UserStatus.damaged"));
        Assert.Equal([4, 5], player.OnDisk("UserStatus.damaged2"));
    }

    [Fact]
    public void AFolderThatCannotBeMadeIsToldInOneLine()
    {
        File.WriteAllText(player.PathOf("file"), "");
        Assert.Contains("can't be made", Assert.Throws<StartException>(() => new Storage(player.PathOf("file"))).Message);
    }
}
