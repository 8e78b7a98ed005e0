/// <summary>The fairground train, with the fox in its cab.</summary>
public sealed class MapTrain : Component
{
    private const float StopsShort = 215, Way = 520, RollTime = 1.8f;

    /// <summary>From the track up to the train's middle.</summary>
    private const float Lift = 52;

    /// <summary>How much of the track's slope the train takes on; all of it would stand it on end in the bends.</summary>
    private const float Tilt = 0.22f;

    public static SceneObject Template()
    {
        var steam = new Particles
        {
            Sprites = { Kit.Art("cloud") }, Rate = 2.5f, Loop = true, StaysBehind = true, Direction = (95, 120), Speed = (60, 90), StartSize = (56, 76),
            StartLifetime = (1, 1.3f), SizeOverLife = new() { (0, 0.3f), (0.6f, 1), (1, 0) },
        };
        var engine = Kit.Group("Engine",
            FoxPuppet.Head(0.38f, FoxMood.Happy).At(-54, 62), Kit.Decor("map-train", 0.85f), new SceneObject("Steam").With(steam).At(62, 76));
        return Kit.Group("Train", engine.At(0, Lift).Bobs(2, 0.3f)).With(new Canvas { Order = Track.TrainOrder }, new MapTrain());
    }

    /// <summary>Rolls along the track and stops behind a button.</summary>
    public void RollUpTo(SceneObject button)
    {
        var (page, end) = (button.Parent!, button.Get<TrackStop>()!.Distance - StopsShort);
        StandAt(page, end - Way);
        Host.Current.Tweens.Number(end - Way, end, RollTime, distance => StandAt(page, distance)).Ease(Ease.OutCubic).LinkTo(Object);
    }

    private void StandAt(SceneObject page, float distance)
    {
        var place = Track.At(distance);
        var way = Track.At(distance + 1) - place;
        var facing = way.X < 0 ? -1 : 1;
        Object.WorldPosition = page.ToWorld(new Vector3(place, 0));
        Object.Scale = new(facing, 1, 1);
        Object.Angle = facing * Tilt * float.RadiansToDegrees(MathF.Atan2(way.Y, MathF.Abs(way.X)));
    }
}
