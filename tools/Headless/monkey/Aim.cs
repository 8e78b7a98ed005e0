using Gallery;
using StandIns;

namespace Headless;

/// <summary>Where somebody taps who wants to get on.</summary>
internal static class Aim
{
    /// <summary>The place that a lesson points at, unless a popup or the sheet of a stand-in covers it.</summary>
    public static Vector2? AtLesson(Host host) =>
        (host.Scenes.Find<VZ_TutorialFinger>()?.Tip ?? host.Scenes.Find<VZ_UITutorialVisibleMask>()?.ShiningOn)?.OnScreen() is { } point
            && host.Input.FrontMost(point) is var front && front?.GetInParents<StandInSheet>() == null
            && front?.GetInParents<VZ_UIMoveAnimationView>() is null or VZ_UIStartLevelView ? point : null;

    /// <summary>The best cell of a board that waits for a tap, unless something covers it.</summary>
    public static Vector2? AtBoard(Host host) =>
        PlayedLevel.CanTap && IsBoardAt(host, host.Screen.Size / 2) && SensiblePlayer.Choose(PlayedLevel.Board)?.SceneBlock.Object.OnScreen() is { } point
            && IsBoardAt(host, point) ? point : null;

    public static bool IsBoardAt(Host host, Vector2 point) => Target.Taker(host.Input.FrontMost(point))?.Get<QZ_NerraSwitchNodeManager>() != null;
}
