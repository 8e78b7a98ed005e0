#pragma warning disable CS8981 // Effect templates know it by this name.

/// <summary>A line that flickers from near its own place to a target.</summary>
public sealed class thunder : Component
{
    private const int PointCount = 7;
    private const float Depth = 50;

    private readonly Vector3[] points = new Vector3[PointCount];
    private int numberOfPoint = PointCount;
    private float distance;
    private float noise;
    private bool started;

    /// <summary>Without one nothing is drawn.</summary>
    public SceneObject? targetPoint;

    public Color showColor = Color.White;
    public Color hideColor = Color.Clear;

    /// <summary>The line on the same object; it has a point for each of these.</summary>
    public required Line line;

    /// <summary>Measures the way, by which the line strays more or less. Until <see cref="Reset"/> it stays at that.</summary>
    public void onStart()
    {
        if (started || targetPoint == null)
            return;
        started = true;
        GetDistance();
        setPointNumber();
    }

    public void GetDistance()
    {
        distance = Vector3.Distance(Object.WorldPosition, targetPoint!.WorldPosition);
        noise = distance * 0.001f;
    }

    public void setPointNumber() => numberOfPoint = PointCount;

    public void Reset() => started = false;

    public void onDie() => line.Color = line.EndColor = hideColor;

    protected override void HandleStarted() => line.Layer = SortingLayer.Top;

    protected override void HandleFrame()
    {
        if (targetPoint == null)
            return;
        onStart();
        creatPointBuf();
        addNoise();
        show();
    }

    public void creatPointBuf()
    {
        var (start, end) = (Object.WorldPosition, targetPoint!.WorldPosition);
        for (var i = 0; i < numberOfPoint; i++)
            points[i] = Vector3.Lerp(start, end, (i + 1f) / numberOfPoint);
    }

    public void addNoise()
    {
        var random = Host.Current.Random;
        for (var i = 1; i < numberOfPoint - 1; i++)
            points[i] += new Vector3(random.Range(-noise, noise), random.Range(-noise, noise), 0);
    }

    public void show()
    {
        line.Color = line.EndColor = Host.Current.Random.Range(-1, 1) < 0 ? showColor : hideColor;
        for (var i = 0; i < numberOfPoint; i++)
            line.Points[i] = Object.ToLocal(points[i] with { Z = Depth });
    }
}
