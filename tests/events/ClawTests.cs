/*
 * Checks the claw machine's draws and its free games against small tables written as JSON. Random
 * numbers are scripted and the clock belongs to the player, so each case is exact. The player is
 * made first, as the manager and the current host are reached through static properties.
 */
using Tests.Data.Records;
using static VZ_GameLottoryManager;

namespace Tests.Events;

public sealed class ClawTests : IDisposable
{
    // Each group has one prize of each type, and the free one a second of type 2. A type weighs ten times its number.
    private static readonly string tables = $$"""
        {
          "value": [{"id": 0}, {"id": 63, "value": 1}, {"id": 64, "value": 60}],
          "Treasures": [
            {{string.Join(',', Enumerable.Range(0, 10).Select(id => Row(id, id < 5 ? "Free" : "Paid", id % 5 + 1, 10 * (id % 5 + 1))))}},
            {{Row(10, "Free", 2, 999)}}
          ]
        }
        """;

    private readonly Player player = new(tables);

    private static VZ_GameLottoryManager Claw => VZ_GameLottoryManager.Instance;

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(LottoryType.Free, 9, 0, 0)]
    [InlineData(LottoryType.Free, 10, 2, 1)]
    [InlineData(LottoryType.Free, 29, 3, 10)]
    [InlineData(LottoryType.Free, 30, 0, 2)]
    [InlineData(LottoryType.Paid, 149, 0, 9)]
    [InlineData((LottoryType)2, 0, 0, null)]
    public void A_draw_picks_a_type_and_then_one_of_its_prizes(LottoryType group, int typeDraw, int prizeDraw, int? prize)
    {
        // The first number picks the type and the second the prize. Weights 10 to 50 add up to
        // 150: 9 is still type 1, 10 to 29 are type 2, and 149 is type 5. The 999 of prize 10 must
        // not count, or 30 would be type 2 as well. Prizes weigh 3 each, so a second draw of 2
        // gives prize 1 and 3 gives prize 10.
        Host.Current.Random.Script(typeDraw, prizeDraw);
        Assert.Equal(prize, Claw.StartLottory(group, bShowLog: true)?.Id);
    }

    [Theory]
    [InlineData(0, 60, 1, true)]
    [InlineData(0, 59, 1, false)]
    [InlineData(2, 60, -1, false)]
    public void A_game_is_free_when_one_is_left_and_its_time_has_come(int used, int minutesAgo, int left, bool isFree)
    {
        Status.SetFreeClawCount(used);
        Status.SetClawMachineTicks(player.Clock.Now.AddMinutes(-minutesAgo).Ticks);
        // What is left is one minus the games used and may fall below zero. The time has come at
        // exactly 60 minutes, not at 59.
        Assert.Equal((left, isFree), (Claw.ClawMachineLeft(), Claw.HaveFreeClawChance()));
    }

    private static string Row(int id, string group, int type, int typeWeight) =>
        $$"""{"id": {{id}}, "lottery_type": "{{group}}", "reward_type": {{type}}, "reward_type_point": {{typeWeight}}, "reward_point": 3}""";
}
