/// <summary>One item that comes with extra moves.</summary>
public sealed class VZ_UIPlusAddItem : Component
{
    public required Image itemImage;
    public required Text itemCount;

    public void SetUp(Sprite? sprite, int count)
    {
        itemImage.Sprite = sprite;
        itemCount.Value = $"{count}";
    }
}
