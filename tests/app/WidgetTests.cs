/*
 * Checks small display pieces one at a time: digit pictures, prices, growing numbers, motion
 * lists, layouts, scrolling, letter spacing and button presses. Some are plain objects that a test
 * calls directly; others are put into a scene and move only when the host steps. Digit pictures
 * are read back as a string through their sprite names, so expected values can be written as
 * ordinary numbers. Positions and sizes are chosen so that the expected result can be worked out
 * by hand.
 */
using Engine;

namespace Tests.App;

public sealed class WidgetTests : IDisposable
{
    private readonly Host host = new();
    private readonly List<string> log = [];

    public void Dispose() => host.Dispose();

    private SceneObject Add(params ReadOnlySpan<Component> components)
    {
        var obj = new SceneObject("Widget");
        foreach (var component in components)
            obj.Components.Add(component);
        return host.Scenes.Add(obj);
    }

    /// <summary>
    /// Each picture gets its own object and its own parent, because a digit can be hidden through
    /// either of them.
    /// </summary>
    private static List<Image> Digits(int count) => [.. Enumerable.Range(0, count).Select(_ =>
    {
        var image = new Image();
        new SceneObject("Place").Children.Add(new SceneObject("Digit") { Components = { image } });
        return image;
    })];

    /// <summary>
    /// Counts a digit only if both its object and its parent are active. One without a sprite adds
    /// nothing, so hidden or empty places vanish from the string.
    /// </summary>
    private static string Shown(List<Image> digits) =>
        string.Concat(digits.Where(digit => digit.Object.Active && digit.Object.Parent!.Active).Select(digit => digit.Sprite?.Name));

    /// <summary>
    /// The name of each sprite equals its index, which lets the shown pictures be read as digits.
    /// </summary>
    private static List<Sprite> Numerals => [.. Enumerable.Range(0, 10).Select(i => new Sprite { Name = $"{i}", Size = new(10, 20) })];

    /// <summary>
    /// The digits leave out the currency sign and the dot. Another currency, three decimals or a
    /// lone "$" fall back to the second price, $3.99.
    /// </summary>
    [Theory]
    [InlineData("$4.99", "499", "$4.99")]
    [InlineData("$0.05", "005", "$0.05")]
    [InlineData("$1299", "1299", "$1299")]
    [InlineData("€4.99", "399", "$3.99")]
    [InlineData("$12.345", "399", "$3.99")]
    [InlineData("$", "399", "$3.99")]
    public void A_price_shows_in_digits_or_as_text(string price, string digits, string text)
    {
        var pictures = new VZ_UITextGrid { sprites = Numerals, digits = Digits(5), dotDigits = Digits(5), shortDigits = Digits(5), dotShortDigits = Digits(5) };
        pictures.TryUpdateWithPriceString(price, "$3.99");
        // A price may land in either of these rows, with or without a dot, so one match is enough.
        Assert.Contains(digits, new[] { Shown(pictures.digits), Shown(pictures.dotShortDigits) });
        var written = new VZ_UITextGrid { CurPrice = new Text() };
        written.TryUpdateWithPriceString(price, "$3.99");
        Assert.Equal(text, written.CurPrice.Value);
    }

    /// <summary>
    /// Padding turns 7 into "07", three digits move to the larger group, and a negative number
    /// shows as 0.
    /// </summary>
    [Theory]
    [InlineData(7, false, "7")]
    [InlineData(7, true, "07")]
    [InlineData(105, false, "105")]
    [InlineData(-3, false, "0")]
    public void A_number_shows_in_pictures_of_digits(int number, bool padding, string expected)
    {
        var setter = new VZ_ImageFontSetter { TwoDigitGroup = Digits(2), ThreeDigitGroup = Digits(3), FontSprites = Numerals, Padding = padding };
        setter.SetNumber(number);
        // The pair is taken if it shows something and the number is below 100; otherwise the group
        // of three must hold the digits. For 105, digits left in the pair would not count.
        Assert.Equal(expected, Shown(setter.TwoDigitGroup) is { Length: > 0 } two && number < 100 ? two : Shown(setter.ThreeDigitGroup));
    }

    [Fact]
    public void Texts_for_times_shares_and_fractions()
    {
        // 3725 seconds are 3600 + 2 * 60 + 5.
        Assert.Equal("01:02:05", UIUtility.GetTimeText(3725));
        Assert.Equal("12.50%", UIUtility.GetPercentText(12.5f));
        // The last argument adds the colour: the same fraction without it comes out plain.
        Assert.Equal("<color=#ff0000>5</color>/3", UIUtility.GetFractionText(5, 3, true, true));
        Assert.Equal("5/3", UIUtility.GetFractionText(5, 3, true));
    }

    [Theory]
    [InlineData(50, 30, 0.5f)]
    [InlineData(50, 500, 0.5f)]
    [InlineData(1000, 500, 1)]
    public void A_number_grows_as_fast_on_any_screen(int target, int framesPerSecond, float seconds)
    {
        var number = new GrowingNumber();
        Add(number);
        number.AddTo(target);
        // Starts at 1 to stop one frame short of the end: 0.5 seconds at 30 frames a second gives
        // 14 steps, not 15. The number must then lie between 90% of the target and one below it.
        for (var i = 1; i < seconds * framesPerSecond; i++)
            host.Step(1f / framesPerSecond);
        Assert.InRange(number.GetCurrent(), target * 0.9f, target - 1);
        host.Step(0.1f);
        Assert.Equal(target, number.GetCurrent());
        // From 50 or 1000 to 3 there is nothing to grow, so a single millisecond is enough.
        number.AddTo(3);
        host.Step(0.001f);
        Assert.Equal(3, number.GetCurrent());
    }

