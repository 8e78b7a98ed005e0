/*
 * Checks by what is really painted that typed text stays inside its field and that its end remains
 * visible. The test opens a panel, types several samples into its fields and compares letter
 * corners with the box of the field. Drawn finds those corners by painting the scene with and
 * without the text.
 */
namespace Tests.Store;

/// <summary>The fields that a player can type into.</summary>
public sealed class FieldTests
{
    [Theory]
    [InlineData(VZ_UIRedeemPaypalView.Panel, 1)]
    [InlineData(VZ_UIRedeemAmazonView.Panel, 1)]
    [InlineData(VZ_UIPhoneVerifyView.Panel, 3)]
    [InlineData(VZ_UIIDARedeemView.Panel, 2)]
    [InlineData(VZ_UIFeedback.Panel, 2)]
    public void What_is_typed_stands_in_its_field_and_the_last_letter_can_be_seen(string panel, int count)
    {
        using var game = new CashGame("cash");
        var fields = VZ_UIManager.Instance.ShowPanel(panel)!.GetAllInChildren<TextField>();
        Assert.Equal(count, fields.Count);
        // An ordinary address, 200 short lines and 600 characters with spaces: they strain the
        // field in height and in width.
        string[] samples = ["fox12@example.org", string.Concat(Enumerable.Repeat("W8\n", 200)), string.Concat(Enumerable.Repeat("WW 88 ", 100))];
        foreach (var field in fields)
            foreach (var sample in samples)
            {
                game.Tap(field.Object);
                field.Value = "";
                game.Host.Input.Type(sample);
                var letters = Drawn(game, field.Text);
                // The smallest corner of the object need not be the smallest on the screen, so the
                // box is built from the minimum and the absolute difference.
                var (one, other) = (field.Object.OnScreen(field.Object.Rect.Min), field.Object.OnScreen(field.Object.Rect.Max));
                var box = new Rect(Vector2.Min(one, other), Vector2.Abs(other - one));
                Assert.All(letters, corner => Assert.True(box.Contains(corner.Position), $"{corner.Position} lies outside {field.Object.Path}"));

                // Only the last letter changes. If it were cut off or scrolled out of view, both
                // pictures would be equal.
                game.Host.Input.Type(EditKey.Backspace);
                game.Host.Input.Type("7");
                Assert.NotEqual(letters, Drawn(game, field.Text));
            }
    }

    /// <summary>The corners of its letters in the next frame.</summary>
    private static List<Vertex> Drawn(HeadlessGame game, Text text)
    {
        game.Step();
        var painter = new Painter(game.Host);
        painter.Paint();
        // The corners are copied before the second painting uses the painter again. What is
        // missing from that second picture belongs to the text, which is switched on again before
        // the method returns.
        var all = painter.Vertices.ToArray();
        text.Enabled = false;
        painter.Paint();
        text.Enabled = true;
        var others = painter.Vertices.ToArray().Select(static corner => corner.Position).ToHashSet();
        return [.. all.Where(corner => !others.Contains(corner.Position))];
    }
}
