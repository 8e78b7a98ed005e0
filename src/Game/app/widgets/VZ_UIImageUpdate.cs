/// <summary>Switches between several pictures, of which special ones have an image of their own.</summary>
public sealed class VZ_UIImageUpdate : Component
{
    public required Image updateImage { get; init; }
    public List<Sprite?> updateSprites { get; init; } = [];
    public Image? updateSpecialImage { get; init; }
    public List<Sprite?> updateSpecialSprites { get; init; } = [];

    /// <summary>
    /// The index must lie within updateSprites. The special image is hidden, so the two never show
    /// together.
    /// </summary>
    public void UpdateImage(int index)
    {
        updateImage.Object.Active = true;
        updateImage.Sprite = updateSprites[index];
        if (updateSpecialImage != null)
            updateSpecialImage.Object.Active = false;
    }

    public void UpdateSpecialImage(int index)
    {
        // Hidden even when there is no special image: then neither picture shows and the index is
        // not read. Otherwise it must lie within updateSpecialSprites.
        updateImage.Object.Active = false;
        if (updateSpecialImage == null)
            return;
        updateSpecialImage.Object.Active = true;
        updateSpecialImage.Sprite = updateSpecialSprites[index];
    }
}
