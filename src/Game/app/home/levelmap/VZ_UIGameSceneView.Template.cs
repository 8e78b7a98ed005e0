public sealed partial class VZ_UIGameSceneView
{
    private const float Width = 1080;

    /// <summary>A stretch of track with its buttons spread evenly along it. It is placed by the middle of its foot.</summary>
    /// <param name="rows">An even number, so that the next page carries the track on.</param>
    /// <param name="firstLandmark">Pages differ in the order of their landmarks.</param>
    public static SceneObject Template(int buttons, int rows, int firstLandmark)
    {
        var stops = new SceneObject("Buttons") { Components = { new Canvas { Order = Track.ButtonOrder } } };
        for (var i = 0; i < buttons; i++)
        {
            var distance = (i + 0.5f) * rows * Track.RowLength / buttons;
            var place = Track.At(distance);
            stops.Holding(VZ_UIGameButtonView.Template().With(new TrackStop(distance)).At(place.X, place.Y + 14));
        }
        var foot = new SceneObject("Foot")
        {
            Anchors = new(0.5f, 0),
            Children = { Enumerable.Range(0, rows).Select(row => Row(row, firstLandmark + row)), stops },
        };
        return new SceneObject("Page")
        {
            Size = new(Width, rows * Track.RowHeight),
            Pivot = new(0.5f, 0),
            Components = { new VZ_UIGameSceneView { parent = stops } },
            Children = { foot },
        };
    }

    /// <summary>The rails, the bend at their end, and what stands within the bend and on its open side.</summary>
    private static SceneObject Row(int row, int landmark)
    {
        const float half = 147, middle = Track.Radius;
        var side = Track.Heading(row);
        var bendX = side * (Track.Straight / 2 + half);
        SceneObject lower = Kit.Decor("map-bend").At(bendX, middle - half), upper = Kit.Decor("map-bend").At(bendX, middle + half);
        (lower.Scale, upper.Scale) = (new(side, -1, 1), new(side, 1, 1));

        // The rails come last and overlap, so that no seam shows where the pieces meet.
        return Kit.Group("Row",
            Patch(480, 190).At(-side * 330, middle - 70), Patch(420, 200).At(side * 90, middle - 20),
            Kit.Decor("map-rail").Sized(4, 128).Turned(90).At(side * (Track.Straight / 2 + middle), middle), lower, upper,
            Kit.Decor("map-rail").Sized(104, 128).At(-100, 0), Kit.Decor("map-rail").Sized(104, 128).At(100, 0), Kit.Decor("map-rail"),
            Landmark(landmark).At(-side * 330, middle),
            (landmark % 2 == 0 ? Kit.Decor("map-stall", 0.9f) : Kit.Decor("map-tree")).At(side * (landmark % 2 == 0 ? 40 : 130), middle),
            Kit.Decor("map-flowers").At(-side * 125, middle - 50), Kit.Decor("map-flowers").Mirrored().At(side * 470, 20)).At(0, row * Track.RowHeight);
    }

    private static SceneObject Patch(float width, float height) => Kit.Decor("disc").Tinted("#A5DF8C90").Sized(width, height);

    private static SceneObject Landmark(int number) => (number % 3) switch
    {
        0 => Kit.Decor("map-tent"),
        1 => Kit.Decor("map-carousel"),
        _ => Kit.Decor("map-pond").Holding(Duck(1, 50, 10), Duck(0.62f, -20, -6), Duck(0.62f, -80, -16)),
    };

    private static SceneObject Duck(float scale, float x, float y) => Kit.Decor("map-duck", scale).At(x, y).Swings(5, 2 * scale + 0.6f)
        .Plays(new Clip("drift", 8, loop: true).X("", (0, 0), (2, 24), (6, -24), (8, 0)));
}
