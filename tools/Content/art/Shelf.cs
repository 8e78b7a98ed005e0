using SkiaSharp;

namespace Content;

/// <summary>Finds room for rectangles on one square page. It keeps the free areas and cuts them up as they fill.</summary>
public sealed class Shelf(int size)
{
    private readonly List<SKRectI> free = [SKRectI.Create(size, size)];

    /// <returns>The upper left corner, or none when the page has no room left.</returns>
    public SKPointI? Place(int width, int height)
    {
        var best = -1;
        for (var i = 0; i < free.Count; i++)
            if (free[i].Width >= width && free[i].Height >= height && (best < 0 || Waste(free[i]) < Waste(free[best])))
                best = i;
        if (best < 0)
            return null;

        var room = free[best];
        free.RemoveAt(best);
        var wide = room.Width - width > room.Height - height;
        Keep(new SKRectI(room.Left + width, room.Top, room.Right, wide ? room.Bottom : room.Top + height));
        Keep(new SKRectI(room.Left, room.Top + height, wide ? room.Left + width : room.Right, room.Bottom));
        return room.Location;

        int Waste(SKRectI area) => Math.Min(area.Width - width, area.Height - height);
    }

    private void Keep(SKRectI area)
    {
        if (area is { Width: > 0, Height: > 0 })
            free.Add(area);
    }
}
