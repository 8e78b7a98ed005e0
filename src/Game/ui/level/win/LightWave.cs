/// <summary>A wave of light that runs over the board and back, from corner to corner. The tiles swell as it passes.</summary>
public sealed class LightWave : Graphic
{
    /// <summary>Seconds: from corner to corner, on one cell, and until the way back begins. Together they last until the ribbon comes.</summary>
    private const float Crosses = 0.55f, Shines = 0.34f, Returns = 0.7f;

    private const float Swell = 0.2f;

    private readonly Sprite? light = Kit.Art("cell-light"), sparkle = Kit.Art("sparkle");
    private readonly List<(SceneObject Cell, SceneObject? Tile, float Along)> cells = [];
    private float startedAt;

    public LightWave() => TakesPointer = false;

    public void Run(QZ_NerraBoard board)
    {
        var played = board.Blocks.Where(static cell => cell.IsSceneBlock() && cell.IsCurrentBlock()).ToList();
        var (first, last) = (played.Min(Diagonal), played.Max(Diagonal));
        cells.Clear();
        foreach (var cell in played)
        {
            var tile = cell.StayingNode is { } node && (node.IsNormalNode() || node.IsItemNode()) ? node.SceneNode?.Object : null;
            cells.Add((cell.SceneBlock.Object, tile, (Diagonal(cell) - first) / MathF.Max(1, last - first)));
        }
        startedAt = Time.Now;

        static int Diagonal(QZ_NerraBlockInstance cell) => cell.Coord.x + cell.Coord.y;
    }

    protected override void HandleFrame()
    {
        foreach (var (_, tile, along) in cells)
            tile?.Scale = new Vector3(1 + Swell * Brightness(along));
        if (Time.Now - startedAt > Returns + Crosses + Shines)
            cells.Clear();
    }

    protected override void Draw(Painter painter)
    {
        if (light == null || sparkle == null)
            return;
        for (var i = 0; i < cells.Count; i++)
        {
            var (cell, _, along) = cells[i];
            var brightness = Brightness(along);
            if (brightness <= 0)
                continue;
            var place = Object.ToLocal(cell.WorldPosition).AsVector2();
            var size = Object.VectorToLocal(QZ_GameNerraEffect.GetBlockWorldSize(cell, 1, 1)).AsVector2() * (1 + Swell * brightness);
            painter.Picture(light, place, size, 0, Color.White.WithAlpha(0.8f * brightness));
            if (i % 2 == 0)
                painter.Picture(sparkle, place + size * new Vector2(0.22f, 0.24f), size * 0.8f * brightness, 0, Color.White);
        }
    }

    /// <param name="along">Where a cell lies between the two corners, from 0 to 1.</param>
    private float Brightness(float along)
    {
        var age = Time.Now - startedAt;
        return MathF.Max(Pulse(age - along * Crosses), Pulse(age - Returns - (1 - along) * Crosses));

        static float Pulse(float time) => time is > 0 and < Shines ? float.SinPi(time / Shines) : 0;
    }
}
