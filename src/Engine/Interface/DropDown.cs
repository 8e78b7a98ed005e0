/*
 * Keeps a chosen index and its caption in step, and builds the list of options anew for each
 * opening. A tap makes one row per option and hangs them in a scrolling view under this control's
 * object. Tapping another option closes the list, sets the index and calls Changed; a tap beside
 * the list or disabling the control only closes it.
 */
namespace Engine;

/// <summary>Shows one of several options; a tap opens the list of all of them on top of everything around.</summary>
public sealed class DropDown : Control, IPointerClick
{
    private const int RowsShown = 8, InFront = short.MaxValue;

    private SceneObject? list;
    private int index;

    public List<string> Options { get; } = [];

    /// <summary>Shows the chosen option.</summary>
    public required Text Caption { get; init; }

    /// <summary>Builds one row of the open list.</summary>
    public required Func<string, SceneObject> Row { get; init; }

    /// <summary>Setting it from code tells nobody.</summary>
    public int Index
    {
        get => index;
        set
        {
            // Without options the inner Max keeps the upper bound at 0, as Clamp throws on a bound
            // of -1; the caption is then empty.
            index = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
            Caption.Value = index < Options.Count ? Options[index] : "";
        }
    }

    /// <summary>Called when the player has chosen another option.</summary>
    public Action<int>? Changed { get; set; }

    public bool IsOpen => list.IsAlive();

    public void SetOptions(IEnumerable<string> options)
    {
        Options.Clear();
        Options.AddRange(options);
        // Clamps the old index to the new options: 4 becomes 1 when only two are left.
        Index = index;
    }

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    protected internal override void HandleCreated() => Index = index;

    protected internal override void HandleDisabled() => Close();

    void IPointerClick.HandlePointerClick(PointerEvent e)
    {
        if (CanUse && !IsOpen && Options.Count > 0)
            Open();
    }

    private void Open()
    {
        // Made into a list at once, since the rows are read several times and a lazy query would
        // build new ones each time.
        var rows = Options.Select(MakeRow).ToList();
        // The first row's height sets the view's: 12 rows of 60 give a view of 480 over content of
        // 720.
        var size = new Vector2(Object.Rect.Width, rows[0].Size.Y);
        var content = new SceneObject("Rows")
        {
            Size = size with { Y = rows.Sum(static row => row.Size.Y) },
            AnchorMin = new(0.5f, 1),
            AnchorMax = new(0.5f, 1),
            Pivot = new(0.5f, 1),
            Components = { new ColumnLayout() },
            Children = { rows },
        };
        list = new SceneObject("Options")
        {
            Components = { new Canvas { Order = InFront } },
            Children =
            {
                // Takes the tap beside the list.
                new SceneObject("Outside")
                {
                    Size = new Vector2(10000),
                    Components = { new Image { Color = Color.Clear }, new Button { Click = Close } },
                },
                new SceneObject("View")
                {
                    Size = size with { Y = size.Y * Math.Min(RowsShown, rows.Count) },
                    Pivot = new(0.5f, 1),
                    Position = new Vector3(Object.Rect.Center.X, Object.Rect.Min.Y, 0),
                    Components = { new ClipArea(), new ScrollView { Content = content } },
                    Children = { content },
                },
            },
        };
        list.SetParent(Object, keepWorld: false);
    }

    private SceneObject MakeRow(string option, int at)
    {
        var row = Row(option);
        row.Components.Add(new Button { Click = () => Choose(at) });
        return row;
    }

    private void Choose(int at)
    {
        // Closing comes first, so tapping the current option closes the list too, and Changed
        // later finds the new index already set.
        Close();
        if (at == index)
            return;
        Index = at;
        Changed?.Invoke(at);
    }
}
