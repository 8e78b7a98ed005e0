using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Home;

/// <summary>Short words for tests that begin on the map.</summary>
internal static class MapGame
{
    public static VZ_GameInitLoading Map => VZ_GameInitLoading.Instance!;

    /// <summary>The panels that show, by the names of their templates.</summary>
    public static List<string> OpenPanels =>
        [.. VZ_GameInitLoading.root.Children.Where(panel => panel.Active).Select(panel => panel.Name.Replace("(Clone)", ""))];

    /// <summary>A map on which nothing is due.</summary>
    public static HeadlessGame Quiet(int level = 2, HeadlessOptions? options = null, Action<HeadlessGame>? prepare = null)
    {
        var game = HeadlessGame.OnMap(level, options, prepare);
        TakeTodaysBonus();
        Status.SetStatus(StatusType.LevelGiftViewOpenFlag, 1);
        return game;
    }

    public static void TakeTodaysBonus() => Status.SetLastDailyBonusDays(Status.GetTotalLoginDays());

    extension(HeadlessGame game)
    {
        public string SceneName => game.Host.Scenes.Active.Name;

        public void PressEscape()
        {
            game.Host.Input.PressBack();
            game.Step();
            game.Host.Input.ReleaseBack();
            game.Step();
        }

        /// <summary>Closes each popup half a second after it has come, and fails when two show at once.</summary>
        /// <returns>Their names, in order.</returns>
        public List<string> WatchPopups(float seconds, Action<VZ_UIMoveAnimationView>? look = null)
        {
            List<string> seen = [];
            for (var end = Time.Now + seconds; Time.Now < end; game.Step())
            {
                if (OpenPanels is not [var name, ..])
                    continue;
                seen.Add(name);
                var view = VZ_UIManager.Instance.Find<VZ_UIMoveAnimationView>()!;
                look?.Invoke(view);
                game.Wait(() => !IsAlone(), 0.5f);
                view.Close();
                game.Until(() => !view.IsAlive() || !IsAlone());
                Assert.False(view.IsAlive(), $"At once: {string.Join(", ", OpenPanels)}");
            }
            return seen;

            static bool IsAlone() => OpenPanels.Count <= 1;
        }
    }
}
