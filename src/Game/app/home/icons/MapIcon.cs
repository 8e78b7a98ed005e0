using System.Collections;
using TamselFramework;

/// <summary>An icon at the side of the map, with a caption and a dot. It looks at its feature now and then, and whenever a popup has closed.</summary>
public sealed class MapIcon : Component
{
    private Func<State?> look = null!;
    private float interval;
    private SceneObject body = null!, dot = null!;
    private Text caption = null!;

    /// <param name="IsDue">Something waits to be taken.</param>
    public readonly record struct State(string Caption, bool IsDue = false);

    /// <param name="look">How the feature stands; none hides the icon.</param>
    /// <param name="interval">Seconds between two looks.</param>
    public static SceneObject Template(string name, SceneObject sprite, Action click, Func<State?> look, float interval = 1)
    {
        var label = Kit.Label("", 28, 128);
        var icon = new MapIcon { look = look, interval = interval, dot = Dot().At(56, 52), caption = label.Text };
        var area = new SceneObject("Area") { Size = new(160, 190), Components = { new Image() } }.At(0, -20);
        icon.body = Kit.Group("Body", area, sprite.Pulses(0.04f, 2.6f), Plate(label), icon.dot);
        return Kit.Press(Kit.Group(name, icon.body), click).With(icon);
    }

    /// <summary>The plate below an icon, with its caption.</summary>
    public static SceneObject Plate(SceneObject label, float width = 146) => Kit.Board("timer", width, 46).Holding(label.Tinted(Kit.Pale).At(0, 1)).At(0, -88);

    /// <summary>The red dot, which hops now and then to be noticed.</summary>
    public static SceneObject Dot() => Kit.RedDot().Untouchable()
        .Plays(new Clip("call", 1.8f, loop: true).Scale("", (0, 1), (0.15f, 1.25f), (0.3f, 1), (0.45f, 1.16f), (0.6f, 1), (1.8f, 1)));

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<UpdatePopupLayerCount>(OnPopupCount);
        StartRoutine(Watch());
    }

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<UpdatePopupLayerCount>(OnPopupCount);

    private void OnPopupCount(UpdatePopupLayerCount e)
    {
        if (e.changeValue < 0)
            Refresh();
    }

    private IEnumerator Watch()
    {
        for (var pause = Wait.Seconds(interval); ;)
        {
            Refresh();
            yield return pause;
        }
    }

    private void Refresh()
    {
        var state = look();
        body.Active = state != null;
        (caption.Value, dot.Active) = (state?.Caption ?? "", state?.IsDue ?? false);
    }
}
