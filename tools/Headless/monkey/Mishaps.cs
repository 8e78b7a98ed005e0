using StandIns;

namespace Headless;

/// <summary>What happens to a game besides the hand: stand-ins change their manner, the clock jumps, the window is minimised, the game restarts.</summary>
internal sealed class Mishaps(MonkeyGame game)
{
    private const float MeanPause = 15;

    private double next;
    private Host? host;

    private Random Random => game.Random;

    /// <summary>Between two gestures.</summary>
    public void Happen()
    {
        // Some starts meet a bad world from their first frame.
        if (host != game.Host && Random.Hits(0.3))
            Trouble(game.World.All.Where(_ => Random.Hits(0.5)));
        host = game.Host;
        if (game.Played < next)
            return;
        next = game.Played + Random.Between(0, 2 * MeanPause);
        Random.Weighted<(double Weight, Action Happen)>(
        [
            (3, () => Trouble([Random.OneOf<IOutside>(game.World.Ads, game.World.Server, game.World.Store, game.World.Coupon, game.World.Social)])),
            (1, () => Trouble(game.World.All)),
            (4, Recover),
            (2, ChangeAdverts),
            (2, JumpClock),
            (1, Minimise),
            (2, TakeMoves),
            (0.2, Reinstall),
            (1.5, () => game.StartAgain(Random.Hits(0.5) ? null : JumpClock)),
        ], static mishap => mishap.Weight).Happen();
    }

    private static void Set(IOutside service, Manner manner, float delay)
    {
        if (service is StandIn standIn)
            (standIn.Manner, standIn.Delay) = (manner, delay);
        else if (service is ServerStandIn server)
            (server.Manner, server.Delay) = (manner, delay);
    }

    private void Trouble(IEnumerable<IOutside> services)
    {
        var manner = Random.OneOf(Enum.GetValues<Manner>());
        var delay = Random.OneOf(manner == Manner.Answers ? 1 : 0, 0.3f, 3, 12, 40);
        var troubled = services.ToList();
        troubled.ForEach(service => Set(service, manner, delay));
        game.Watch.OutsideFails = true;
        game.Note($"{manner} after {delay} s: {string.Join(" ", troubled.Select(static service => service.GetType().Name.Replace("StandIn", "")))}");
    }

    private void Recover()
    {
        game.Note("all stand-ins answer");
        foreach (var service in game.World.All)
            Set(service, Manner.Answers, 0);
        game.World.Ads.Script(AdEnding.Reward, Random.Between(0.5f, 5));
    }

    private void ChangeAdverts()
    {
        var ads = game.World.Ads;
        ads.Script(Random.OneOf(Enum.GetValues<AdEnding>()), Random.Between(0, 5));
        ads.RewardAfterClose = Random.OneOf<float?>(null, null, 0.2f, 3);
        // A popup that is open has offered its video already, and asks for it although none is loaded any more.
        game.Watch.OutsideFails |= ads.Ending is AdEnding.Fail or AdEnding.None;
        game.Note($"adverts end with {ads.Ending} after {ads.Seconds:0.0} s, and pay {ads.RewardAfterClose ?? 0} s after the close");
    }

    private void JumpClock()
    {
        game.Clock.Advance(Jump());
        game.Note($"the clock jumps to {game.Clock.UtcNow:s}");
    }

    /// <summary>A loss takes long to come by itself.</summary>
    private void TakeMoves()
    {
        if (!PlayedLevel.CanTap || TutorialManager.IsTutorialRunning())
            return;
        game.Note("one move is left");
        PlayedLevel.Game.SetMoveStep(1);
    }

    /// <summary>The player's files are gone, and the world outside remembers: a login now finds a cloud save.</summary>
    private void Reinstall()
    {
        game.Note("the game is installed anew");
        game.StartAgain(() => Array.ForEach(Directory.GetFiles(game.Folder), File.Delete));
    }

    private void Minimise()
    {
        game.Host.Pause(true);
        game.Clock.Advance(Jump().Duration());
        game.Note($"minimised until {game.Clock.UtcNow:s}");
        game.Host.Pause(false);
    }

    /// <summary>Forward or back, or to a moment before midnight.</summary>
    private TimeSpan Jump() => Random.Hits(0.2)
        ? TimeSpan.FromDays(1) - game.Clock.Now.TimeOfDay - TimeSpan.FromSeconds(Random.Between(0, 10))
        : TimeSpan.FromHours(Random.OneOf(0.1, 0.5, 3, 24, 24, 24 * 8, 24 * 400) * (Random.Hits(0.25) ? -1 : 1));
}
