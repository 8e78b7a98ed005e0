/// <summary>Covers the screen during the bonus of a won level: a tap anywhere cuts the bonus short.</summary>
public sealed class VZ_UITapToSkip : Component
{
    public const string Panel = "XQ_SkipLastBonus";

    public static SceneObject Template()
    {
        VZ_UITapToSkip view = new();
        return new SceneObject
        {
            Active = false,
            Stretch = 0,
            Components = { view, new Image { Sprite = Sprite.Plain, Color = Color.Clear }, new Button { Click = view.OnClick } },
        };
    }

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
