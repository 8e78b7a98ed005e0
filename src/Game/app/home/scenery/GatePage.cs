/// <summary>The page in the middle of the map: the fox waits under the gate of the fair, behind the play button.</summary>
public static class GatePage
{
    /// <summary>Where the sign stands on the gate, from the top of the screen.</summary>
    public const float SignY = 472;

    public static SceneObject Template(SceneObject play, SceneObject icons) => Kit.Group("Fair",
        Fairground.Scenery(),
        Kit.Decor("home-gate").Named("Gate").On(540, 1045),
        Kit.Group("GateSign", Fairground.Sign()).On(540, SignY),
        Kit.Group("Host", Fox()).On(540, 1340),
        play.On(540, 1504),
        icons).With(new VZ_UIGameHome());

    /// <summary>He waves for a moment, and rests a while. His tail keeps out of the arm's way.</summary>
    private static SceneObject Fox()
    {
        var fox = FoxPuppet.Whole(1.15f, FoxMood.Happy, 162, 64);
        fox.Find("Body/Tail")!.Mirrored().At(-30, -70);
        fox.Find("Body/ArmRight")!.Plays(new Clip("wave", 4.4f, loop: true).Turn("",
            (0, 0), (0.5f, 0), (0.75f, 20), (0.97f, -4), (1.19f, 20), (1.41f, -4), (1.63f, 20), (2, -3), (2.3f, 0), (4.4f, 0)));
        return fox;
    }
}
