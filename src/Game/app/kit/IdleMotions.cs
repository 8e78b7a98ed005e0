/// <summary>Small endless motions that keep a part alive. They add to its place and turn, so several can lie on one part.</summary>
public static class IdleMotions
{
    extension(SceneObject part)
    {
        /// <summary>Turns to and fro about its pivot.</summary>
        public SceneObject Swings(float degrees, float period) => part.Plays(new Clip("swing", period, loop: true).Turn("", Wave(degrees, period)));

        /// <summary>Goes up and down.</summary>
        public SceneObject Bobs(float height, float period) => part.Plays(new Clip("bob", period, loop: true).Y("", Wave(height, period)));

        /// <summary>Turns round and round with the clock.</summary>
        public SceneObject Spins(float period) => part.Plays(new Clip("spin", period, loop: true).Turn("", (0, 0), (period, -360)));

        /// <summary>Grows by a part of its size and shrinks back.</summary>
        public SceneObject Pulses(float by, float period) =>
            part.Plays(new Clip("pulse", period, loop: true).Scale("", (0, 1 + by / 2), (period / 4, 1 + by), (period * 3 / 4, 1), (period, 1 + by / 2)));

        /// <summary>Plays a clip whenever it is shown.</summary>
        public SceneObject Plays(Clip clip) => part.With(new ClipPlayer { Clips = { clip } });
    }

    private static (float, float)[] Wave(float reach, float period) => [(0, 0), (period / 4, reach), (period * 3 / 4, -reach), (period, 0)];
}
