using Content;

namespace Tests.Data.Records;

/// <summary>The long proofs of the content tool, in their short form.</summary>
public sealed class CommandTests
{
    [Fact]
    public void APlayerFindsTheGameAsItWasLeft() => Assert.Equal(0, new DaysCommand().Run([Path.Combine(Repository.Root, "content")]));

    [Fact]
    public void NoSaveIsLost() => Assert.Equal(0, new SavesCommand().Run(["--short"]));
}
