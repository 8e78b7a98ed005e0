/*
 * Draws a frame's quads, four vertices each, from one vertex buffer and one index buffer that live
 * in a single vertex array. The constructor needs an open window, since it loads the shader, the
 * GL functions and the first buffers. Draw then grows the buffers through Reserve if the frame
 * needs it, uploads the vertices, sets blending, shader and uniforms, lets PageTexture bind the
 * pages and issues the call. The index buffer depends only on the room, so it is rebuilt in
 * Reserve and left alone between frames.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Uploads the quads of a frame and draws them in one call. Sprites, distance-field glyphs and plain areas share one
/// shader: each is <c>clamp(texel * slope + shift) * colour</c>, with slope and shift from the quad's corners.
/// </summary>
internal sealed unsafe class Batcher : IDisposable
{
    /// <summary>
    /// The sign of shape.y picks the kind of quad: zero gives line (1, 0), the texel as it is;
    /// negative gives (0, 1), the plain colour; positive gives a steep ramp that crosses 0.5 where
    /// the texel equals shape.z. With shape.y 8, two pixels per point and shape.w 0, the slope is
    /// 16; a larger shape.w flattens it.
    /// </summary>
    private const string VertexShader = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 shape;
        layout(location = 3) in vec4 color;
        uniform vec4 view;
        uniform float pixelsPerPoint;
        out vec3 at;
        out vec4 tint;
        flat out vec2 line;
        void main()
        {
            gl_Position = vec4((place + view.zw) / view.xy * 2.0 - 1.0, 0.0, 1.0);
            at = vec3(uv, shape.x);
            tint = color;
            float slope = 1.0 / (shape.w + 1.0 / max(shape.y * pixelsPerPoint, 1.0));
            line = shape.y > 0.0 ? vec2(slope, 0.5 - shape.z * slope) : shape.y < 0.0 ? vec2(0.0, 1.0) : vec2(1.0, 0.0);
        }
        """;

    private const string FragmentShader = """
        #version 330
        in vec3 at;
        in vec4 tint;
        flat in vec2 line;
        uniform sampler2DArray pages;
        out vec4 result;
        void main()
        {
            result = clamp(texture(pages, at) * line.x + line.y, 0.0, 1.0) * tint;
        }
        """;

    /// <summary>
    /// Gives source + target * (1 - source alpha), so colours must arrive already multiplied by
    /// their alpha: half-transparent white is 0.5 in all four channels.
    /// </summary>
    private const int One = 1, OneMinusSourceAlpha = 0x0303, Add = 0x8006;

    private readonly Gl gl = new();
    private readonly PageTexture pages;
    private readonly uint shader, array;
    private readonly int view, scale;
    private uint vertices, indices;
    /// <summary>
    /// Counted in vertices, not quads. Zero only before the first Reserve, which then has no
    /// buffers to unload.
    /// </summary>
    private int room;

    public Batcher(AssetSource assets, Task<AtlasPage>[] unpacking)
    {
        pages = new PageTexture(gl, assets, unpacking);
        shader = Raylib.LoadShaderFromMemory(VertexShader, FragmentShader).Id;
        fixed (byte* name = "view\0"u8)
            view = Rlgl.GetLocationUniform(shader, (sbyte*)name);
        fixed (byte* name = "pixelsPerPoint\0"u8)
            scale = Rlgl.GetLocationUniform(shader, (sbyte*)name);
        array = Rlgl.LoadVertexArray();
        Reserve(4096);
    }

    /// <summary>Draw calls of the last frame.</summary>
    public int Calls { get; private set; }

    /// <summary>Draws onto the current viewport, which shows the whole reference screen and a margin of so many points beyond each edge.</summary>
    public void Draw(ReadOnlySpan<Vertex> quads, Vector2 screen, Vector2 margin, float pixelsPerPoint, bool isScreenshot)
    {
        Calls = 0;
        if (quads.IsEmpty)
            return;
        // At least doubles, so that a slowly growing scene doesn't reallocate each frame: from
        // 4096, 5000 vertices make room for 8192, and 10000 for 10000. Nothing is copied over,
        // because the whole list is uploaded next.
        if (quads.Length > room)
            Reserve(Math.Max(quads.Length, room * 2));
        fixed (Vertex* data = quads)
            Rlgl.UpdateVertexBuffer(vertices, data, quads.Length * sizeof(Vertex), 0);
        // Raylib draws its own batch when the blend mode changes, and lets go of the shader.
        Rlgl.DisableBackfaceCulling();
        // The factors only take effect when the custom mode is set, so they come first.
        Rlgl.SetBlendFactors(One, OneMinusSourceAlpha, Add);
        Rlgl.SetBlendMode(BlendMode.Custom);
        Rlgl.EnableShader(shader);
        // Size of the visible area, then the margin. With a width of 400 and a margin of 50, place
        // -50 lands on -1 and place 450 on 1 in clip space.
        var values = new Vector4(screen + 2 * margin, margin.X, margin.Y);
        Rlgl.SetUniform(view, &values, (int)ShaderUniformDataType.Vec4, 1);
        Rlgl.SetUniform(scale, &pixelsPerPoint, (int)ShaderUniformDataType.Float, 1);
        Rlgl.ActiveTextureSlot(0);
        pages.Bind(quads, isScreenshot);
        Rlgl.EnableVertexArray(array);
        // Four vertices make six indices, so 8 vertices draw 12. The null is an offset into the
        // index buffer held by the vertex array, not a missing list.
        gl.DrawElements(Gl.Triangles, quads.Length / 4 * 6, Gl.UnsignedInt, null);
        Rlgl.DisableVertexArray();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableShader();
        Calls++;
    }

    /// <summary>
    /// Needs the graphics context, so it has to run before the window closes.
    /// </summary>
    public void Dispose()
    {
        pages.Dispose();
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadShaderProgram(shader);
    }

    /// <summary>
    /// Replaces both buffers, whose old contents are lost, and points the vertex array at the new
    /// ones.
    /// </summary>
    private void Reserve(int count)
    {
        if (room > 0)
        {
            Rlgl.UnloadVertexBuffer(vertices);
            Rlgl.UnloadVertexBuffer(indices);
        }
        // Rounds up to whole quads: 4097 becomes 4100.
        room = (count + 3) / 4 * 4;
        // Bound before the buffers are made, as it records the attribute pointers and the index
        // buffer that follow.
        Rlgl.EnableVertexArray(array);
        vertices = Rlgl.LoadVertexBuffer(null, room * sizeof(Vertex), true);
        var at = 0;
        // Order and sizes must match the fields of Vertex and the shader's locations: the offsets
        // come out as 0, 8, 16 and 32. The colour's bytes are scaled so that 255 reads as 1.
        Attribute(0, 2, Rlgl.FLOAT, false, sizeof(float));
        Attribute(1, 2, Rlgl.FLOAT, false, sizeof(float));
        Attribute(2, 4, Rlgl.FLOAT, false, sizeof(float));
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(byte));
        var order = new uint[room / 4 * 6];
        ReadOnlySpan<uint> quad = [0, 1, 2, 0, 2, 3];
        // Index 7 belongs to the second quad: 7 / 6 * 4 = 4, plus quad[1], gives 5. That quad's
        // two triangles are 4, 5, 6 and 4, 6, 7.
        for (var i = 0; i < order.Length; i++)
            order[i] = (uint)(i / 6 * 4) + quad[i % 6];
        fixed (uint* data = order)
            indices = Rlgl.LoadVertexBufferElement(data, order.Length * sizeof(uint), false);
        Rlgl.DisableVertexArray();

        void Attribute(uint index, int parts, int type, bool fraction, int size)
        {
            Rlgl.SetVertexAttribute(index, parts, type, fraction, sizeof(Vertex), at);
            Rlgl.EnableVertexAttribute(index);
            at += parts * size;
        }
    }
}
