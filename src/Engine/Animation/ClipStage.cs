/*
 * Binds a clip's tracks to scene objects, then poses those objects by evaluating the tracks at the
 * current time. Play undoes earlier changes, binds the clip and shows time zero; after that the
 * owner calls Advance each frame, which fires due events first and poses last. Bindings of
 * different clips share one Rest per object, so what one clip changed can be undone before the
 * next. Event handlers may call Play, Stop or Clear in the middle of Advance, so playback state is
 * checked again after each handler.
 */
namespace Engine;

/// <summary>
/// Plays one clip after another on an object's children; shared by clip player, skeleton and animator. Remembers the
/// pose of the template and goes back to it between clips.
/// </summary>
internal sealed class ClipStage(Component owner)
{
    private readonly Dictionary<Clip, Bound[]> bound = [];
    /// <summary>
    /// Filled when a clip first binds the object and not read anew later, so a change made
    /// afterwards does not become part of the rest pose.
    /// </summary>
    private readonly Dictionary<SceneObject, Rest> rests = [];
    private Bound[] tracks = [];
    private float time;
    private int nextEvent;
    private bool fresh;
    /// <summary>
    /// Goes up with each Play, so that Advance notices a handler that started a clip, even the same
    /// one again.
    /// </summary>
    private int play;

    /// <summary>
    /// Stays set after the end and after Stop; only Clear empties it.
    /// </summary>
    public Clip? Clip { get; private set; }
    public bool Loop { get; private set; }
    public bool IsPlaying { get; private set; }

    /// <summary>What clip events call, by name.</summary>
    public Dictionary<string, Action> Events { get; init; } = [];

    /// <summary>From the start, also when the same clip already runs. No event fires inside this call.</summary>
    public void Play(Clip clip, bool loop)
    {
        // Without this, a property that the old clip moved and the new one has no track for would
        // keep its last value.
        BackToRest();
        (Clip, Loop, IsPlaying, time, nextEvent, fresh) = (clip, loop, true, 0, 0, true);
        play++;
        tracks = Bind(clip);
        Show();
    }

    /// <summary>Keeps the pose.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>As if nothing had been played.</summary>
    public void Clear()
    {
        (Clip, IsPlaying) = (null, false);
        BackToRest();
    }

    private void BackToRest()
    {
        foreach (var rest in rests.Values)
            rest.Restore();
    }

    /// <summary>True when a clip that does not loop has reached its end.</summary>
    public bool Advance(float seconds)
    {
        if (!IsPlaying || Clip is not { } clip)
            return false;
        // The frame that started it shows its first pose.
        time += fresh ? 0 : seconds;
        fresh = false;
        var mine = play;
        while (true)
        {
            // Events are fired no further than the clip's end, even if the frame overshoots it;
            // the rest of the time belongs to the next round.
            var atEnd = time >= clip.Length;
            FireUntil(atEnd ? clip.Length : time, mine);
            // A handler has started another clip or stopped this one. The local clip and time no
            // longer apply, and false keeps the caller from taking this for an end.
            if (mine != play || !IsPlaying)
                return false;
            if (!atEnd)
                break;
            // A looping clip without length ends here too, since subtracting zero would keep the
            // loop going forever.
            if (!Loop || clip.Length <= 0)
            {
                time = clip.Length;
                Show();
                IsPlaying = false;
                return true;
            }
            // Keeps the overshoot: with length 1 and time 1.2, events up to 1 fire, then those up
            // to 0.2 of the next round, and the pose is that of 0.2. A long frame can go round
            // several times.
            time -= clip.Length;
            nextEvent = 0;
        }
        Show();
        return false;
    }

    /// <summary>
    /// Relies on events sorted by time, as it stops at the first later one.
    /// </summary>
    private void FireUntil(float until, int mine)
    {
        while (nextEvent < Clip!.Events.Count && Clip.Events[nextEvent].Time <= until)
        {
            // The index moves on before the handler runs, so a Play inside it can set it to 0
            // undisturbed. Names without a handler are passed over.
            if (Events.TryGetValue(Clip.Events[nextEvent++].Name, out var handler))
                Host.Current.Guard(owner, handler);
            // Must come before the loop condition, because Clear in a handler leaves Clip null.
            if (mine != play || !IsPlaying)
                return;
        }
    }

    private void Show()
    {
        foreach (var track in tracks)
            track.Show(time);
    }

    /// <summary>
    /// Looks up targets only on a clip's first play. The result is kept without the missing ones,
    /// so each is warned about once and children added later are not picked up.
    /// </summary>
    private Bound[] Bind(Clip clip)
    {
        if (bound.TryGetValue(clip, out var known))
            return known;
        var result = new List<Bound>();
        foreach (var track in clip.Tracks)
        {
            var target = track.Path == "" ? owner.Object : owner.Object.Find(track.Path) ?? Search(owner.Object, track.Path);
            if (target == null)
            {
                Host.Current.Log.Warning($"The clip {clip.Name} moves {track.Path}, which {owner.Object.Path} does not have.", owner);
                continue;
            }
            if (!rests.TryGetValue(target, out var rest))
                rests[target] = rest = new Rest(target, target == owner.Object);
            result.Add(new Bound(track, rest));
        }
        return bound[clip] = [.. result];
    }

    /// <summary>
    /// Depth first: a child is tested before its descendants, and those before its next sibling.
    /// </summary>
    private static SceneObject? Search(SceneObject obj, string name)
    {
        foreach (var child in obj.Children)
            if (child.Name == name || Search(child, name) is not null)
                return child.Name == name ? child : Search(child, name);
        return null;
    }

