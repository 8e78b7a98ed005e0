public static class PopableElementHelper
{
    /// <summary>Whether a pop takes the layer away when it is destroyed.</summary>
    public static bool CanInvolveInPop(PopableElementType type) => type is not (PopableElementType.NoHidden or PopableElementType.Block);
}
