namespace Engine;

/// <summary>
/// The place of an object. What is kept is the position relative to its anchor in the parent's rectangle; everything
/// else follows from that, so a change of size moves whatever is anchored to it without a further step.
/// </summary>
public sealed partial class SceneObject
{
    private const float Degrees = MathF.PI / 180;

    private Vector3 anchored;
    private Vector3 rotation;
    private Vector3 scale = Vector3.One;
    private Vector2 size;
    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    private Matrix4x4 world;
    private bool stale = true;

    /// <summary>Relative to the anchor in the parent's rectangle; with middle anchors, to its middle.</summary>
    public Vector2 AnchoredPosition
    {
        get => new(anchored.X, anchored.Y);
        set => Set(ref anchored, new Vector3(value, anchored.Z));
    }

    /// <summary>
    /// Relative to the parent's pivot. Smaller z is nearer to the camera. In a template, where there is no parent
    /// yet, it is the anchored position.
    /// </summary>
    public Vector3 Position
    {
        get => anchored + Anchor;
        set => Set(ref anchored, value - Anchor);
    }

    /// <summary>Degrees about x, y and z.</summary>
    public Vector3 Rotation
    {
        get => rotation;
        set => Set(ref rotation, value);
    }

    /// <summary>Degrees about z, the only turn that most things ever make.</summary>
    public float Angle
    {
        get => rotation.Z;
        set => Rotation = rotation with { Z = value };
    }

    public Vector3 Scale
    {
        get => scale;
        set => Set(ref scale, value);
    }

    /// <summary>Width and height; where the anchors lie apart, what is added to their distance.</summary>
    public Vector2 Size
    {
        get => size;
        set => Set(ref size, value);
    }

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point of its own rectangle, from 0 to 1, that lies at its position and about which it turns.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>Moves the pivot and leaves what is shown where it is.</summary>
    public void MovePivot(Vector2 to)
    {
        if (to == pivot)
            return;
        var place = Vector3.Transform(new Vector3((to - pivot) * FullSize, 0), Local());
        Pivot = to;
        Position = place;
    }

    /// <summary>Both anchors at one point.</summary>
    public Vector2 Anchors
    {
        init => anchorMin = anchorMax = value;
    }

    /// <summary>Fills the parent, less a margin.</summary>
    public float Stretch
    {
        init
        {
            (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
            size = new Vector2(-2 * value);
        }
    }

    /// <summary>
    /// The root of a screen canvas: the engine lays it over the whole screen, 1080 x 1920 points, wherever the
    /// objects above it stand.
    /// </summary>
    public bool IsScreen { get; init; }

    /// <summary>The rectangle in local units, relative to the pivot.</summary>
    public Rect Rect
    {
        get
        {
            var full = FullSize;
            return new Rect(-pivot * full, full);
        }
    }

    public Vector3 WorldPosition
    {
        get => Matrix.Translation;
        set => Position = Parent == null ? value : Parent.ToLocal(value);
    }

    /// <summary>Degrees, of the whole chain of parents.</summary>
    public Vector3 WorldRotation
    {
        get
        {
            if (IsScreen)
                return Vector3.Zero;
            return Parent == null ? rotation : Flat(Parent) && Flat(this)
                ? new Vector3(0, 0, Parent.WorldRotation.Z + rotation.Z)
                : ToDegrees(WorldTurn);

            static bool Flat(SceneObject obj) => obj is { rotation.X: 0, rotation.Y: 0 } && (obj.Parent == null || Flat(obj.Parent));
        }
        set => Rotation = Parent == null ? value : ToDegrees(Quaternion.Conjugate(Parent.WorldTurn) * Turn(value));
    }

    /// <summary>The product of all scales up to the root.</summary>
    public Vector3 WorldScale => IsScreen ? new Vector3(1 / Screen.PointsPerUnit) : Parent == null ? scale : Parent.WorldScale * scale;

    /// <summary>From local units to the world.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        get
        {
            if (stale)
            {
                world = IsScreen ? Matrix4x4.CreateScale(1 / Screen.PointsPerUnit)
                    : Parent == null ? Local() : Local() * Parent.Matrix;
                stale = false;
            }
            return ref world;
        }
    }

