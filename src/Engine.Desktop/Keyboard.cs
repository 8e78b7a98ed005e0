using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Hands the game what is typed. Raylib's queue of keys also holds those that went down and up within one frame.</summary>
internal static class Keyboard
{
    private static readonly Dictionary<KeyboardKey, EditKey> edits = new()
    {
        [KeyboardKey.Backspace] = EditKey.Backspace,
        [KeyboardKey.Delete] = EditKey.Delete,
        [KeyboardKey.Left] = EditKey.Left,
        [KeyboardKey.Right] = EditKey.Right,
        [KeyboardKey.Home] = EditKey.Home,
        [KeyboardKey.End] = EditKey.End,
        [KeyboardKey.Enter] = EditKey.Enter,
    };

    /// <summary>Once a frame.</summary>
    public static void Read(Input input)
    {
        var escapeWasDown = Raylib.IsKeyReleased(KeyboardKey.Escape);
        while ((KeyboardKey)Raylib.GetKeyPressed() is var key and not KeyboardKey.Null)
        {
            if (key == KeyboardKey.Escape)
            {
                input.PressBack();
                escapeWasDown = true;
            }
            else if (edits.TryGetValue(key, out var edit))
                input.Type(edit);
            // Characters have a queue of their own. Taking one for each key that writes keeps them in order with Backspace and Enter.
            else if (key is < KeyboardKey.Escape or (>= KeyboardKey.Kp0 and <= KeyboardKey.KpAdd))
                TypeCharacter(input);
        }
        while (TypeCharacter(input))
            continue;
        foreach (var (key, edit) in edits)
            if (Raylib.IsKeyPressedRepeat(key))
                input.Type(edit);
        if (escapeWasDown && Raylib.IsKeyUp(KeyboardKey.Escape))
            input.ReleaseBack();
    }

    /// <returns>Whether there was one.</returns>
    private static bool TypeCharacter(Input input)
    {
        var character = Raylib.GetCharPressed();
        if (character > 0)
            input.Type(char.ConvertFromUtf32(character));
        return character > 0;
    }
}
