/// <summary>What several screens of the cash-out show.</summary>
public static class CashKit
{
    private const int LongestNumber = 15;

    /// <summary>The line that the service asks every screen to show; none when it asks for none.</summary>
    public static TextId? NoticeId => Host.Current.Outside<IOrvikCoupon>()?.Notice is { } id ? new TextId(id) : null;

    /// <summary>That line on a card, for a popup.</summary>
    public static SceneObject Notice() => NoticeId is { } id ? StoreKit.Notice(id, 800, 100) : new SceneObject("NoNotice");

    /// <summary>The shorter line for a screen that offers cash as a prize.</summary>
    public static TextId? PrizeNoticeId => Host.Current.Outside<IOrvikCoupon>()?.PrizeNotice is { } id ? new TextId(id) : null;

    /// <summary>That line on a card, for a popup.</summary>
    public static SceneObject PrizeNotice() => PrizeNoticeId is { } id ? StoreKit.Notice(id) : new SceneObject("NoNotice");

    /// <summary>Every four seconds a note drops in, and the pig wiggles.</summary>
    public static SceneObject Piggy(float scale)
    {
        var pig = Kit.Decor("cash-piggy").Named("Pig");
        pig.MovePivot(new(0.5f, 0));
        var feed = new Clip("feed", 4, loop: true)
            .Y("Note", (0, 40), (0.3f, 70), (0.6f, 70), (1.05f, -170), (4, -170))
            .Turn("Note", (0, -40), (0.6f, -10), (1, 0), (4, 0))
            .Scale("Note", (0, 0), (0.3f, 1), (1.05f, 1), (1.1f, 0), (4, 0))
            .ScaleY("Pig", (0, 1), (1, 1), (1.12f, 0.92f), (1.3f, 1.05f), (1.5f, 1), (2.8f, 1.02f), (4, 1))
            .Turn("Pig", (0, 0), (1.05f, 0), (1.2f, 4), (1.38f, -4), (1.55f, 2), (1.7f, 0), (4, 0));
        return Kit.Group("Piggy", Note(0.72f).Named("Note").Turned(-60).At(-42, 150), pig).Plays(feed).Scaled(scale);
    }

    /// <summary>A banknote of the player's region.</summary>
    public static SceneObject Note(float scale) => Kit.Decor("icon-cash", scale).With(new ItemLocalization { _localizeId = LanguageSprite.Dollar });

    /// <summary>Banknotes that fly up at once, or keep drifting down.</summary>
    public static SceneObject Notes(int burst, float rate) => new SceneObject("Notes").With(new Particles
    {
        Sprites = { Kit.Art("banknote") }, Burst = burst, Rate = rate, Loop = rate > 0, StartSize = (56, 96), Spin = (-120, 120),
        Box = burst > 0 ? new(120, 60) : new(900, 200), Direction = burst > 0 ? (45, 135) : (250, 290), Speed = burst > 0 ? (600, 1300) : (60, 130),
        Gravity = new(0, burst > 0 ? -1700 : -40), StartLifetime = burst > 0 ? (0.9f, 1.3f) : (2.4f, 3),
        SizeOverLife = new() { (0, 0), (0.12f, 1), (0.85f, 1), (1, 0) },
    });

    /// <summary>A mouse asleep in an empty tray.</summary>
    public static SceneObject Tray(float scale)
    {
        var tray = Kit.Decor("order-tray", scale);
        tray.MovePivot(new(0.5f, 0));
        return Kit.Group("Tray", tray.Plays(new Clip("breathe", 3, loop: true).ScaleY("", (0, 1), (1.5f, 1.05f), (3, 1))));
    }

    /// <summary>A field whose text is dark, so that it stands out from the hint.</summary>
    public static SceneObject Field(TextId hint, float width, out TextField field)
    {
        var part = Kit.Field(hint, width);
        field = part.Get<TextField>()!;
        field.Text.Color = Kit.Ink;
        return part;
    }

    public static SceneObject NumberField(TextId hint, float width, out TextField field, int limit = LongestNumber)
    {
        var part = Field(hint, width, out field);
        (field.Accepts, field.Limit) = (char.IsAsciiDigit, limit);
        return part;
    }
}
