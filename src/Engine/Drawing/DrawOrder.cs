namespace Engine;

/// <summary>One graphic that shows, with what holds for it from the tree around.</summary>
public struct DrawItem
{
    public Graphic Graphic;
    public SortingLayer Layer;
    public int Order;

    /// <summary>World z of what stands in the playing field, 0 for the interface; smaller is nearer.</summary>
    public float Depth;

    /// <summary>Place in the tree; later is on top.</summary>
    public int Place;

    /// <summary>The nearest canvas group around it, for input also of what does not fade with groups.</summary>
    public CanvasGroup? Group;

    /// <summary>The nearest area that cuts it off.</summary>
    public ClipArea? Clip;

    /// <summary>The figure that it is a part of, which gives all parts its colour and depth.</summary>
    public Skeleton? Figure;

    /// <summary>What its own colour is multiplied with.</summary>
    public readonly Color Tint => (Figure?.Color ?? Color.White)
        .WithAlpha((Figure?.Alpha ?? 1) * (Group == null || Graphic is Renderer || Figure is { FadesWithGroup: false } ? 1 : Group.FullAlpha));
}

/// <summary>
/// What lies in front of what, for drawing and for the pointer alike: layer, then order, then depth, then place in
/// the tree. Objects below a canvas that is off, or whose camera is off, are not in it.
/// </summary>
public sealed class DrawOrder
{
    private readonly Host host;
    private DrawItem[] items = new DrawItem[256];
    private int count;
    private int version = -1;

    internal DrawOrder(Host host) => this.host = host;

    /// <summary>Everything that shows right now, from back to front. Valid until the next call.</summary>
    public ReadOnlySpan<DrawItem> BackToFront()
    {
        if (version != Drawing.Version)
            Collect();
        var all = items.AsSpan(0, count);
        var sorted = true;
        for (var i = 0; i < all.Length; i++)
        {
            if (all[i].Figure is { } figure)
                all[i].Depth = figure.FadesWithGroup ? 0 : figure.Object.Matrix.Translation.Z;
            else if (all[i].Graphic is Renderer)
                all[i].Depth = all[i].Graphic.Object.Matrix.Translation.Z;
            sorted &= i == 0 || Compare(all[i - 1], all[i]) < 0;
        }
        if (!sorted)
            all.Sort(static (a, b) => Compare(a, b));
        return all;
    }

    private static int Compare(in DrawItem a, in DrawItem b)
    {
        if (a.Layer != b.Layer)
            return a.Layer.CompareTo(b.Layer);
        if (a.Order != b.Order)
            return a.Order.CompareTo(b.Order);
        return a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.Place.CompareTo(b.Place);
    }

    private void Collect()
    {
        version = Drawing.Version;
        var before = count;
        count = 0;
        for (var i = 0; host.Scenes.LoadedAt(i) is { } scene; i++)
            foreach (var root in scene.roots)
                Collect(root, default);
        if (count < before)
            Array.Clear(items, count, before - count);
    }

    private void Collect(SceneObject obj, DrawItem around)
    {
        if (!obj.ActiveInTree)
            return;
        for (var i = 0; i < obj.components.Count; i++)
            switch (obj.components[i])
            {
                case Canvas { IsShown: false }:
                    return;
                case Canvas canvas:
                    (around.Layer, around.Order) = (canvas.Layer ?? around.Layer, canvas.Order ?? around.Order);
                    break;
                case CanvasGroup { Enabled: true } group:
                    group.Outer = around.Group;
                    around.Group = group;
                    break;
                case Skeleton figure:
                    (around.Layer, around.Order) = (figure.Layer ?? around.Layer, figure.Order ?? around.Order);
                    around.Figure = figure;
                    break;
            }
        for (var i = 0; i < obj.components.Count; i++)
            if (obj.components[i] is Graphic { Enabled: true } graphic)
            {
                if (count == items.Length)
                    Array.Resize(ref items, count * 2);
                var own = graphic as Renderer;
                items[count] = around with
                {
                    Graphic = graphic,
                    Layer = own?.Layer ?? around.Layer,
                    Order = own?.Order ?? around.Order,
                    Place = count++,
                };
            }
        if (obj.Get<ClipArea>() is { Enabled: true } clip)
        {
            clip.Outer = around.Clip;
            around.Clip = clip;
        }
        for (var i = 0; i < obj.children.Count; i++)
            Collect(obj.children[i], around);
    }
}
