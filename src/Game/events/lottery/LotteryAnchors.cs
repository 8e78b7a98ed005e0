/// <summary>Slots, bubbles and rewards are made at run time, each in the place of an empty object of the template.</summary>
internal static class LotteryAnchors
{
    /// <summary>Builds the template beside the anchor, with its position, rotation and scale.</summary>
    public static T Occupy<T>(this SceneObject anchor, Func<SceneObject> template) where T : Component
    {
        var made = template();
        (made.Position, made.Rotation, made.Scale) = (anchor.Position, anchor.Rotation, anchor.Scale);
        anchor.Parent!.Children.Add(made);
        return made.Get<T>()!;
    }
}
