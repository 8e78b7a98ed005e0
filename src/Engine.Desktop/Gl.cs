/*
 * Looks up OpenGL functions in the system's graphics library and keeps them as typed function
 * pointers. The constructor loads the library for the platform and resolves each name through
 * Find, so all pointers are set once it returns. Batcher draws with DrawElements and hands the
 * same object to PageTexture. On Windows the lookup itself depends on a current graphics context,
 * hence the need for a window first.
 */
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The few functions of the graphics driver that Raylib does not pass on: textures with several pages, and long lists
/// of quads. Usable once there is a window.
/// </summary>
internal sealed unsafe class Gl
{
    public const int TextureArray = 0x8C1A, Rgba = 0x1908, Rgba8 = 0x8058, UnsignedByte = 0x1401, UnsignedInt = 0x1405, Triangles = 4;
    public const int MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, MaxLevel = 0x813D, LodBias = 0x8501;
    public const int Linear = 0x2601, LinearMipmapLinear = 0x2703, ClampToEdge = 0x812F;

    /// <summary>
    /// The signatures have to match the C functions in number, order and width of parameters.
    /// Nothing checks them, neither the compiler nor the call, and a mismatch corrupts the call
    /// instead of throwing.
    /// </summary>
    public readonly delegate* unmanaged<int, uint*, void> GenTextures;
    public readonly delegate* unmanaged<int, uint*, void> DeleteTextures;
    public readonly delegate* unmanaged<int, uint, void> BindTexture;
    public readonly delegate* unmanaged<int, int, int, void> TexParameter;
    public readonly delegate* unmanaged<int, int, float, void> TexParameterFloat;
    public readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, void*, void> TexImage3D;
    public readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void*, void> TexSubImage3D;
    /// <summary>
    /// Takes mode, index count, index type and, while an index buffer is bound, a byte offset in
    /// place of the last pointer.
    /// </summary>
    public readonly delegate* unmanaged<int, int, int, void*, void> DrawElements;

    public Gl()
    {
        // Each system has its own name for the library. Load throws when it is missing, so a Gl
        // that exists has found one.
        var library = NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
        // On Windows the library itself only has the oldest functions; it tells where the driver keeps the others.
        var ask = OperatingSystem.IsWindows()
            ? (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, "wglGetProcAddress") : null;
        GenTextures = (delegate* unmanaged<int, uint*, void>)Find("glGenTextures");
        DeleteTextures = (delegate* unmanaged<int, uint*, void>)Find("glDeleteTextures");
        BindTexture = (delegate* unmanaged<int, uint, void>)Find("glBindTexture");
        TexParameter = (delegate* unmanaged<int, int, int, void>)Find("glTexParameteri");
        TexParameterFloat = (delegate* unmanaged<int, int, float, void>)Find("glTexParameterf");
        TexImage3D = (delegate* unmanaged<int, int, int, int, int, int, int, int, int, void*, void>)Find("glTexImage3D");
        TexSubImage3D = (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void*, void>)Find("glTexSubImage3D");
        DrawElements = (delegate* unmanaged<int, int, int, void*, void>)Find("glDrawElements");

        // Asks the driver first where that is possible, then the library's own exports. On Windows
        // glTexImage3D comes from the first way, while glBindTexture gets zero there and falls
        // through to the second. A name found in neither throws here, at the start, rather than at
        // its first call.
        nint Find(string name)
        {
            // The driver reads the name up to a zero byte, so one is appended, and the array is
            // pinned only for as long as the question takes.
            if (ask != null)
                fixed (byte* text = System.Text.Encoding.ASCII.GetBytes(name + "\0"))
                    if (ask(text) is var found and not 0)
                        return found;
            return NativeLibrary.GetExport(library, name);
        }
    }
}
