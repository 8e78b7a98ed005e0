public static partial class Kit
{
    /// <summary>A bar from 0 to 1; set it by its <see cref="ProgressBar"/>.</summary>
    public static SceneObject Progress(float width, float value = 0)
    {
        var fill = Board("progress-fill", width, 34);
        fill.Pivot = new(0, 0.5f);
        fill.Position = new(7 - width / 2, 0, 0);
        var bar = Board("progress-bar", width, 48);
        bar.Components.Add(new ProgressBar { Fill = fill, Value = value });
        bar.Children.Add(fill);
        return bar;
    }

    /// <summary>An amount of something, with a plus if there is more to get.</summary>
    public static SceneObject Counter(string icon, string amount, float width = 320, Action? more = null)
    {
        var counter = Board("pill", width, 84);
        counter.Children.Add(Picture(icon).At(36 - width / 2, 0));
        counter.Children.Add(Label(amount, TextSize.Body, width - (more == null ? 130 : 190)).At(more == null ? 30 : 6, 2));
        if (more != null)
            counter.Children.Add(Press(Picture("badge-plus"), more).At(width / 2 - 42, 0));
        return counter;
    }

    /// <summary>A number over the corner of something.</summary>
    public static SceneObject Badge(out Text count, string first = "")
    {
        var label = Label(first, TextSize.Count, 62).At(0, 2);
        count = label.Text;
        return Picture("badge").Holding(label);
    }

    /// <summary>Says that something waits to be taken.</summary>
    public static SceneObject RedDot() => Picture("dot");

    public static SceneObject Switch(bool isOn, Action<bool> changed)
    {
        SceneObject on = Picture("switch-on"), off = Picture("switch-off");
        return new SceneObject("Switch")
        {
            Size = on.Size,
            Components = { new Toggle { IsOn = isOn, OnMark = on, OffMark = off, Changed = Tell } },
            Children = { on, off },
        };

        void Tell(bool value)
        {
            VZ_ButtonSound.PlayClick();
            changed(value);
        }
    }

    /// <summary>A field to type in; read it by its <see cref="TextField"/>.</summary>
    public static SceneObject Field(TextId hint, float width, float height = 100)
    {
        var field = Field("", width, height);
        Translated(hint, field.Get<TextField>()!.Hint!);
        return field;
    }

    /// <summary>The same with a hint that is in no language but its own.</summary>
    public static SceneObject Field(string hint, float width, float height = 100)
    {
        var several = height > 140;
        var line = several ? height - 50 : 54;
        var text = Words("", 40, 0, line, TextAlign.Left).Inset(30).At(0, -4);
        var placeholder = Words(hint, 40, 0, line, TextAlign.Left).Inset(30).At(0, -4);
        placeholder.Text.Alpha = 0.5f;
        var shown = text.Text;
        shown.Wrap = placeholder.Text.Wrap = several;
        if (several)
            shown.Place = placeholder.Text.Place = TextPlace.Top;
        var field = Board("text-field", width, height);
        field.Components.Add(new TextField { Text = shown, Hint = placeholder, SeveralLines = several });
        field.Children.Add(text);
        field.Children.Add(placeholder);
        return field;
    }

    /// <summary>Names side by side, of which one is chosen.</summary>
    public static SceneObject Tabs(float width, Action<int> chosen, params ReadOnlySpan<TextId> names)
    {
        var tabs = new Tabs { Chosen = chosen };
        var row = new SceneObject("Tabs") { Size = new(width, 110), Components = { new RowLayout { Spacing = -4 }, tabs } };
        var each = width / names.Length;
        foreach (var name in names)
        {
            var tab = Board("card", each, 96);
            var index = row.ChildCount;
            tab.Children.Add(Label(name, 40, each - 40).At(0, 2));
            row.Children.Add(Press(tab, () => tabs.Choose(index)));
        }
        return row;
    }

    /// <summary>A place for one thing, with a count over its corner.</summary>
    public static SceneObject Slot(string icon, int count) => Slot(SlotIcon(icon), Badge(out _, $"{count}"));

    /// <param name="corner">A badge, a plus or a tick.</param>
    public static SceneObject Slot(SceneObject icon, SceneObject? corner = null, string ground = "slot")
    {
        var slot = Picture(ground).Holding(icon.At(0, 8));
        return corner == null ? slot : slot.Holding(corner.AtSlotCorner());
    }

    public static SceneObject SlotIcon(string name) => Decor(name, 1.15f);

    public static SceneObject AtSlotCorner(this SceneObject part) => part.At(78, -76);
}
