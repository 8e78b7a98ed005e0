/// <summary>An arc that shoots from its own place to a target and flickers until it is taken back.</summary>
public sealed class LightningBoltEx : Component, IPooledComponent
{
    private static readonly Vector3 targetBias = new(0, -0.05f, 0);

    private readonly PerlinNoise noise = new();

    /// <summary>None while it rests.</summary>
    public SceneObject? target;

    /// <summary>How fast it flickers, how far, and how many bends it has in a cell.</summary>
    public float speed = 1;
    public float scale = 0.3f;
    public float zigs = 2.7f;

    /// <summary>How much of that it does from its start to its tip.</summary>
    public required Curve RandomRangeCurve;

    /// <summary>Drawn over each other, all along the same way. The first one takes the colour of the arc.</summary>
    public required IReadOnlyList<Line> lines;

    /// <summary>Grows on while the arc stays at its target.</summary>
    private float Range;

    public void SetTarget(SceneObject t, Color light)
    {
        Range = 0;
        target = t;
        lines[0].Color = lines[0].EndColor = light.WithAlpha(lines[0].Alpha);
    }

    /// <summary>From 1 on it has arrived.</summary>
    public float GetProgress() => Range;

    public void OnSpawned() => Rest();

    public void OnDespawned() => Rest();

    protected override void HandleFrame()
    {
        if (target == null)
            return;
        Range += QZ_EliminateConfiguration.Instance.ItemAllEffectProperty.RaySpeed * Time.Delta;
        var (start, end) = (Object.WorldPosition, target.WorldPosition + targetBias);
        var tx = new Vector3(Time.Now * speed * 0.1365143f);
        var ty = new Vector3(Time.Now * speed * 1.21688f);
        var count = lines[0].Points.Count;
        Put(0, start);
        for (var i = 1; i < count; i++)
        {
            var point = Vector3.Lerp(start, end, Math.Clamp(Range * (i + 1) / count, 0, 1));
            var swing = i < count - 1 ? scale * RandomRangeCurve.At(i / (float)count) : 0;
            Put(i, point + new Vector3(noise.At(tx + point * zigs), noise.At(ty + point * zigs), 0) * swing);
        }
        foreach (var line in lines)
            line.Enabled = true;
    }

    private void Put(int index, Vector3 place)
    {
        var point = Object.ToLocal(place);
        foreach (var line in lines)
            line.Points[index] = point;
    }

    private void Rest()
    {
        target = null;
        Range = 0;
        foreach (var line in lines)
            line.Enabled = false;
    }
}