    /// <summary>The pose of one object in the template.</summary>
    private sealed class Rest
    {
        private readonly SceneObject obj;
        private readonly bool own;
        private readonly Vector3 position, rotation, scale;
        private readonly bool active;
        private readonly IFading? fading;
        private readonly IColored? colored;
        private readonly Color color;
        private readonly float alpha;
        private readonly Sprite? sprite;

        // The carrying object is moved by others too, so its clip only adds to its place.
        private Vector3 moved, turned;

        public Rest(SceneObject obj, bool own)
        {
            (this.obj, this.own) = (obj, own);
            (position, rotation, scale, active) = (obj.Position, obj.Rotation, obj.Scale, obj.Active);
            fading = obj.Get<IFading>();
            colored = fading as IColored;
            alpha = fading?.Alpha ?? 1;
            color = colored?.Color ?? Color.White;
            sprite = obj.Get<Image>()?.Sprite ?? obj.Get<SpriteRenderer>()?.Sprite;
        }

        private bool touchedAlpha, touchedColor, touchedScale, touchedActive, touchedSprite;

        /// <summary>
        /// The carrying object swaps the old offset for the new one. At 10 with offset 3 it stands
        /// at 13; if others move it to 20, offset 5 gives 20 + 5 - 3 = 22, and offset 0 then gives
        /// 17. Other objects are set from their rest position.
        /// </summary>
        public void Move(Vector3 way)
        {
            obj.Position = own ? obj.Position + way - moved : position + way;
            moved = way;
        }

        public Vector3 Moved => moved;

        public void Turn(float degrees)
        {
            var way = new Vector3(0, 0, degrees);
            obj.Rotation = own ? obj.Rotation + way - turned : rotation + way;
            turned = way;
        }

        /// <summary>
        /// A factor on the rest scale, not on the current one, so repeated frames do not pile up:
        /// rest 2 and factor 0.5 give 1 each time.
        /// </summary>
        public void ScaleX(float x) => (obj.Scale, touchedScale) = (obj.Scale with { X = scale.X * x }, true);
        public void ScaleY(float y) => (obj.Scale, touchedScale) = (obj.Scale with { Y = scale.Y * y }, true);

        public void Fade(float to)
        {
            if (fading != null)
                (fading.Alpha, touchedAlpha) = (alpha * to, true);
        }

        public void Tint(Color to)
        {
            if (colored != null)
                (colored.Color, touchedColor) = (color * to, true);
        }

        public void Activate(bool to) => (obj.Active, touchedActive) = (to, true);

        public void Put(Sprite picture)
        {
            touchedSprite = true;
            if (obj.Get<Image>() is { } image)
                image.Sprite = picture;
            else if (obj.Get<SpriteRenderer>() is { } renderer)
                renderer.Sprite = picture;
        }

        /// <summary>
        /// Writes back only what clips have changed, leaving other values as other code has set
        /// them.
        /// </summary>
        public void Restore()
        {
            if (moved != Vector3.Zero)
                Move(Vector3.Zero);
            if (turned != Vector3.Zero)
                Turn(0);
            if (touchedScale)
                obj.Scale = scale;
            if (touchedColor)
                colored!.Color = color;
            // After the colour, because where alpha is part of the colour, as in Skeleton, setting
            // the colour overwrites it.
            if (touchedAlpha)
                fading!.Alpha = alpha;
            if (touchedActive)
                obj.Active = active;
            if (touchedSprite && sprite != null)
                Put(sprite);
            // Last, since Put above raises its flag again.
            touchedAlpha = touchedColor = touchedScale = touchedActive = touchedSprite = false;
        }
    }

    private readonly record struct Bound(Clip.Track Track, Rest Rest)
    {
        public void Show(float time)
        {
            switch (Track.Property)
            {
                // X and Y come from separate tracks, so each keeps the other's current offset.
                case Clip.Property.X: Rest.Move(Rest.Moved with { X = Track.Curve!.At(time) }); break;
                case Clip.Property.Y: Rest.Move(Rest.Moved with { Y = Track.Curve!.At(time) }); break;
                case Clip.Property.ScaleX: Rest.ScaleX(Track.Curve!.At(time)); break;
                case Clip.Property.ScaleY: Rest.ScaleY(Track.Curve!.At(time)); break;
                case Clip.Property.Turn: Rest.Turn(Track.Curve!.At(time)); break;
                case Clip.Property.Alpha: Rest.Fade(Track.Curve!.At(time)); break;
                case Clip.Property.Tint: Rest.Tint(Blend(time)); break;
                // Before the first step there is no value, and the object is left as it is.
                case Clip.Property.Active when Step(time) is bool visible: Rest.Activate(visible); break;
                case Clip.Property.Picture when Step(time) is Sprite sprite: Rest.Put(sprite); break;
            }
        }

        /// <summary>
        /// Takes the last entry that is due, so steps must be in order of time.
        /// </summary>
        private object? Step(float time)
        {
            object? found = null;
            foreach (var (at, value) in Track.Steps!)
                if (at <= time)
                    found = value;
            return found;
        }

        /// <summary>
        /// Blends between neighbouring steps: with steps at 0 and 2, time 0.5 lies a quarter of the
        /// way. Before the first step and after the last their own colours hold. The divisor is
        /// above zero, as the earlier step is not past the time and the later one is.
        /// </summary>
        private Color Blend(float time)
        {
            var steps = Track.Steps!;
            for (var i = 0; i < steps.Length; i++)
                if (steps[i].Time > time)
                    return i == 0 ? (Color)steps[0].Value : new Color(Vector4.Lerp(((Color)steps[i - 1].Value).Vector, ((Color)steps[i].Value).Vector,
                        (time - steps[i - 1].Time) / (steps[i].Time - steps[i - 1].Time)));
            return steps.Length > 0 ? (Color)steps[^1].Value : Color.White;
        }
    }
}
