/// <summary>Shows a pane for each colour that still has to hit it.</summary>
public sealed class QZ_GameNerraNodeColorRocket : QZ_GameNerraNode
{
    public IReadOnlyList<Sprite?> ColorSprites = [];
    public IReadOnlyList<Image> ColorSlots = [];

    public override void Reset()
    {
        base.Reset();
        foreach (var slot in ColorSlots)
            slot.Object.Active = true;
    }

    /// <summary>A colour of None hides its pane until the view is used again.</summary>
    public void RefreshColors(IReadOnlyList<NodeValue> colors)
    {
        for (var i = 0; i < colors.Count; i++)
            if (colors[i] == NodeValue.None)
                ColorSlots[i].Object.Active = false;
            else
                ColorSlots[i].Sprite = ColorSprites[(int)colors[i]];
    }
}
