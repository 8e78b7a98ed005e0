public static partial class Kit
{
    /// <summary>One of several options; fill and read it by its <see cref="Engine.DropDown"/>. Its list opens downwards, eight rows long.</summary>
    public static SceneObject DropDown(float width, float height = 100)
    {
        var caption = Option("", right: 76);
        var box = Board("text-field", width, height);
        var arrow = Decor("dropdown-arrow", 0.8f);
        arrow.AnchorMin = arrow.AnchorMax = new(1, 0.5f);
        DropDown? list = null;
        list = new DropDown
        {
            Caption = caption.Text,
            Row = option => Board(option == list!.Caption.Value ? "dropdown-row-chosen" : "dropdown-row", box.Rect.Width, height)
                .Named(option).Holding(Option(option, right: 30)),
        };
        return box.With(list).Holding(caption, arrow.At(-46, -2));

        static SceneObject Option(string text, float right)
        {
            var words = Words(text, TextSize.Small, 0, align: TextAlign.Left).Inset((30 + right) / 2).At((30 - right) / 2, -2);
            (words.Text.Wrap, words.Text.ReadsTags) = (false, false);
            return words;
        }
    }

    /// <summary>A knob on a bar; set and read it by its <see cref="Engine.Slider"/>.</summary>
    public static SceneObject Slider(float width)
    {
        var knob = Picture("slider-knob");
        return new SceneObject("Slider").Sized(width, knob.Size.Y).With(new Slider { Knob = knob }).Holding(Board("progress-bar", width + 40, 48), knob);
    }
}
