/// <summary>Writes texts and pictures into the parts of a template, whatever carries them.</summary>
public static class UIUtility
{
    /// <summary>Sets the first text that shows on the node or below it.</summary>
    public static void SetText(SceneObject node, string text)
    {
        if (node.GetInChildren<Text>() is { } shown)
            shown.Value = text;
    }

    /// <param name="additive">Lets the counter below the node run up to the number.</param>
    public static void SetText(SceneObject node, int num, bool additive = false)
    {
        if (additive)
            node.GetInChildren<GrowingNumber>()?.AddTo(num);
        else
            SetText(node, $"{num}");
    }

    public static void SetTextInChild(SceneObject node, string childName, string text)
    {
        if (node.Find(childName) is { } child)
            SetText(child, text);
    }

    public static void SetTextInChild(SceneObject node, int childIndex, string text)
    {
        if (childIndex < node.ChildCount)
            SetText(node.Child(childIndex), text);
    }

    /// <summary>"3/5", the first number in red when it is too small, or too great.</summary>
    public static string GetFractionText(int num1, int num2, bool canFirstRed = false, bool isFirstGreater = false) =>
        canFirstRed && (isFirstGreater ? num1 > num2 : num1 < num2) ? $"<color=#ff0000>{num1}</color>/{num2}" : $"{num1}/{num2}";

    public static string GetPercentText(float num) => $"{num:f2}%";

    public static string GetTimeText(int seconds) => $"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}";

    public static Sprite? GetSprite(string spritePath) => ResourcesAsset.Load<Sprite>(spritePath);

    public static void SetImage(SceneObject node, Sprite? sprite, bool fitSize = false)
    {
        if (node.GetInChildren<Image>() is not { } image)
            return;
        image.Sprite = sprite;
        if (fitSize)
            image.SetNativeSize();
    }

    /// <summary>Gives each child with an image its picture, and hides those that are left over.</summary>
    public static void SetChildrenImage(SceneObject node, IReadOnlyList<Sprite?> sprites)
    {
        for (var i = 0; i < node.ChildCount; i++)
        {
            if (node.Child(i).Get<Image>() is not { } image)
                continue;
            image.Object.Active = i < sprites.Count;
            if (i < sprites.Count)
                image.Sprite = sprites[i];
        }
    }

    public static void QuickSortHierarchy(SceneObject parent, Comparison<SceneObject> comparer)
    {
        var children = parent.Children.ToList();
        children.Sort(comparer);
        children.ForEach(child => child.SetAsLast());
    }
}
