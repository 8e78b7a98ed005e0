using System.Collections;
using Quarvel.LevelData;
using Quarvel.UI;
using TamselFramework;

/// <summary>Holds the views of all boards of a level, and slides to the one that is played.</summary>
public sealed class QZ_GameNerraScene : VZ_BehaviourEx
{
    private const int SmallBoard = 10;
    private const float SmallBoardScale = 1.1f;
    private const float SlideTime = 1.5f;

    private bool _isLongLevel;
    private bool _isMoving;
    private bool _isNavigating;

    /// <summary>Its alpha is the board's fade-in. Views that no canvas group fades follow it by themselves.</summary>
    public required CanvasGroup PanCanvsGroup;

    public required SceneObject BoardGroupRoot;

    public QZ_NerraSceneInstance SceneInstance { get; private set; } = null!;

    public QZ_GameNodeAniSeqManager AniSeqManager { get; } = new();

    public QZ_NerraBoard CurrentBoard => SceneInstance.CurrentBoard;

    /// <summary>The first board has several areas.</summary>
    public bool IsLongLevel => _isLongLevel;

    public bool IsMoving() => _isMoving;

    public bool IsNavigating() => _isNavigating;

    protected override void HandleDestroyed() => QZ_WindAlongDropPathEffect.ClearWindConfig();

    /// <summary>Small boards are shown larger, and the effects with them.</summary>
    public void Bind(QZ_NerraSceneInstance sceneInstance)
    {
        SceneInstance = sceneInstance;
        var first = QZ_NerraGameMain.Instance.Level.Data!.Boards[0];
        _isLongLevel = first.SubLevelDatas.Length > 1;

        var effects = QZ_GameMain.Instance!.TopLayer.Child(1);
        if (Math.Max(first.Width, first.Height) <= SmallBoard)
        {
            Object.Scale = new Vector3(SmallBoardScale, SmallBoardScale, 1);
            effects.Scale = new Vector3(SmallBoardScale);
        }
        else
            effects.Scale = Vector3.One;
    }

    /// <summary>Puts the boards in their places and shows the last area, from which the tour leads to the first.</summary>
    public void InitScene(QZ_NerraBoard[] boards)
    {
        foreach (var board in boards)
            board.BoardView.SetPosition(board.Offset);
        BoardGroupRoot.Position = -new Vector3(boards[^1].GetLastPosition(), 0);
        ShadeAllBut(boards[0], boards, 0);
    }

    public void StartMoveTo(QZ_NerraBoard board)
    {
        StartMoveTo(board.GetCurPosition());
        ShadeAllBut(board, SceneInstance.Boards, SlideTime);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.SceneSwitch);
    }

    public void StartMoveTo(Vector2 position)
    {
        _isMoving = true;
        BoardGroupRoot.LocalMoveTo(-new Vector3(position, 0), SlideTime).Ease(Ease.InOutSine)
            .OnStart(static () => MarloEventManager.Instance.Raise(new BoardMovingEvent()))
            .OnEnd(() => _isMoving = false);
    }

    /// <summary>Shows every area of every board, the first one last.</summary>
    public IEnumerator NavigateBoards()
    {
        _isNavigating = true;
        yield return Wait.Seconds(QZ_PlaneTargetConfiguration.Instance.sMultiBoardStartShowTime);
        var boards = SceneInstance.Boards;
        for (var i = boards.Length - 1; i >= 0; i--)
        {
            var positions = boards[i].GetPositions();
            for (var area = positions.Count - 1; area >= 0; area--)
            {
                if (i < boards.Length - 1)
                    WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.SceneSwitch);
                StartMoveTo(positions[area]);
                while (_isMoving)
                    yield return null;
            }
        }
        yield return Wait.Seconds(0.1f);
        _isNavigating = false;
    }

    public SceneObject? GetGridLayer(string name) => CurrentBoard.BoardView.GetGridLayer(name);

    public QZ_GameNerraBlock? GetGameBlock(int x, int y) => CurrentBoard.GetGameBlock(x, y);

    /// <summary>Tells the display what the level asks for. A target that is never shown leaves the list.</summary>
    public void InitLevelInspector(QZ_GameData data, List<LevelTarget> targets)
    {
        if (targets.Find(target => target.Type == QZ_GameTargetType.DropOut) is { } hidden)
            targets.Remove(hidden);
        var title = QZ_GameLevelManager.GetSpecialLevelTitle();
        if (title == "" && data.LevelId == -1)
            title = data.AssetName == "" ? data.name : data.AssetName;
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnInitLevelInspectorEvent(title, data.LevelId, data.LeftStep, targets));
    }

    public void NotifyTargetCountChange(int index, int count, bool changed) =>
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnTargetNumberChangedEvent(index, count, changed));

    /// <summary>Left over moves turn into coins.</summary>
    public void UpdateBonusCoin(int coins, float delay) =>
        MarloFramework.EngineTimer.StartTimer(delay, () => MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnLastBonusCoinUpdateEvent(coins)));

    public void LeaveScene()
    {
        QZ_GameMain.Instance!.TopLayer.Active = false;
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnGameEndEvent());
    }

    /// <summary>Only the current area of one board stays bright.</summary>
    private static void ShadeAllBut(QZ_NerraBoard played, QZ_NerraBoard[] boards, float seconds)
    {
        foreach (var board in boards)
            foreach (var cell in board.Blocks)
                cell.SceneBlock.SetShaded(cell.IsSceneBlock() && !(board == played && cell.IsCurrentBlock()), seconds);
    }
}
