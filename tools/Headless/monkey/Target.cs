namespace Headless;

/// <summary>Something that takes taps, and a point of the screen at which nothing covers it.</summary>
internal sealed record Target(SceneObject Object, Vector2 Point)
{
    /// <summary>Its path and its first caption, which is named like its text id: many buttons have only the name of their sprite.</summary>
    public string Name => field ??= $"{Object.Path} {Object.GetInChildren<Text>()?.Name}".Replace("(Clone)", "").TrimEnd();

    public bool OffersVideo => Object.GetAllInChildren<Image>().Exists(static image => image.Name == "icon-video");

    /// <summary>All that a hand can reach now.</summary>
    public static List<Target> All(Host host)
    {
        var screen = new Rect(Vector2.Zero, host.Screen.Size);
        var targets = new List<Target>();
        foreach (var item in host.DrawOrder.BackToFront().ToArray())
        {
            if (!item.Graphic.TakesPointer || Taker(item.Graphic.Object) is not { } taker || taker.Get<Control>() is { CanUse: false }
                || targets.Exists(target => target.Object == taker))
                continue;
            var point = item.Graphic.Object.OnScreen(item.Graphic.Area.Center);
            if (screen.Contains(point) && Taker(host.Input.FrontMost(point)) == taker)
                targets.Add(new Target(taker, point));
        }
        return targets;
    }

    /// <summary>The object that hears of a tap on this one.</summary>
    public static SceneObject? Taker(SceneObject? obj)
    {
        while (obj != null && obj.Get<IPointerClick>() == null && obj.Get<IPointerDown>() == null && obj.Get<IPointerUp>() == null)
            obj = obj.Parent;
        return obj;
    }
}
