/// <summary>What the command line asks of the game itself; scenes read it when they start.</summary>
public sealed record StartOptions
{
    private static readonly PerHost<StartOptions> current = new(() => new StartOptions());

    public static StartOptions Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    /// <summary>The level to open, in place of the player's own.</summary>
    public int? Level { get; init; }

    /// <summary>A level outside the sequence, by its name.</summary>
    public string? NamedLevel { get; init; }

    /// <summary>Makes random draws repeat themselves.</summary>
    public int? Seed { get; init; }

    /// <summary>The boosts with which the first level begins, by item.</summary>
    public IReadOnlyList<int> Boosts { get; init; } = [];

    /// <summary>How many of each power and boost the player gets.</summary>
    public int Stock { get; init; }

    /// <summary>Plays the lessons of <see cref="Level"/>, which is otherwise played without.</summary>
    public bool Lessons { get; init; }

    public bool RunsLessons => Lessons || Level == null && NamedLevel == null;

    /// <summary>The level that was asked for teaches a boost, which happens before it.</summary>
    public bool NeedsStartView =>
        Lessons && BoostChoice.ITEM_OpenLevel.Any(boost => VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo((int)boost)?.LevelInfo.openLevel == Level);

    /// <summary>Brings the developer panel.</summary>
    public bool Developer { get; init; }

    /// <summary>Stands for every server address that is not set.</summary>
    public string? Server { get; init; }

    /// <summary>The game starts on the map, also for a new player and with <see cref="Level"/>.</summary>
    public bool OnMap { get; init; }

    /// <summary>Whether the game starts in a level: for a new player, and when one was asked for.</summary>
    public bool SkipsMap(int clearedLevel) => !OnMap && (clearedLevel == 0 || Level != null || NamedLevel != null);

    /// <summary>Gives the player what was asked for.</summary>
    public void Prepare()
    {
        if (Level is { } level)
            VZ_UserStatusManager.Instance.SetClearedLevel(level - 1);
        if (Lessons)
            TutorialManager.RepeatLessonsOf(VZ_UserStatusManager.Instance.GetClearedLevel() + 1);
        if (NamedLevel is { } name)
            QZ_GameLevelManager.Instance.SetLevelFromExtern(name, "", "", "");
        foreach (var id in VZ_UserItem.PowerIds.Concat(VZ_UserItem.BoostIds))
            if (Stock > 0)
                VZ_UserItemManager.Instance.AddItem(id, Stock);
        foreach (var id in Boosts)
            QZ_NerraBoostManager.sBoost |= 1 << id - VZ_UserItem.preItem1;
    }
}