    [Fact]
    public void A_list_of_motions_ends_once_each_time_also_with_one_that_ends_at_once()
    {
        var list = new QZ_AnimList();
        // The second round shows that the list can be used again after it has finished.
        for (var round = 0; round < 2; round++)
        {
            list.SetAllFinishCallBack(() => log.Add("done"));
            // This action finishes inside its own start, so the callback has already run when the
            // count is checked.
            list.StartAction(list.FinishOneAction);
            Assert.Equal(round * 2 + 1, log.Count);
            list.SetAllFinishCallBack(() => log.Add("done"));
            list.AppendTween(Add().ScaleTo(2, 0.1f));
            list.AppendTween(Add().ScaleTo(2, 0.3f));
            // At 0.2 seconds the shorter motion is over but the longer is not, so nothing new is
            // logged until 0.4. Each round therefore adds exactly two entries.
            host.Step(0.2f);
            Assert.Equal(round * 2 + 1, log.Count);
            host.Step(0.2f);
            Assert.Equal(round * 2 + 2, log.Count);
        }
    }

    [Fact]
    public void A_grid_is_as_large_as_what_its_children_cover()
    {
        var layout = new GridLayout { Rows = 1, CellSize = new(100), Spacing = new(20), Padding = new Margins(5, 10, 0, 0) };
        var grid = Add(layout, new GridEx());
        grid.Children.Add(new SceneObject());
        host.Step(0.1f);
        host.Step(0.1f);
        // One cell: 5 + 100 + 10 of padding and width. The second child adds a gap and a cell, 20
        // + 100, which makes 235.
        Assert.Equal(115, grid.Size.X);
        grid.Children.Add(new SceneObject());
        host.Step(0.1f);
        host.Step(0.1f);
        Assert.Equal(235, grid.Size.X);
    }

    [Fact]
    public void The_page_in_the_middle_of_a_list_is_larger()
    {
        // Five pages of 100 fill a content of 500, seen through a window of 100.
        SceneObject page(int i) => new($"{i}") { Size = new(100, 100) };
        var content = new SceneObject("Content") { Size = new(100, 500), Children = { Enumerable.Range(0, 5).Select(page) } };
        var centering = new UguiScrollCentering { uUIGrid = content };
        centering.SetInitialPage(1);
        var view = Add(new ScrollView { Content = content }, centering);
        view.Size = new(100, 100);
        view.Children.Add(content);
        host.Step(0.1f);
        // The content can travel 500 - 100 = 400. Page 1 begins 100 from the top, so the position
        // is 1 - 100 / 400 = 0.75.
        Assert.Equal((1, 0.75f), (centering.GetCurrentPageIndex(), view.Get<ScrollView>()!.Position.Y));
        // Zero is the bottom end, which puts the last page in the middle; it alone grows to 1.1.
        view.Get<ScrollView>()!.Position = Vector2.Zero;
        host.Step(0.3f);
        host.Step(0.3f);
        Assert.Equal([1, 1, 1, 1, 1.1f], content.Children.Select(child => child.Scale.X));
    }

    [Fact]
    public void Letters_move_apart_from_where_the_text_is_aligned()
    {
        var spacing = new QZ_TextSpacing { Spacing = 2 };
        Add(new Text { Value = "abc", Align = TextAlign.Left }, spacing);
        // Six corners for each of three letters. They start at zero, so afterwards each X is
        // simply how far its letter has moved.
        var corners = new Vector3[18];
        spacing.ModifyMesh(corners);
        // Single fails unless all six corners of a letter move together. Left alignment holds the
        // first letter still, and each later one gains another 2.
        Assert.Equal([0, 2, 4], corners.Chunk(6).Select(letter => letter.Select(corner => corner.X).Distinct().Single()));
    }

    [Fact]
    public void A_button_gives_way_only_when_it_can_be_used()
    {
        var screen = host.Scenes.Add(new SceneObject { IsScreen = true });
        var button = new Button();
        var obj = new SceneObject { Size = new(100, 100), Components = { new Image(), button, new VZ_ButtonAnimation { MyButton = button } } };
        screen.Children.Add(obj);
        host.Step(0.1f);
        // The point lies on the button, as the shrinking scale below proves.
        host.Input.Press(new(540, 960));
        host.Step(0.1f);
        host.Step(0.2f);
        Assert.Equal(0.85f, obj.Scale.X, 0.001f);
        host.Input.Release(new(540, 960));
        host.Step(0.1f);
        host.Step(0.3f);
        // Set after the release has run its course, so the scale of 1 at the end belongs to the
        // second press.
        button.Interactable = false;
        host.Input.Press(new(540, 960));
        host.Step(0.1f);
        host.Step(0.2f);
        Assert.Equal(1, obj.Scale.X);
    }
}
