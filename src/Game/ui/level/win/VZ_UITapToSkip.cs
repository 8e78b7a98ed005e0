/// <summary>Covers the screen during the bonus and the fireworks of a won level: a tap anywhere cuts them short.</summary>
public sealed class VZ_UITapToSkip : Component
{
    public const string Panel = "XQ_SkipLastBonus";

    public static SceneObject Template() => Over(Hint(Kit.Label(new TextId("UI_Common_TapToSkip"), TextSize.Body, 440)));

    /// <summary>The panel with anything on it.</summary>
    public static SceneObject Over(SceneObject content)
    {
        VZ_UITapToSkip view = new();
        return new SceneObject
        {
            Active = false,
            Stretch = 0,
            Components = { view, new Image { Sprite = Sprite.Plain, Color = Color.Clear }, new Button { Click = view.OnClick } },
            Children = { content },
        };
    }

    /// <summary>The same place and plaque for each part of the show, so that the hint seems to stay.</summary>
    public static SceneObject Hint(SceneObject words) => Kit.Board("pill", 480, 84).Untouchable().Holding(words).On(540, 1858);

    public void Show() => Object.Active = true;

    public void Close()
    {
        Object.Active = false;
        Object.Destroy();
    }

    public void OnClick()
    {
        QZ_LastBonusHelper.ForceSkip();
        Close();
    }

    // It hangs in a layer that survives a level left in the middle.
    protected override void HandleFrame()
    {
        if (QZ_NerraGameMain.Instance is not { State: GameState.LastBonus })
            Close();
    }
}
