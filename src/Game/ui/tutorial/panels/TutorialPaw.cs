/// <summary>The paw that taps again and again. It is placed by the tip of its finger, and takes no pointer.</summary>
public static class TutorialPaw
{
    private const float Pressed = 0.15f;

    /// <param name="loop">Seconds from one tap to the next.</param>
    /// <param name="tap">When in the loop it comes down.</param>
    public static SceneObject Template(float loop = 0.9f, float tap = 0.35f)
    {
        var paw = Kit.Decor("lesson-paw").Named("Paw");
        paw.Pivot = new(40 / 200f, 1 - 36 / 220f);
        return Kit.Group("Hand", Kit.Decor("ring").Named("Ring"), paw).Plays(new Clip("tap", loop, loop: true)
            .X("Paw", (0, 16), (tap - 0.2f, 16), (tap, 0), (tap + Pressed, 0), (tap + 0.5f, 16))
            .Y("Paw", (0, -22), (tap - 0.2f, -22), (tap, 0), (tap + Pressed, 0), (tap + 0.5f, -22))
            .Picture("Paw", (0, Kit.Art("lesson-paw")), (tap, Kit.Art("lesson-paw-down")), (tap + Pressed, Kit.Art("lesson-paw")))
            .Scale("Ring", (tap, 0.3f), (tap + 0.5f, 1.3f))
            .Fade("Ring", (tap - 0.01f, 0), (tap, 1), (tap + 0.2f, 0.9f), (tap + 0.5f, 0)));
    }
}
