/*
 * Plays ten scripted days to test that a player's state outlives the process. Called with folders,
 * Run makes a temporary save folder and PlayAll starts this same command once for each played day,
 * with source, saves and day number as its three arguments. That child goes to Play, which prints
 * the state first and last. PlayAll compares the first line of a day with the last line of the day
 * played before, so standard output is the protocol between the two.
 */
using Engine;
using static Headless.GameSession;

namespace Content;

/// <summary>Plays a new player through ten days. Each day is a process of its own, which must find what the last one left.</summary>
public sealed class DaysCommand : ICommand
{
    private const int Days = 10;
    private const int DayOff = 7;
    private const int DayOfUnlimitedLives = 3;
    private const int DayIntoTheNight = 4;
    private const int WinsADay = 4;

    private static readonly DateTime firstDay = new(2026, 3, 1, 8, 0, 0);

    public string Name => "days";

    public string Help => "[SOURCE]  plays a new player through ten days: logins, lives, prizes, cash";

    public int Run(string[] arguments)
    {
        // Exactly three arguments mark the child process that PlayAll starts; any other count is
        // read as the folders of a full run.
        if (arguments is [var source, var saves, var number])
        {
            Play(source, saves, int.Parse(number));
            return 0;
        }

        var folder = Directory.CreateTempSubdirectory("days");
        try
        {
            return PlayAll(ContentFolders.From(arguments).Source, folder.FullName);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private static int PlayAll(string source, string saves)
    {
        var left = "";
        for (var day = 1; day <= Days; day++)
        {
            // The day off leaves the variable left alone, so day 8 must find what day 6 left.
            if (day == DayOff)
            {
                Console.WriteLine($"day {day}: doesn't play");
                continue;
            }

            using var game = ToolProcess.Start("days", source, saves, $"{day}");
            // Reads to the end before waiting for the exit: a child that fills the pipe would
            // otherwise block while its parent waits for it.
            var lines = game.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
            game.WaitForExit();
            if (game.ExitCode != 0)
                return game.ExitCode;

            // The first line only repeats the state the day before ended with, so it is compared
            // and not printed.
            foreach (var line in lines[1..])
                Console.WriteLine(line);
            if (day > 1 && lines[0] != left)
            {
                Console.Error.WriteLine($"The game was left with:\n{left}\nand found:\n{lines[0]}");
                return 1;
            }
            left = lines[^1];
        }
        return 0;
    }

    /// <summary>Its first and its last line describe the player.</summary>
    private static void Play(string source, string saves, int day)
    {
        var clock = new SetClock(firstDay.AddDays(day - 1));
        using var session = new GameSession(saves, clock, TableContent.GameData(source));
        PrintState();
        Console.WriteLine($"day {day}: start {Status.GetSessionCount()}, login {Status.GetAccumulateLogin()}, "
            + $"{Status.GetConsecutiveLogin()} in a row, day {Status.GetTotalLoginDays()} since the first");
        // Ten seconds run the day check twice: at once, as the session has none planned yet, and
        // after five seconds.
        session.Pass(TimeSpan.FromSeconds(10));

        if (day == DayOfUnlimitedLives)
        {
            Status.AddUnlimited();
            Lose(3);
            Console.WriteLine($"  loses 3 levels with unlimited lives: {Lives} lives");
            session.Pass(TimeSpan.FromMinutes(61));
        }

        for (var i = 0; i < WinsADay; i++)
            Win();
        // Lives is read once, before the loop in Lose starts, so the falling count doesn't shorten
        // the loop.
        Lose(Lives);
        Console.WriteLine($"  loses until no life is left: {Lives} lives");
        session.Pass(TimeSpan.FromMinutes(31));
        Console.Write($"  half an hour later: {Lives}, ");
        session.Pass(TimeSpan.FromHours(3));
        Console.WriteLine($"three hours more: {Lives}");
        Spin();

        if (day == DayIntoTheNight)
        {
            // Waits until one minute past the next midnight: from 11:31:10 that is 12 hours, 29
            // minutes and 50 seconds.
            session.Pass(clock.Now.Date.AddDays(1).AddMinutes(1) - clock.Now);
            Console.WriteLine($"  stays up past midnight: {Status.GetTotalSessionToday()} starts today, login {Status.GetAccumulateLogin()}");
        }
        PrintState();
    }

    private static int Lives => Items.GetCount(VZ_UserItem.staminaId);

    private static void Win()
    {
        StartLevel();
        var level = Status.GetClearedLevel() + 1;
        Status.TryToSetClearedLevel(level);
        // Gives one to three stars in turn: levels 1, 2 and 3 get 2, 3 and 1.
        VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNum(level, 1 + level % 3);
        Items.AddPerCostStamina();
        VZ_GameLevelPrizeManager.Instance.AddReward(level, out var item, out var count);
        Console.WriteLine($"  wins level {level}: {(item == VZ_UserItem.dollarId ? Cash(count) : $"{count} coins")}");
    }

    private static void Lose(int levels)
    {
        for (var i = 0; i < levels; i++)
            StartLevel();
    }

    private static void StartLevel()
    {
        if (!Status.HaveUnlimitedStamina())
            Items.TryRemoveItem(
                VZ_UserItem.staminaId, VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaCostPerLevel).Value, "GameStartCost");
    }

    /// <summary>Wins cash at the turntable until the cap of the day refuses it.</summary>
    private static void Spin()
    {
        var spins = 0;
        // Only a refusal by AddItem ends this loop.
        while (Items.AddItem(VZ_UserItem.dollarId, 500, DollarSource.SpinGame))
            spins++;
        Console.WriteLine($"  {spins} spins pay cash up to {Cash(Status.GetPlayerMaxDollar())}; "
            + $"today's cap is {Cash(VZ_UserDollarManager.Instance.GetLimitDollar())}, and a spin may reach into tomorrow's");
    }

    private static void PrintState()
    {
        // Sorted and without zeros, so that equal holdings give equal text; PlayAll compares these
        // lines as strings, and the state must stay on one line.
        var items = Items.GetCurrentUserItems().Where(static item => item.Value != 0).OrderBy(static item => item.Key);
        Console.WriteLine(
            $"  has cleared level {Status.GetClearedLevel()} with {VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarTotal()} stars, "
            + $"holds {string.Join(", ", items.Select(static item => $"{item.Value} of {item.Key}"))}, "
            + $"earned {Cash(Status.GetPlayerMaxDollar())}, lives since {new DateTime(Status.GetStaminaTicks()):MM-dd HH:mm:ss}");
    }

    private static string Cash(int thousandths) => VZ_UserDollarManager.Instance.TransferDollarForUIWithSign(thousandths);
}
