/// <summary>The page for single slots of the records. Several of its fields serve more than one button.</summary>
public sealed partial class VZ_CheatPanelMain
{
    private const int ChickLevelsPerStatus = 3;

    /// <summary>Keeps a purchase date within the calendar.</summary>
    private const int MostDays = 100_000;

    /// <summary>
    /// Like the other fields here it is null until NumbersPage has run, so the handlers need the
    /// page to be built first.
    /// </summary>
    public TextField StarInput { get; private set; } = null!;
    /// <summary>
    /// Holds a chick level for one button, and a user id for OnChangeForceId and FakeInvite.
    /// </summary>
    public TextField SpecialLevelInput { get; private set; } = null!;
    public TextField TeamInput { get; private set; } = null!;
    public TextField IAPInput { get; private set; } = null!;
    public TextField PackInput { get; private set; } = null!;
    public TextField MInput { get; private set; } = null!;

    private static DateTime Now => UnbiasedTime.Instance.Now;

    /// <summary>
    /// Fills levels 0 to n - 1, so 10 covers 0 to 9, and empty text gives an end of -1 and fills
    /// nothing. The end is capped at MaxLevelCount, which keeps a huge number from running the loop
    /// on and on.
    /// </summary>
    public void OnChangeStar() => FillStars(0,
        Math.Min((Number(StarInput.Value) ?? 0) - 1, VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.MaxLevelCount).Value));

    public void SetIAPMax()
    {
        if (Demand(StarInput.Value) is { } most)
            Status.SetIAPMax(most);
    }

    /// <summary>
    /// Uses the text as it stands, without asking for a number: "7" gives the id 7 and the name
    /// Player7.
    /// </summary>
    public void FakeUDID()
    {
        Status.SetCurrentUserFBId(StarInput.Value);
        Status.SetName("Player" + StarInput.Value);
    }

    public void OnChangeSpecialLevel()
    {
        // The long constant makes the subtraction a long one, so it cannot overflow. Level 8 gives
        // progress 7, and whole division by 3 then gives status 2.
        var progress = (Number(SpecialLevelInput.Value) ?? 0) - 1L;
        Status.SetChickProgress(progress);
        Status.SetChickStatus(progress / ChickLevelsPerStatus);
    }

    public void OnChangeForceId() => Status.SetCurrentUserFBId(SpecialLevelInput.Value);

    /// <summary>
    /// Borrows two fields of other buttons: the sender's id from SpecialLevelInput and the team
    /// from TeamInput. With 7 and 12 the sender is Player7 and the data reads data_12_50.
    /// </summary>
    public void FakeInvite() => VZ_UserSocialManager.Instance.SocialSave.RequestsList.Add(new ReceivedRequest(
        $"{Now.Ticks}", new SocialUser(SpecialLevelInput.Value, "Player" + SpecialLevelInput.Value, ""), "", $"data_{TeamInput.Value}_50", default));

    public void SetIAPDate()
    {
        // The day of purchase counts as day 1, so 1 stores the present and 3 stores two days ago.
        // Clamping comes before the subtraction, so that neither the subtraction nor AddDays can
        // leave its range.
        if (Demand(TeamInput.Value) is { } days)
            Status.SetLastIAPTick(Now.AddDays(1 - Math.Clamp(days, -MostDays, MostDays)).Ticks);
    }

    public void SetIAPAve()
    {
        if (Demand(IAPInput.Value) is not { } average)
            return;
        // The value stored below is a total, count times average. With a count of 0 it would be 0
        // whatever the average, so one purchase is assumed first.
        if (Status.GetIAPCount() == 0)
            Status.SetIAPCount(1);
        // Cast before multiplying, so that the product is a long and cannot overflow an int. Four
        // purchases at an average of 500 store 2000.
        Status.SetIAPValue((long)Status.GetIAPCount() * average);
    }

    public void SetPackSale()
    {
        if (Demand(PackInput.Value) is not { } id)
            return;
        // The id and the tick describe the same sale, so they are set together here and cleared
        // together in ResetPackSale.
        Status.SetLastPackSaleId(id);
        Status.SetLastPackSaleTick(Now.Ticks);
    }

    public void ResetPackSale()
    {
        Status.SetLastPackSaleId(-1);
        Status.SetLastPackSaleTick(0);
    }

    public void ResetPackPurchase()
    {
        Status.SetBrenvikPurchase(0);
        Status.SetHotDealPurchase(0);
    }

    public void SetNewMValue()
    {
        // Text that does not parse leaves the present value alone. The decimal mark follows the
        // current culture.
        if (float.TryParse(MInput.Value, out var average))
            VZ_UserStatusManager.m = average;
    }

    private CheatPage NumbersPage() => new CheatPage("Numbers")
        .Heading("Stars, largest purchase, fake account")
        .Row((StarInput = CheatPage.Field(nameof(StarInput), "n")).Object, CheatPage.Button("3 stars below level n", OnChangeStar))
        .Buttons(("Largest purchase = n", SetIAPMax), ("Become Player n", FakeUDID))
        .Heading("Chick level, account id")
        .Row((SpecialLevelInput = CheatPage.Field(nameof(SpecialLevelInput), "id")).Object,
            CheatPage.Button("Set chick level", OnChangeSpecialLevel), CheatPage.Button("Force account id", OnChangeForceId))
        .Heading("Last purchase; invitation from the id above")
        .Row((TeamInput = CheatPage.Field(nameof(TeamInput), "day or team")).Object,
            CheatPage.Button("Today is its day n", SetIAPDate), CheatPage.Button("Invite to team", FakeInvite))
        .Heading("Average purchase")
        .Row((IAPInput = CheatPage.Field(nameof(IAPInput), "value")).Object, CheatPage.Button("Set average", SetIAPAve))
        .Heading("Pack sale")
        .Row((PackInput = CheatPage.Field(nameof(PackInput), "pack")).Object, CheatPage.Button("Set last pack sale", SetPackSale))
        .Buttons(("Reset pack sale", ResetPackSale), ("Reset pack purchases", ResetPackPurchase))
        .Heading("Videos a day, for the cool-down of interstitials")
        .Row((MInput = CheatPage.Field(nameof(MInput), "m")).Object, CheatPage.Button("Set m", SetNewMValue));
}
