namespace Engine;

/// <summary>Turns picture files into pixels and back. This one, for hosts without a window, knows no format.</summary>
public class PictureFiles
{
    /// <summary>Reads a PNG or JPEG; none when it is neither.</summary>
    public virtual Picture? Read(byte[] file) => null;

    /// <summary>Writes a PNG; none when it can't.</summary>
    public virtual byte[]? WritePng(Picture picture) => null;

    /// <summary>Writes a JPEG, which knows no transparency; none when it can't.</summary>
    public virtual byte[]? WriteJpeg(Picture picture) => null;
}
