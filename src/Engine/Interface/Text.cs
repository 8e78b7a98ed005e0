namespace Engine;

public enum TextAlign { Left, Middle, Right }

public enum TextPlace { Top, Middle, Bottom }

/// <summary>
/// Text in the object's rectangle, with an outline and a shadow from its look. Knows
/// <c>&lt;size=N&gt;</c>, <c>&lt;color=#rrggbb&gt;</c> and line breaks.
/// </summary>
public sealed class Text : Graphic, ISized
{
    private static readonly PerHost<Action<Text>?> listeners = new();

    private readonly TextLayout layout = new();
    private string value = "";
    private Inputs laidOut;

    /// <summary>Tells of every text that gets a new value.</summary>
    public static event Action<Text>? AnyChanged
    {
        add => listeners.Value += value;
        remove => listeners.Value -= value;
    }

    public string Value
    {
        get => value;
        set
        {
            if (this.value == (value ?? ""))
                return;
            this.value = value ?? "";
            if (Object != null)
                listeners.Value?.Invoke(this);
        }
    }

    public float FontSize { get; set; } = 48;
    public TextAlign Align { get; set; } = TextAlign.Middle;
    public TextPlace Place { get; set; } = TextPlace.Middle;

    /// <summary>Shrinks to fit the rectangle, down to this part of its size; 1 keeps the size.</summary>
    public float ShrinkTo { get; set; } = 0.6f;
    public bool Wrap { get; set; }
    public float LineSpacing { get; set; } = 1;

    /// <summary>Off for whatever a player or a server wrote: tags are then shown like any other characters.</summary>
    public bool ReadsTags { get; set; } = true;

    /// <summary>
    /// With the index of a character: of a text that is too long even when shrunk, only a part that fits and holds this character is shown.
    /// Not for a text with tags.
    /// </summary>
    public int? InSight { get; set; }

    public TextLook Look { get; set; } = TextLook.Outlined;

    /// <summary>What it needs at its full font size; a wrapped one within the width of its rectangle.</summary>
    public Vector2 PreferredSize => Arranged().Natural;

    Vector2 ISized.ContentSize => PreferredSize;

    /// <summary>The font size after shrinking.</summary>
    public float ShownSize => FontSize * Arranged().Shrink;

    public int LineCount => Arranged().Lines;

    /// <summary>Lays the letters out again before they are next needed. For an <see cref="IMeshEffect"/> that has changed.</summary>
    public void RebuildMesh() => laidOut = default;

    protected internal override void Draw(Painter painter)
    {
        if (value.Length == 0 || Arranged().Font is not { } font)
            return;
        var start = Start(font);
        if (!painter.Shows(new Rect(start + layout.Bounds.Min, layout.Bounds.Size)))
            return;
        var glyphs = layout.Glyphs;
        if (Look.Shadow.A > 0)
            for (var i = 0; i < glyphs.Length; i++)
                painter.Glyph(font, glyphs[i].Glyph, start + glyphs[i].Pen + Look.ShadowOffset * glyphs[i].Size, glyphs[i].Size,
                    Look.OutlineWidth + Look.ShadowGrowth, Look.ShadowSoftness, Look.Shadow.WithAlpha(Look.Shadow.A * Alpha));
        if (Look.Outline.A > 0 && Look.OutlineWidth > 0)
            for (var i = 0; i < glyphs.Length; i++)
                painter.Glyph(
                    font, glyphs[i].Glyph, start + glyphs[i].Pen, glyphs[i].Size, Look.OutlineWidth, 0, Look.Outline.WithAlpha(Look.Outline.A * Alpha));
        for (var i = 0; i < glyphs.Length; i++)
            painter.Glyph(font, glyphs[i].Glyph, start + glyphs[i].Pen, glyphs[i].Size, Look.FaceGrowth, 0,
                glyphs[i].Color is { } own ? own.WithAlpha(own.A * Alpha) : Color);
    }

    /// <summary>Where the first baseline begins. Capitals stand in the middle, as the eye expects of a label.</summary>
    private Vector2 Start(Font font)
    {
        var rect = Object.Rect;
        var x = Align switch
        {
            TextAlign.Left => rect.Min.X,
            TextAlign.Right => rect.Max.X,
            _ => rect.Center.X,
        };
        var y = Place switch
        {
            TextPlace.Top => rect.Max.Y - font.Ascent * layout.FirstSize,
            TextPlace.Bottom => rect.Min.Y + font.Descent * layout.LastSize + layout.Drop,
            _ => rect.Center.Y + (layout.Drop - font.CapHeight * layout.FirstSize) / 2,
        };
        return new Vector2(x, y);
    }

    private TextLayout Arranged()
    {
        var now = new Inputs(value, FontSize, Object.Rect.Size, ShrinkTo, Wrap, LineSpacing, Align, Look.Font, ReadsTags, InSight);
        if (now == laidOut)
            return layout;
        laidOut = now;
        layout.ReadsTags = ReadsTags;
        if (!Fit(0, value.Length) && InSight is { } index)
            FitAround(index);
        if (Get<IMeshEffect>() is { } effect)
            layout.Apply(effect, value.Length);
        return layout;
    }

    /// <summary>Lays out the characters from start to before end; false when they run out of the rectangle.</summary>
    private bool Fit(int start, int end)
    {
        layout.Fit(value[start..end], Host.Current.Assets.Font(Look.Font), FontSize, Object.Rect.Size, Wrap, ShrinkTo, LineSpacing, Align);
        return !layout.Overflows;
    }

    /// <summary>Drops as little from the start as brings that character into the rectangle, and fills the rest with what follows it.</summary>
    private void FitAround(int index)
    {
        var (start, end) = (0, Math.Min(index + 1, value.Length));
        while (start < end - 1 && !Fit(start, end))
            start++;
        while (end < value.Length && Fit(start, end + 1))
            end++;
        Fit(start, end);
    }

    /// <summary>All that the places of the glyphs hang on.</summary>
    private readonly record struct Inputs(
        string Value, float Size, Vector2 Room, float ShrinkTo, bool Wrap, float Spacing, TextAlign Align, string Font, bool ReadsTags, int? InSight);
}
