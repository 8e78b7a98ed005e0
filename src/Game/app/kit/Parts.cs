/// <summary>Finishes a part within the expression that builds it: <c>Kit.Decor("glow", 4).Tinted(Kit.Gold).On(540, 850)</c>.</summary>
public static class Parts
{
    extension(SceneObject part)
    {
        /// <summary>The text of a label.</summary>
        public Text Text => part.Get<Text>() ?? throw new InvalidOperationException($"{part.Path} has no text.");

        public Image Image => part.Get<Image>() ?? throw new InvalidOperationException($"{part.Path} has no image.");

        /// <summary>From the middle of its parent, y up.</summary>
        public SceneObject At(float x, float y)
        {
            part.Position = new Vector3(x, y, 0);
            return part;
        }

        /// <summary>From the upper left corner of the screen, y down, as in a screenshot. For a parent that lies in the middle of the screen.</summary>
        public SceneObject On(float x, float y) => part.At(x - 540, 960 - y);

        public SceneObject Named(string name)
        {
            part.Name = name;
            return part;
        }

        /// <summary>Colours its image or text.</summary>
        public SceneObject Tinted(Color color)
        {
            part.Get<Graphic>()!.Color = color;
            return part;
        }

        /// <param name="degrees">Against the clock.</param>
        public SceneObject Turned(float degrees)
        {
            part.Angle = degrees;
            return part;
        }

        public SceneObject Scaled(float scale)
        {
            part.Scale *= scale;
            return part;
        }

        /// <summary>Swaps left and right.</summary>
        public SceneObject Mirrored()
        {
            part.Scale *= new Vector3(-1, 1, 1);
            return part;
        }

        public SceneObject Sized(float width, float height)
        {
            part.Size = new(width, height);
            return part;
        }

        /// <summary>Fills its parent but for a margin on the left and the right, whatever width the parent gets.</summary>
        public SceneObject Inset(float margin)
        {
            (part.AnchorMin, part.AnchorMax) = (new(0, 0.5f), new(1, 0.5f));
            part.Size = part.Size with { X = -2 * margin };
            return part;
        }

        /// <summary>A label that is too long shrinks to 80 %, and then takes a second line.</summary>
        public SceneObject Wrapping()
        {
            (part.Text.ShrinkTo, part.Text.Wrap, part.Text.LineSpacing) = (0.8f, true, 0.85f);
            return part;
        }

        public SceneObject Hidden()
        {
            part.Active = false;
            return part;
        }

        /// <summary>Lets the pointer through its own image.</summary>
        public SceneObject Untouchable()
        {
            part.Get<Graphic>()!.TakesPointer = false;
            return part;
        }

        public SceneObject With(params ReadOnlySpan<Component> components)
        {
            foreach (var component in components)
                part.Components.Add(component);
            return part;
        }

        /// <param name="children">From back to front.</param>
        public SceneObject Holding(params ReadOnlySpan<SceneObject> children)
        {
            foreach (var child in children)
                part.Children.Add(child);
            return part;
        }
    }
}
