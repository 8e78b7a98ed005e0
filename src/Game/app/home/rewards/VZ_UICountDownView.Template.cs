/*
 * Builds the count-down popup with both of its looks, waiting and ready, laid over each other in
 * the same place. UpdateUI later switches between them and their buttons by the time that is left.
 * The cards take their numbers from the constants that ClaimGift grants, so what is shown and what
 * is given agree. Show then leaves one icon visible on the boost card and one on the power card.
 */
using static DialogParts;

public sealed partial class VZ_UICountDownView
{
    /// <summary>
    /// Both looks draw the box at this scale and in the same place, so it stays put when one gives
    /// way to the other.
    /// </summary>
    private const float BoxScale = 0.88f;

    /// <summary>It is stored with the gift ready, which is how it looks without a count-down.</summary>
    public static SceneObject Template()
    {
        // The order of both lists matters: Show's index into them is also what ClaimGift adds to
        // preItem1 and battleItem2. Gift code 21 gives boost index 1 and power index 0, so the
        // second boost icon shows and preItem1 + 1 is granted.
        var view = new VZ_UICountDownView
        {
            preItems = [.. VZ_UserItem.BoostIds.Select(Icon)],
            battleItems = [Icon(VZ_UserItem.battleItem2), Icon(VZ_UserItem.battleItem3)],
            sfxClaimSound = "Item_Buy",
        };
        var time = Kit.Label("00:00:00", 62, 300).Tinted(Kit.Pale).At(0, 4);
        view.CountDownLabel = time.Text;
        view.Type1 = Kit.Group("Waiting",
            Showcase.On(720, 600, HidingFox()),
            Kit.Words(new TextId("UI_CountDown_Wait"), 44, 420, 110).On(340, 1320),
            Kit.Board("plaque", 360, 104).Holding(time).On(750, 1322)).Hidden();
        view.Type2 = Kit.Group("Ready", Showcase.On(720, 600, SurprisingFox()), Kit.Words(new TextId("UI_CountDown_Ready"), 54, 780).On(540, 1320));
        // Shares its place with ButtonClaim; UpdateUI shows this one while time is left and the
        // other at exactly zero.
        view.ButtonOK = Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_OK, view.Close, 640, MainHeight).On(540, 1520).Hidden();
        view.ButtonClaim = Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_Claim, view.ClaimGift, 640, MainHeight).On(540, 1520);

        return PopupFrame.Around(view, Body(Frame(300, 1680, PopupFrame.Title(new TextId("UI_CountDown_Title")), view.Close,
            view.Type1, view.Type2,
            Card(0, Coins, [Kit.Decor("icon-coins", 1.1f)]), Card(1, Hammers, [Icon(VZ_UserItem.hammerId)]),
            Card(2, Boosts, view.preItems), Card(3, Powers, view.battleItems),
            view.ButtonOK, view.ButtonClaim)));
    }

    private static SceneObject Icon(int itemId) => RewardItem.Icon(itemId, 1.1f);

    /// <summary>
    /// Places 0 to 3 put the cards at 225, 435, 645 and 855, centred on 540 with gaps of 20.
    /// </summary>
    private static SceneObject Card(int place, int count, List<SceneObject> icons) => Kit.Board("card", 190, 170)
        .Holding(Kit.Group("Icon", [.. icons]).At(-10, 6), Kit.Label($"{count}", 48, 90, TextAlign.Right).At(34, -48))
        .On(225 + 210 * place, 1135);

    private static SceneObject Shadow() => Kit.Decor("disc").Tinted(Kit.Ink.WithAlpha(0.35f)).Sized(420, 44).On(540, 950);

    /// <summary>His tail wags out from behind the box, and the lid hops.</summary>
    private static SceneObject HidingFox()
    {
        var tail = Kit.Decor("fox-tail", BoxScale).On(660, 854).Swings(9, 0.9f);
        // Makes the tail swing about a point near its lower left instead of its middle.
        tail.Pivot = new(0.04f, 0.22f);
        // The lid rests for 1.3 seconds, hops 34 high, then 14 with the opposite tilt. Both curves
        // share their times, so each tilt peaks with its hop.
        var lid = Kit.Decor("countdown-lid", BoxScale).On(540, 668).Plays(new Clip("hop", 2.2f, loop: true)
            .Y("", (0, 0), (1.3f, 0), (1.45f, 34), (1.6f, 0), (1.72f, 14), (1.84f, 0), (2.2f, 0))
            .Turn("", (0, 0), (1.3f, 0), (1.45f, 5), (1.6f, 0), (1.72f, -3), (1.84f, 0), (2.2f, 0)));
        return Kit.Group("Hiding",
            Showcase.Shine(1.4f, "#8FA0FF", 0.6f).On(540, 780), Showcase.Twinkle(1.2f, 0.6f).On(280, 580), Showcase.Twinkle(0.8f, 1).On(800, 550),
            Showcase.Twinkle(0.7f, 1.4f).On(250, 840), Shadow(), tail, Kit.Decor("countdown-box", BoxScale).On(540, 840), lid);
    }

    /// <summary>The lid flies off and his head pops up.</summary>
    private static SceneObject SurprisingFox() => Kit.Group("Surprise",
        Showcase.Shine(1.5f, strength: 1.5f).On(540, 700), Shadow(),
        FoxPuppet.Head(0.8f, FoxMood.Laughing).On(540, 616).Swings(3, 1.4f),
        Kit.Decor("countdown-box", BoxScale).On(540, 840), FoxPuppet.Paws(0.8f).On(540, 742),
        Kit.Group("Lid", Kit.Decor("countdown-lid", 0.62f).Turned(-38).Bobs(10, 2)).On(790, 580),
        Celebration.ConfettiBurst().On(540, 700))
        .Plays(new Clip("open", 0.6f)
            .X("Lid", (0, -250), (0.35f, 0)).Y("Lid", (0, -88), (0.18f, 70), (0.4f, 0)).Turn("Lid", (0, 38), (0.35f, 0)).Scale("Lid", (0, 1.42f), (0.35f, 1))
            .Y("Fox", (0, -210), (0.25f, 30), (0.42f, -8), (0.6f, 0)).Scale("Fox", (0, 0.7f), (0.25f, 1)).Scale("Paws", (0.1f, 0), (0.25f, 1)));
}
