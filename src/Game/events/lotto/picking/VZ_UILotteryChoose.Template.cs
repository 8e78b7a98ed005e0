public sealed partial class VZ_UILotteryChoose
{
    private const int Columns = 7;
    private const float BallsApart = 116, RedsApart = 190, RedRowsApart = 175;

    /// <summary>
    /// How many lucky balls stand in each row, from the top, ten in all. The y below is centred on
    /// the second of three rows, so another number of rows needs another formula.
    /// </summary>
    private static readonly int[] redRows = [3, 4, 3];

    public static SceneObject Template()
    {
        // Fills five rows of seven from the top left, centred on the origin: i = 0 gives (-3, 2) *
        // 116 = (-348, 232) and i = 34 gives (348, -232). The integer division picks the row.
        var places = Enumerable.Range(0, 35).Select(i => new Vector2(i % Columns - 3, 2 - i / Columns) * BallsApart).ToList();
        // Centres each row by itself; dividing by 2f keeps the half steps. Three balls stand at x
        // -190, 0 and 190, four at -285, -95, 95 and 285.
        var redPlaces = redRows.SelectMany((count, row) =>
            Enumerable.Range(0, count).Select(i => new Vector2((i - (count - 1) / 2f) * RedsApart, (1 - row) * RedRowsApart)));
        // The order of the places decides the numbers. Init counts on from group to group, so the
        // first group holds 1 to 20 and the second 21 to 35, while the lucky balls start again at
        // 1.
        VZ_UILotteryPointList[] groups = [Group(places[..20], isRed: false), Group(places[20..], isRed: false)], redGroups = [Group(redPlaces, isRed: true)];
        var ticket = VZ_UILotteryChooseItem.Ticket(out var normal, out var red).At(0, 520);
        // The ticket object also carries the VZ_UILotterySelfChoose, whose places are those that
        // Ticket handed out, so a picked number appears on the ticket shown. The lucky set starts
        // hidden, the same state that Init sets through SwitchRed.
        var view = new VZ_UILotteryChoose
        {
            _PointList = groups,
            _RedPointList = redGroups,
            _SelfChoose = ticket.Add(new VZ_UILotterySelfChoose { _ParentChoose = ticket, _SelfChooseList = normal, _SelfChooseRed = red }),
            _PointListObj = Numbers(new TextId("UI_Lotto_PickFive"), groups),
            _RedPointListObj = Numbers(new TextId("UI_Lotto_PickLucky"), redGroups).Hidden(),
        };
        return view.Frame(new TextId("UI_Lotto_Title"), 1460,
            ticket, Kit.Board("plaque", 860, 648), view._PointListObj, view._RedPointListObj,
            Kit.WideButton(Kit.ButtonColor.Orange, new TextId("UI_Lotto_QuickPick"), view.QuickPick, 560).Named("QuickPick").At(0, -434),
            Kit.WideButton(Kit.ButtonColor.Blue, new TextId("UI_Lotto_Again"), view.RePick, 390, 108).Named("Again").At(-210, -594),
            Kit.Words(new TextId("UI_Lotto_NoDraw"), TextSize.Small, 340, 110).At(216, -588));
    }

    /// <summary>
    /// The group may have no children but its balls, because Number in the other half of the class
    /// advances by ChildCount; an extra child would shift the numbers of the next group.
    /// </summary>
    private static VZ_UILotteryPointList Group(IEnumerable<Vector2> places, bool isRed)
    {
        SceneObject[] balls = [.. places.Select(place => VZ_UILotteryPoint.Template(isRed).At(place.X, place.Y))];
        return Kit.Group("Group", balls).Add(new VZ_UILotteryPointList { _LotteryList = [.. balls.Select(ball => ball.Get<VZ_UILotteryPoint>()!)] });
    }

    private static SceneObject Numbers(TextId heading, VZ_UILotteryPointList[] groups)
    {
        // The empty path makes the clip scale and fade the group of balls itself, through its
        // CanvasGroup, while the heading outside it stays still.
        var balls = Kit.Group("Balls", [.. groups.Select(group => group.Object)]).At(0, 5).With(new CanvasGroup())
            .Plays(new Clip("in", 0.25f).Scale("", (0, 0.75f), (0.16f, 1.03f), (0.25f, 1)).Fade("", (0, 0), (0.12f, 1)));
        return Kit.Group("Numbers", Kit.Words(heading, TextSize.Body, 800).At(0, 370), balls);
    }
}
