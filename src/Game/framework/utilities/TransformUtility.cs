using System.Globalization;
using System.Text.RegularExpressions;

public abstract partial class TransformUtility
{
    public static void SetIdentityLocal(SceneObject target)
    {
        target.Scale = Vector3.One;
        target.Rotation = Vector3.Zero;
        target.Position = Vector3.Zero;
    }

    /// <summary>Makes the rectangle fill its parent.</summary>
    public static void FullInGridCell(SceneObject target)
    {
        (target.AnchorMin, target.AnchorMax) = (Vector2.Zero, Vector2.One);
        target.Size = Vector2.Zero;
        SetIdentityLocal(target);
    }

    /// <summary>Destroys all children at once.</summary>
    public static void KillChildren(SceneObject parent)
    {
        while (parent.ChildCount > 0)
            parent.Child(0).DestroyNow();
    }

    public static void SetParent(SceneObject t, SceneObject? parent, bool worldPositionStay = false)
    {
        t.SetParent(parent, worldPositionStay);
        t.Scale = Vector3.One;
    }

    /// <summary>Makes the scale in the world what is given, whatever the parents' is.</summary>
    public static void SetGlobleScale(SceneObject t, Vector3 scale)
    {
        t.Scale = Vector3.One;
        t.Scale = scale / t.WorldScale;
    }

    public static void SetLocalRotation(SceneObject t, float xDegree, float yDegree, float zDegree) =>
        t.Rotation = new Vector3(xDegree, yDegree, zDegree);

    /// <summary>
    /// Follows a path of names with points between them. The part [2] is the third child, and a name may be a "/" path.
    /// </summary>
    public static SceneObject? FindInHierachy(SceneObject t, string name)
    {
        SceneObject? at = t;
        foreach (var part in name.Split('.'))
        {
            at = ChildNumber().Match(part) is { Success: true } match
                ? at.Children.ElementAtOrDefault(int.Parse(match.Groups[1].ValueSpan, CultureInfo.InvariantCulture))
                : at.Find(part);
            if (at == null)
                return null;
        }

        return at;
    }

    [GeneratedRegex(@"^\[(\d+)\]$")]
    private static partial Regex ChildNumber();
}
