namespace Headless;

/// <summary>
/// A player who knows nothing, and taps only where a lesson says: under the paw, on the slot that shines, or anywhere at a note. Where
/// that is not enough, or the lesson shows something false, it throws a <see cref="LessonFaultException"/>.
/// </summary>
public sealed class Pupil(HeadlessGame game)
{
    /// <summary>Seconds from the start of the game to the end of a lesson.</summary>
    private const float Longest = 60;

    private const float Reading = 0.4f, Answer = 1;

    /// <summary>The cells that have the line of a lesson around them.</summary>
    public IEnumerable<int> Outlined => Scenes.FindAll<TutorialOutline>()
        .Where(piece => piece.image.Sprite == null || piece.PanSpriteList.IndexOf(piece.image.Sprite) % 2 == 1)
        .Select(piece => CellAt(piece.Object.OnScreen())!.Index).Order();

    /// <summary>All that lessons show or forbid at this moment.</summary>
    public List<string> Traces =>
    [
        .. VZ_UIManager.Instance.GetHightLightLayer().Children.Where(IsOfLesson).Select(panel => panel.Name),
        .. Scenes.Find<TutorialOutline>() == null ? [] : (string[])["the outline"],
        .. TutorialBlackBoard.HasLimitedBlocks ? (string[])["the cell limit"] : [],
    ];

    public bool IsAsked => Prompt != null;

    /// <summary>The paw, the button of a note or the dim mask, whichever asks for a tap.</summary>
    private Component? Prompt =>
        Scenes.Find<VZ_TutorialFinger>() ?? Scenes.Find<VZ_TutorialInvisibleButton>() ?? (Component?)Scenes.Find<VZ_UITutorialVisibleMask>();

    private Scenes Scenes => game.Host.Scenes;

    /// <summary>Plays a lesson from the start of the game.</summary>
    /// <param name="withBoosts">All three lie on the board.</param>
    /// <returns>What went wrong, or none.</returns>
    public static string? Try(AssetSource assets, int lesson, int level, int seed, bool withBoosts)
    {
        var start = new StartOptions { Level = level, Lessons = true, Stock = withBoosts ? 1 : 0, Boosts = withBoosts ? VZ_UserItem.BoostIds : [] };
        using var game = new HeadlessGame(new() { Assets = assets, Seed = seed, HasOutside = false, ClockRuns = false, Start = start });
        try
        {
            new Pupil(game).Learn(lesson);
            return game.Faults.Count > 0 ? $"the log has an error: {game.Faults[0].Trim()}" : null;
        }
        catch (LessonFaultException fault)
        {
            return fault.Message;
        }
    }

    /// <summary>Follows until that lesson is recorded, and has left nothing behind.</summary>
    public void Learn(int lesson)
    {
        var end = Time.Now + Longest;
        Demand(game.Wait(TutorialManager.IsTutorialRunning, Longest) >= 0, "it never begins");
        while (!TutorialManager.Instance.IsTutorialFinished(lesson))
        {
            Demand(Time.Now < end, $"it is not finished after {Longest} s");
            if (IsAsked)
                Follow();
            else
                game.Step();
        }
        game.Pass(Reading);
        Demand(Traces.Count == 0, $"it leaves {string.Join(", ", Traces)} behind");
    }

    /// <summary>Steps until a lesson asks for a tap.</summary>
    public void AwaitPrompt() => game.Until(() => IsAsked);

    /// <summary>Makes the next tap that a lesson asks for.</summary>
    public void Follow()
    {
        AwaitPrompt();
        var prompt = Prompt!;
        game.Pass(Reading);
        var shining = Scenes.Find<VZ_UITutorialVisibleMask>()?.ShiningOn;
        var target = (prompt as VZ_TutorialFinger)?.Tip ?? shining;
        CheckBox(target);
        var point = (target ?? prompt.Object).OnScreen();
        if (target != null && shining == null)
            CheckCell(point);

        var powersUsed = QZ_GameMain.Instance?.nPowerUseCount;
        var wasArmed = IsArmed;
        game.Tap(point);
        Demand(game.Wait(() => !prompt.IsAlive(), Answer) >= 0, "the tap that it asks for does not lead on");
        Demand(!wasArmed || QZ_GameMain.Instance!.nPowerUseCount > powersUsed, "the power is laid down unused");
    }

    internal static bool IsArmed => QZ_GameMain.Instance?.SwitchNodeManager.ArmedPower is not (null or EPowerType.None);

    private static bool IsOfLesson(SceneObject panel) => panel.Components.Any(static component =>
        component is VZ_UITutorialBox or VZ_TutorialFinger or VZ_UITutorialVisibleMask or VZ_TutorialInvisibleMask or VZ_TutorialInvisibleButton);

    private static QZ_NerraBlockInstance? CellAt(Vector2 point) => QZ_NerraSwitchHelper.TransformPointToGameBlock(point, out _)?.BlockInstance;

    private static void Demand(bool holds, string fault)
    {
        if (!holds)
            throw new LessonFaultException(fault);
    }

    private void CheckCell(Vector2 point)
    {
        var cell = CellAt(point);
        Demand(cell is { StayingNode: not null } && TutorialBlackBoard.IsBlockCanClick(cell), $"cell {cell?.Index} under the paw can't be tapped");
        var outlined = Outlined.ToList();
        if (IsArmed)
            Demand(outlined.Contains(cell!.Index), $"cell {cell.Index} under the paw has no outline");
        else if (cell!.StayingNode!.IsItemNode())
            Demand(outlined.Contains(cell.Index) && outlined.TrueForAll(index => cell.ParentBoard.GetBlock(index)!.StayingNode?.IsItemNode() ?? false),
                $"the outline must hold items only, that on cell {cell.Index} among them");
        else
        {
            var group = (QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out _, false) ?? []).Select(member => member.Index).Order().ToList();
            Demand(group.Count > 1, $"cell {cell.Index} holds neither an item nor a group");
            Demand(group.SequenceEqual(outlined), $"the outline is around {string.Join(" ", outlined)}, and the tap pops {string.Join(" ", group)}");
        }
    }

    /// <summary>The box never covers what it speaks of. It is as wide as the screen, so only heights count.</summary>
    private void CheckBox(SceneObject? target)
    {
        if (Scenes.FindAll<VZ_UITutorialBox>().LastOrDefault()?.DialogObj.Child(0) is not { } board)
            return;
        var reach = (board.Size.Y + QZ_GameNerraBoard.BLOCK_SIZE.Y) / 2;
        Demand(target == null || IsClear(target), "the box covers the place to tap");
        foreach (var index in Outlined)
            Demand(IsClear(PlayedLevel.Board.GetBlock(index)!.SceneBlock.Object), $"the box covers cell {index}");

        bool IsClear(SceneObject obj) => MathF.Abs(obj.OnScreen().Y - board.OnScreen().Y) >= reach;
    }
}
