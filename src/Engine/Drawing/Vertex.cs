using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One corner of a picture, as the window's shader reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    /// <summary>In points of the reference screen, 0, 0 at its lower left.</summary>
    public Vector2 Position;

    /// <summary>On the page, from 0 to 1, v pointing down.</summary>
    public Vector2 Uv;

    /// <summary>Page of the atlas.</summary>
    public float Page;

    /// <summary>
    /// For glyphs the points that the page's values from 0 to 1 span; 0 for a picture, below 0 for a plain colour.
    /// </summary>
    public float Range;

    /// <summary>The value on the page at which the shape ends.</summary>
    public float Edge;

    /// <summary>By how much the value changes from full to clear; 0 is sharp.</summary>
    public float Softness;

    /// <summary>Red in the lowest byte, already multiplied by alpha.</summary>
    public uint Color;
}
