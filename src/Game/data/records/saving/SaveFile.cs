using System.Text;

/// <summary>
/// The framing of a save file: tagged entries back to back. Damage costs the entries that it hits;
/// those behind it are found again.
/// </summary>
internal sealed class SaveFile
{
    public const byte EntryMarker = 126;
    public const byte TypeMarker = 255;
    public const byte Terminator = 123;

    public const byte List = 83;
    public const byte HashSet = 84;
    public const byte Dictionary = 82;
    public const byte FixedArray = 81;

    private static readonly UTF8Encoding strictText = new(false, throwOnInvalidBytes: true);

    public SaveFile(byte[] bytes)
    {
        Bytes = bytes;
        for (var position = 0; position < bytes.Length;)
        {
            if (position > 0 && !bytes.AsSpan(position).ContainsAnyExcept((byte)0))
                return;

            if (TryReadEntry(position, out var entry))
            {
                Entries.Add(entry);
                position = entry.End;
                continue;
            }

            IsDamaged = true;
            var next = position + 1;
            while (next < bytes.Length && !TryReadEntry(next, out _))
                next++;
            if (entry.Tag.Length > 0)
                Entries.Add(entry with { End = next });
            position = next;
        }
    }

    public byte[] Bytes { get; }

    public List<Entry> Entries { get; } = [];

    public bool IsDamaged { get; }

    /// <summary>Reads the frame at a position. Of a broken one it gives as much as can be told, with an empty tag when that is nothing.</summary>
    private bool TryReadEntry(int start, out Entry entry)
    {
        entry = new Entry("", start, start, start, false);
        if (Bytes[start] != EntryMarker)
            return false;

        var position = start + 1;
        if (!TryReadTag(ref position, out var tag) || position + 4 > Bytes.Length)
            return false;

        var length = BitConverter.ToInt32(Bytes, position);
        var body = position + 4;
        var isIntact = length > 0 && length <= Bytes.Length - body && Bytes[body + length - 1] == Terminator;
        entry = new Entry(tag, start, body, isIntact ? body + length : Bytes.Length, isIntact);
        return isIntact;
    }

    private bool TryReadTag(ref int position, out string tag)
    {
        tag = "";
        var length = 0;
        for (var shift = 0; ; shift += 7)
        {
            if (position >= Bytes.Length || shift > 21)
                return false;
            var group = Bytes[position++];
            length |= (group & 127) << shift;
            if (group < 128)
                break;
        }
        if (length == 0 || length > Bytes.Length - position)
            return false;

        try
        {
            tag = strictText.GetString(Bytes, position, length);
        }
        catch (DecoderFallbackException)
        {
            return false;
        }
        position += length;
        return true;
    }

    /// <param name="Start">Where the marker stands.</param>
    /// <param name="Body">Where the header of the value begins.</param>
    /// <param name="End">Behind the terminator, or where the readable rest of a broken entry ends.</param>
    public readonly record struct Entry(string Tag, int Start, int Body, int End, bool IsIntact);
}
