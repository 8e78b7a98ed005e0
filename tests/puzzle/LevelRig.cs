using System.Text;
using Content;

namespace Tests.Puzzle;

/// <summary>A game that tests play.</summary>
/// <param name="level">The level to begin with.</param>
/// <param name="text">A level of its own, in the words of a level file.</param>
internal sealed class LevelRig(int level = 1, string? text = null) : PlayedLevel(new OneMoreLevel(text), level, text == null ? null : "test")
{
    /// <summary>Steps until it holds, and returns the frames that it took.</summary>
    public int Until(Func<bool> holds)
    {
        var frames = Wait(holds);
        Assert.True(frames >= 0, Describe());
        return frames;
    }

    /// <summary>Until the player may tap.</summary>
    public void UntilIdle() => Until(() => CanTap);

    /// <summary>Taps until the level is decided.</summary>
    public void Play() => Assert.True(TryPlay(), Describe());

    /// <summary>Until another game has taken the place of this one; a lost level is tried again.</summary>
    public void UntilNextLevel()
    {
        var game = Game;
        Until(() => IsNext() || VZ_UIManager.Instance.Find<VZ_UIFailView>() != null);
        if (!IsNext())
        {
            if (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId) == 0)
                VZ_UserItemManager.Instance.TryToAddStamina(1);
            VZ_UIManager.Instance.Find<VZ_UIFailView>()!.OnStartLevel();
            Until(IsNext);
        }

        bool IsNext() => QZ_NerraGameMain.IsGamePlaying && Game != game;
    }

    /// <summary>The content of the game, with a level added to it.</summary>
    private sealed class OneMoreLevel(string? text) : AssetSource
    {
        private readonly ContentSource content = ContentSource.BesideProgram();
        private readonly byte[]? level = text == null ? null : Encoding.UTF8.GetBytes(DataAsset.Write(Parse(text)));

        public override IReadOnlyCollection<AudioClip> Clips => content.Clips;
        public override int PageCount => content.PageCount;
        public override AtlasPage Page(int index) => content.Page(index);
        public override Sprite? Sprite(string name) => content.Sprite(name);
        public override IReadOnlyList<Sprite> Sprites(string atlas) => content.Sprites(atlas);
        public override Font? Font(string name) => content.Font(name);
        public override AudioClip? Clip(string name) => content.Clip(name);

        public override byte[]? Bytes(string path) =>
            path.Equals(QZ_LevelArrangeData.LevelBackupPath + "test", StringComparison.OrdinalIgnoreCase) ? level : content.Bytes(path);

        private static QZ_GameData Parse(string text)
        {
            var problems = new Problems();
            var parsed = LevelParser.Parse("test", text, problems);
            Assert.True(parsed.IsComplete);
            return parsed.Data;
        }
    }
}