    /// <summary>Turns a world point into a local one. A scale of 0 on an axis gives 0 there, never NaN.</summary>
    public Vector3 ToLocal(Vector3 point)
    {
        if (IsScreen)
            return point * Screen.PointsPerUnit;
        var near = (Parent == null ? point : Parent.ToLocal(point)) - Position;
        return Unscale(rotation == Vector3.Zero ? near : Vector3.Transform(near, Quaternion.Conjugate(Turn(rotation))));
    }

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, Matrix);

    /// <summary>Turns a direction with its length: scaled and rotated, not moved.</summary>
    public Vector3 VectorToWorld(Vector3 vector) => Vector3.TransformNormal(vector, Matrix);

    public Vector3 VectorToLocal(Vector3 vector)
    {
        if (IsScreen)
            return vector * Screen.PointsPerUnit;
        var near = Parent == null ? vector : Parent.VectorToLocal(vector);
        return Unscale(rotation == Vector3.Zero ? near : Vector3.Transform(near, Quaternion.Conjugate(Turn(rotation))));
    }

    /// <summary>Marks everything below whose world place hangs on this one.</summary>
    internal void MarkMoved()
    {
        if (stale)
            return;
        stale = true;
        for (var i = 0; i < children.Count; i++)
            children[i].MarkMoved();
    }

    private readonly record struct WorldPlace(Vector3 Position, Vector3 Rotation, Vector3 Scale);

    private Vector2 FullSize => IsScreen ? Host.Current.Screen.Size
        : anchorMin == anchorMax || Parent == null ? size : size + (anchorMax - anchorMin) * Parent.FullSize;

    private Vector3 Anchor
    {
        get
        {
            if (Parent == null)
                return Vector3.Zero;
            var spot = anchorMin + (anchorMax - anchorMin) * pivot - Parent.pivot;
            return spot == Vector2.Zero ? Vector3.Zero : new Vector3(spot * Parent.FullSize, 0);
        }
    }

    private Quaternion WorldTurn => IsScreen ? Quaternion.Identity : Parent == null ? Turn(rotation) : Parent.WorldTurn * Turn(rotation);

    private void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        MarkMoved();
    }

    private WorldPlace TakeWorldPlace() => new(WorldPosition, WorldRotation, WorldScale);

    private void PutWorldPlace(WorldPlace place)
    {
        WorldPosition = place.Position;
        WorldRotation = place.Rotation;
        var above = Parent?.WorldScale ?? Vector3.One;
        Scale = new Vector3(Divide(place.Scale.X, above.X), Divide(place.Scale.Y, above.Y), Divide(place.Scale.Z, above.Z));
    }

    private Vector3 Unscale(Vector3 v) => new(Divide(v.X, scale.X), Divide(v.Y, scale.Y), Divide(v.Z, scale.Z));

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;

    private Matrix4x4 Local()
    {
        var place = Position;
        Matrix4x4 matrix;
        if (rotation.X == 0 && rotation.Y == 0)
        {
            var (sin, cos) = rotation.Z == 0 ? (0f, 1f) : MathF.SinCos(rotation.Z * Degrees);
            matrix = new Matrix4x4(
                cos * scale.X, sin * scale.X, 0, 0,
                -sin * scale.Y, cos * scale.Y, 0, 0,
                0, 0, scale.Z, 0,
                0, 0, 0, 1);
        }
        else
            matrix = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Turn(rotation));
        matrix.Translation = place;
        return matrix;
    }

    private static Quaternion Turn(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degrees, degrees.X * Degrees, degrees.Z * Degrees);

    private static Vector3 ToDegrees(Quaternion q)
    {
        var sin = 2 * (q.W * q.X - q.Y * q.Z);
        if (MathF.Abs(sin) > 0.99999f)
            return new Vector3(MathF.CopySign(90, sin), 2 * MathF.Atan2(q.Y, q.W) / Degrees, 0);
        return new Vector3(
            MathF.Asin(sin),
            MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z))) / Degrees;
    }
}
