namespace Engine;

/// <summary>One particle, in the units of the object that carries the component.</summary>
public struct Particle
{
    public Vector2 Position, Speed;
    public float Size, Angle, Spin, Age, Life;
    public Color Color;
    public Sprite? Sprite;
}

/// <summary>
/// Small sprites that fly out and vanish. Sizes and speeds are in points; they start at once when the object is
/// shown, unless <see cref="PlaysOnShow"/> is off.
/// </summary>
public sealed class Particles : Renderer, IAnimated
{
    private Particle[] live = [];
    private int count;
    private float time, owed;
    private bool emitting;
    private Vector3 place;

    /// <summary>What has flown out stays behind when the object moves.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Each particle takes one of them at random.</summary>
    public List<Sprite?> Sprites { get; } = [];

    /// <summary>How many start at once.</summary>
    public int Burst { get; set; }

    /// <summary>How many a second while it plays.</summary>
    public float Rate { get; set; }

    /// <summary>Seconds of <see cref="Rate"/>.</summary>
    public float Duration { get; set; } = 1;
    public bool Loop { get; set; }
    public bool PlaysOnShow { get; set; } = true;

    // Each pair is the least and the most of a random value.

    public (float Min, float Max) StartLifetime { get; set; } = (0.5f, 0.5f);
    public (float Min, float Max) Speed { get; set; } = (200, 300);
    public (float Min, float Max) StartSize { get; set; } = (20, 30);
    public (float Min, float Max) Spin { get; set; }

    /// <summary>Degrees, 90 is up.</summary>
    public (float Min, float Max) Direction { get; set; } = (0, 360);

    /// <summary>They start within this distance of the middle, or within this box.</summary>
    public float Radius { get; set; }
    public Vector2 Box { get; set; }

    public Vector2 Gravity { get; set; }

    /// <summary>Part of the speed that is lost in a second.</summary>
    public float Drag { get; set; }

    public Color StartColor { get; set; } = Color.White;
    public Curve? SizeOverLife { get; set; } = new() { (0, 1), (1, 0) };
    public Curve? AlphaOverLife { get; set; }

    /// <summary>What the start colour is multiplied with at the end of life.</summary>
    public Color EndColor { get; set; } = Color.White;

    public bool IsPlaying => emitting || count > 0;

    /// <summary>What is to be drawn.</summary>
    public ReadOnlySpan<Particle> Live => live.AsSpan(0, count);

    public void Play()
    {
        (time, owed, emitting) = (0, 0, true);
        Emit(Burst);
    }

    /// <summary>Lets what flies fly on.</summary>
    public void Stop() => emitting = false;

    public void Clear() => count = 0;

    public void Emit(int number)
    {
        var random = Host.Current.Random;
        if (count + number > live.Length)
            Array.Resize(ref live, Math.Max(count + number, live.Length * 2));
        for (var i = 0; i < number; i++)
        {
            var (sin, cos) = MathF.SinCos(Pick(Direction) * MathF.PI / 180);
            live[count++] = new Particle
            {
                Position = random.InsideCircle() * Radius + Box * new Vector2(random.Range(-0.5f, 0.5f), random.Range(-0.5f, 0.5f)),
                Speed = new Vector2(cos, sin) * Pick(Speed),
                Size = Pick(StartSize),
                Angle = Spin == default ? 0 : random.Range(0f, 360),
                Spin = Pick(Spin),
                Life = MathF.Max(0.01f, Pick(StartLifetime)),
                Color = StartColor,
                Sprite = Sprites.Count > 0 ? Sprites[random.Range(0, Sprites.Count)] : null,
            };
        }

        float Pick((float Min, float Max) range) => range.Min == range.Max ? range.Min : random.Range(range.Min, range.Max);
    }

    /// <summary>Size and colour of a particle at its age.</summary>
    public (float Size, Color Color) Look(in Particle particle)
    {
        var part = particle.Age / particle.Life;
        var color = new Color(particle.Color.Vector * Vector4.Lerp(Vector4.One, EndColor.Vector, part));
        return (particle.Size * (SizeOverLife?.At(part) ?? 1), color.WithAlpha(color.A * (AlphaOverLife?.At(part) ?? 1)));
    }

    protected internal override void Draw(Painter painter)
    {
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref live[i];
            if (particle.Sprite == null)
                continue;
            var (size, color) = Look(particle);
            var longSide = MathF.Max(particle.Sprite.Size.X, particle.Sprite.Size.Y);
            painter.Picture(particle.Sprite, particle.Position, particle.Sprite.Size * (size / longSide), particle.Angle, color * Color);
        }
    }

    protected internal override void HandleEnabled()
    {
        if (PlaysOnShow)
            Play();
    }

    protected internal override void HandleDisabled()
    {
        emitting = false;
        Clear();
    }

    void IAnimated.Animate(float delta)
    {
        if (StaysBehind)
            LeaveBehind();
        if (emitting)
        {
            time += delta;
            owed += Rate * delta;
            var due = (int)owed;
            owed -= due;
            if (due > 0)
                Emit(due);
            if (!Loop && time >= Duration)
                emitting = false;
        }
        var keep = MathF.Max(0, 1 - Drag * delta);
        for (var i = 0; i < count;)
        {
            ref var particle = ref live[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life)
            {
                particle = live[--count];
                continue;
            }
            particle.Speed = (particle.Speed + Gravity * delta) * keep;
            particle.Position += particle.Speed * delta;
            particle.Angle += particle.Spin * delta;
            i++;
        }
    }

    private void LeaveBehind()
    {
        var way = Object.VectorToLocal(Object.WorldPosition - place);
        place = Object.WorldPosition;
        for (var i = 0; i < count; i++)
            live[i].Position -= new Vector2(way.X, way.Y);
    }
}
