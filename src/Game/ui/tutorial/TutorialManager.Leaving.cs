/// <summary>A lesson never outlives its level or its scene.</summary>
public sealed partial class TutorialManager
{
    private SceneObject? sceneWatch;

    private void OnLevelStart(GameStartEvent e) => hasEnteredLevel = false;

    // The taps of a lesson can win its level.
    private void OnLevelEnd(GameEndEvent e) => Leave(isFinished: e.IsWin);

    private void OnLevelLeft(OrmunOverlayShowEvent e) => Leave(isFinished: false);

    private void WatchScene()
    {
        if (!sceneWatch.IsAlive())
            sceneWatch = Host.Current.Scenes.Add(new SceneObject("TutorialSceneWatch") { Components = { new SceneWatch(this) } });
    }

    /// <summary>Ends the running lesson where it stands, and takes away all that it shows.</summary>
    /// <param name="isFinished">It is recorded; otherwise it waits for its conditions again.</param>
    /// <param name="boardStays">False when the outline has already gone with its board.</param>
    private void Leave(bool isFinished, bool boardStays = true)
    {
        if (_runningMainTutorial is not { } item)
            return;
        _runningMainTutorial = null;
        TutorialAction.DropTimer(item.Data.ID);
        TutorialAction.HidePanels();
        TutorialAction.ClearLimitedBlocks();
        if (boardStays)
            TutorialAction.HideNodeHighLight();

        item.Reset();
        if (isFinished)
            Finish(item);
        else
        {
            _pendingMainTutorials.Add(item);
            _pendingMainTutorials.Sort((a, b) => _allTutorials.IndexOf(a) - _allTutorials.IndexOf(b));
        }
    }

    private sealed class SceneWatch(TutorialManager manager) : Component
    {
        protected override void HandleDestroyed() => manager.Leave(isFinished: false, boardStays: false);
    }
}
