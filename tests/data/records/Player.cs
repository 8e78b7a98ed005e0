/*
 * Runs a GameSession on a temporary save folder for the record tests and can end and restart it
 * within one test. Folder and clock outlive each session, so after Restart the time goes on and
 * the player's state has to come from the files. Log and Dollars are looked up on each use,
 * because Restart replaces the session behind them.
 */
namespace Tests.Data.Records;

/// <summary>A player with a save folder and a clock of their own, and a few small tables. Starts on 5 March 2026 at 08:00.</summary>
public sealed class Player : IDisposable
{
    public const string Tables = """
        {
          "value": [
            {"id": 0}, {"id": 3, "value": 30}, {"id": 10, "value": 1}, {"id": 11, "value": 5}, {"id": 34, "value": 1},
            {"id": 35, "value": 60}, {"id": 141, "value": 200}
          ],
          "KeyValue": [{"id": 0, "gkey": "ADNRate", "gvalue": "15000"}, {"id": 1, "gkey": "DollarLimit", "gvalue": "25"}],
          "Array": [{"id": 15, "value": [4, 5, 6]}],
          "Item": [{"id": 0}, {"id": 1}, {"id": 4}, {"id": 6}, {"id": 501}],
          "DollarMax": [{"id": 0, "dollar_day_max": 2000}, {"id": 1, "dollar_day_max": 3000}],
          "Standard": [{"id": 0, "dollar_min": -1, "dollar_max": 2147483647, "standard": 1.5}],
          "LotteryFrag": [{"id": 2001, "limit": 3}, {"id": 2002, "limit": -1}],
          "Tutorial": [{"id": 0, "chapter": 2}],
          "Achievement": [{"id": 0, "type": 1}, {"id": 1, "type": 2}]
        }
        """;

    private readonly string folder = Directory.CreateTempSubdirectory("player").FullName;

    private GameSession session;

    public Player(string tables = Tables)
    {
        TablesText = tables;
        session = new GameSession(folder, Clock, tables);
    }

    /// <summary>
    /// Set by its initializer, which runs before the constructor body that hands it to the first
    /// session.
    /// </summary>
    public SetClock Clock { get; } = new(new DateTime(2026, 3, 5, 8, 0, 0));

    /// <summary>
    /// Changing it has no effect on the running session; the next Restart hands it over.
    /// </summary>
    public string TablesText { get; set; }

    public static VZ_UserDollarManager Dollars => VZ_UserDollarManager.Instance;

    public Log Log => session.Log;

    public string PathOf(string file) => Path.Combine(folder, file);

    public byte[] OnDisk(string file)
    {
        // A save may still be on its way to the disk, and without the wait a test could compare an
        // older file.
        session.Host.Storage.WaitForDisk();
        return File.ReadAllBytes(PathOf(file));
    }

    /// <summary>Ends the game, lets something happen to its files, and starts it again.</summary>
    public void Restart(Action? meanwhile = null)
    {
        session.Dispose();
        // No session is open here, so the files can be changed without the game writing over them.
        meanwhile?.Invoke();
        session = new GameSession(folder, Clock, TablesText);
    }

    public void Pass(TimeSpan span) => session.Pass(span);

    public void Dispose()
    {
        // The session must end first, as it still uses the folder that is deleted next.
        session.Dispose();
        Directory.Delete(folder, true);
    }
}
