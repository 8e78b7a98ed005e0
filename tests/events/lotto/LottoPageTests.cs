/*
 * Drives the lotto pages by tapping their buttons and reads the result from the places of the
 * ticket and the pictures of the points. Each test gets its own headless game in the lotto scene.
 * Open brings up a page, Pick taps numbers by their text, and Ticket and Lit turn the page into
 * plain numbers to compare.
 */
namespace Tests.Events;

public sealed class LottoPageTests : IDisposable
{
    private readonly HeadlessGame game = new(new() { Scene = "lotto" });

    public void Dispose() => game.Dispose();

    [Fact]
    public void Five_numbers_lead_to_the_red_ones_of_which_one_is_lit()
    {
        var page = Open<VZ_UILotteryChoose>("numbers");
        // The second tap on 3 takes it off and leaves its place empty, and 21 then fills that gap,
        // which is why it stands before 35.
        Pick(7, 3, 35, 3, 21);
        Assert.Equal([7, 21, 35, 0, 0, 0], Ticket(page));
        Assert.Equal([7, 21, 35], Lit());

        // 1 and 2 complete the five, so 4 and 10 are red picks. Only one red number can be held,
        // so 10 replaces 4.
        Pick(1, 2, 4, 10);
        Assert.Equal([7, 21, 35, 1, 2, 10], Ticket(page));
        Assert.Equal([10], Lit());
        Pick(10);
        Assert.Equal(0, Ticket(page)[^1]);

        game.Tap("Again");
        Assert.Empty(Lit());
        Pick(5);
        Assert.Equal([5, 0, 0, 0, 0, 0], Ticket(page));
    }

    [Fact]
    public void A_quick_pick_fills_the_ticket_with_different_numbers()
    {
        var page = Open<VZ_UILotteryChoose>("numbers");
        Pick(30);
        // Each draw is an index into the numbers still left: after 1, 2 and 3 are taken, index 31
        // of the remaining 32 is 35. The last draw, 6, gives the red 7. The 30 picked by hand is
        // dropped.
        game.Host.Random.Script(0, 0, 0, 31, 0, 6);
        game.Tap("QuickPick");
        Assert.Equal([1, 2, 3, 35, 4, 7], Ticket(page));
        Assert.Equal([7], Lit());

        game.Tap("round-close");
        Assert.False(page.IsAlive());
        Assert.Equal(0, game.Until<Gallery.GalleryStage>().PopupCount);
    }

    [Fact]
    public void The_rules_list_each_tier_once()
    {
        var lines = Open<VZ_UILotteryRulePopView>("rules")._Rules.Value.Split('\n');
        Assert.Equal(("1match = 100,000 takens", "7match = 50 takens", 8), (lines[0], lines[6], lines.Length));
    }

    [Theory]
    [InlineData(new[] { 4, 9 }, 0)]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6 }, 1)]
    public void A_list_shows_as_much_of_a_pick_as_it_has_places_for(int[] numbers, int warnings)
    {
        var list = VZ_UILotterySelfChooseList.Template().Get<VZ_UILotterySelfChooseList>()!;
        list.Show(new ChooseList(numbers, 8));
        // Five places and the lucky one are the most it shows, so the sixth number is left out
        // with one warning. A shorter pick shows no empty places.
        Assert.Equal([.. numbers.Take(5), 8], list.Object.GetAllInChildren<VZ_UILotteryChooseItem>().Select(place => place._index));
        Assert.Equal(warnings, game.Host.Log.Lines.Count(line => line.Text == "Choose Count out of 5!  :5"));
    }

    /// <summary>
    /// Gives the five places in order and then the red one, with 0 for an empty place.
    /// </summary>
    private static int[] Ticket(VZ_UILotteryChoose page) =>
        [.. page._SelfChoose._SelfChooseList.Append(page._SelfChoose._SelfChooseRed).Select(place => place._index)];

    private T Open<T>(string button) where T : LottoPage
    {
        game.Tap(button);
        game.Pass(0.4f);
        return game.Until<T>();
    }

    private IEnumerable<int> Lit() =>
        game.Host.Scenes.FindAll<VZ_UILotteryPoint>().Where(point => point._pointImage.Sprite == point._chooseSprite).Select(point => point._index);

    private void Pick(params int[] numbers)
    {
        foreach (var number in numbers)
        {
            // Single throws unless exactly one point carries the number, so common and red points
            // may not be found together.
            game.Tap(game.Host.Scenes.FindAll<VZ_UILotteryPoint>().Single(point => point._textIndex.Value == $"{number}").Object);
            game.Pass(0.3f);
        }
    }
}
