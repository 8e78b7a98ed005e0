/*
 * Carries out a monkey's gestures through the host's Input: taps, drags, wheel turns, Escape and
 * typing. A gesture is noted before its input is sent, so the log names what was in front before
 * the game could react. Then game.Run lets the game go on between the parts of the gesture and
 * after it. Random choices come from the game's own Random, so adding or reordering draws changes
 * what follows in a run.
 */
using StandIns;

namespace Headless;

/// <summary>Pointer and keyboard of a monkey. The game runs on while a gesture lasts.</summary>
internal sealed class Hand(MonkeyGame game)
{
    /// <summary>
    /// Texts that are awkward to store or show: blanks, a number beyond any integer type, markup,
    /// format braces, quotes, a line break and 300 wide letters.
    /// </summary>
    private static readonly string[] oddTexts =
        ["", " ", "0", "-1", "99999999999999999999999", "<size=900>", "{0}{", "a@b", "\"\\'%s&=", "é漢字🎡", "one\ntwo", new('W', 300)];

    public int Taps { get; private set; }

    private Input Input => game.Host.Input;

    private Random Random => game.Random;

    public Vector2 Anywhere() => new(Random.Between(0, game.Host.Screen.Width), Random.Between(0, game.Host.Screen.Height));

    /// <param name="held">Seconds until the pointer comes up; with 0, in the same frame.</param>
    public void Tap(Vector2 point, float held = 0)
    {
        Taps++;
        game.Note($"tap {Describe(point)}{(held > 0 ? $" for {held:0.00} s" : "")}");
        Input.Press(point);
        if (held > 0)
            game.Run(held);
        Input.Release(point);
        game.Run();
    }

    public void Drag(Vector2 from, Vector2 to)
    {
        game.Note($"drag {Describe(from)} to {to.X:0},{to.Y:0}");
        Input.Press(from);
        // There are 1 to 14 moves. The last has step equal to steps, so the pointer arrives
        // exactly at the end before it is released.
        for (int step = 1, steps = Random.Next(1, 15); step <= steps; step++)
        {
            game.Run();
            Input.Move(Vector2.Lerp(from, to, (float)step / steps));
        }
        // The game runs once more with the pointer at rest on the end before it comes up.
        game.Run();
        Input.Release(to);
        game.Run();
    }

    public void TurnWheel(Vector2 point)
    {
        game.Note($"wheel {Describe(point)}");
        // The upper bound is exclusive, so the turn lies between -8 and 8 and may be 0.
        Input.Wheel(point, Random.Next(-8, 9));
        game.Run();
    }

    public void Escape()
    {
        game.Note("Escape");
        Input.PressBack();
        game.Run();
        Input.ReleaseBack();
        game.Run();
    }

    /// <summary>Mostly what the field with the keyboard asks for, in place of what it holds; else anything, with any editing key.</summary>
    public void Type()
    {
        if (Input.Focus is { } field && Random.Hits(0.75))
        {
            // The caret goes to the end first, so that one Backspace for each character empties
            // the field. The loop runs over the string as it was at the start, so its count
            // doesn't shrink with the deletions.
            Input.Type(EditKey.End);
            foreach (var _ in field.Value)
                Input.Type(EditKey.Backspace);
            Type(Answer(field));
        }
        else
        {
            Type(Random.OneOf(oddTexts));
            Input.Type(Random.OneOf(Enum.GetValues<EditKey>()));
        }
        game.Run();
    }

    private void Type(string text)
    {
        // Cut to 30 characters and without line breaks, so that a note stays on one line.
        game.Note($"type \"{text[..Math.Min(text.Length, 30)].ReplaceLineEndings(" ")}\" into {Input.Focus?.Name ?? "no field"}");
        Input.Type(text);
    }

    private string Answer(TextField field) =>
        field.Object.IsNamed("Code") && game.Host.Scenes.FindObject(StandInScreen.StripName) is { } strip
            ? string.Concat(strip.GetAllInChildren<Text>()[^1].Value.Where(char.IsAsciiDigit))
            : field.Name.Contains("mail", StringComparison.OrdinalIgnoreCase) ? "fox@example.org" : "8125551234";

    /// <summary>
    /// Names what would take a tap at this point, or else the object that covers it.
    /// </summary>
    private string Describe(Vector2 point)
    {
        var front = Input.FrontMost(point);
        return $"{point.X:0},{point.Y:0} {(Target.Taker(front) is { } taker ? new Target(taker, point).Name : $"(covered by {front?.Path ?? "nothing"})")}";
    }
}
