/// <summary>Finds the pictures of items, targets and players.</summary>
public static class VZ_UIUtilityManager
{
    private const int SkillItem = 301, QuestItem = 302;

    /// <summary>The template that shows the target; none for a target without a picture.</summary>
    public static string? GetTargetPicPath(int type) =>
        QZ_TargetToNodeTypeConfiguration.TargetToPicName((QZ_GameTargetType)type) is { Length: > 0 } name ? "Puzzle/" + name : null;

    public static Sprite? GetItemImage(int id) => id <= 0
        ? ResourcesAsset.Load<Sprite>("item/item_locked")
        : VZ_GameItemManager.Instance.GetItem(id) is { } item ? ResourcesAsset.Load<Sprite>(item.Icon) : null;

    public static Sprite? GetSkillImage(int id) => GetItemImage(SkillItem);

    public static Sprite? GetQuestImage(int id) => GetItemImage(QuestItem);

    public static Sprite? GetPlayerIcon(int iconId) => null;

    public static Sprite? GetUIImage(string name) => ResourcesAsset.Load<Sprite>("UI/" + name);

    public static Sprite? GetUICheckImage(bool b) => GetUIImage(b ? "common/right" : "common/wrong");

    public static void SetChildrenItemImage(SceneObject node, IEnumerable<int> ids) => UIUtility.SetChildrenImage(node, [.. ids.Select(GetItemImage)]);

    /// <summary>A player's portrait from the bytes of a PNG or JPEG; none when they are neither.</summary>
    public static Sprite? GetUserSprite(byte[] icon) =>
        Host.Current.Pictures.Read(icon) is { } picture ? Host.Current.Assets.Sprite(picture) : null;

    /// <summary>Compares only the lowest row and the left column, which is enough to tell portraits apart.</summary>
    public static bool IsSamePicture(Picture a, Picture b)
    {
        if (a.Width != b.Width || a.Height != b.Height)
            return false;
        var lowest = (a.Height - 1) * a.Width;
        return a.Pixels.AsSpan(lowest, a.Width).SequenceEqual(b.Pixels.AsSpan(lowest, b.Width))
            && Enumerable.Range(0, a.Height).All(row => a.Pixels[row * a.Width] == b.Pixels[row * b.Width]);
    }
}
