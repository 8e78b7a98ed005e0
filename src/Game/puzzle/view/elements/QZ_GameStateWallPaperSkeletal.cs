using TamselFramework;
using static QZ_NerraScene;

/// <summary>
/// The wallpaper of one cell. The view on which a sweep begins also carries the roller along to its end; each of the others
/// wipes its own picture while the roller passes.
/// </summary>
public sealed class QZ_GameStateWallPaperSkeletal : QZ_GameNerraState
{
    /// <summary>Another view carries the roller.</summary>
    public const int Follows = -1;

    /// <summary>The roll has reached its end.</summary>
    private bool isDead;

    /// <summary>How long the roller has been fading.</summary>
    private float _animateTime;

    /// <summary>The way in which the paper is peeled next.</summary>
    public PuzzleDir SweepDir = PuzzleDir.Up;

    public string AnimationName = "";

    /// <summary>Drawn for a roll upwards.</summary>
    public required Skeleton _skeletonAni;

    /// <summary>The paper on the wall.</summary>
    public required Image spriteRenderer;

    /// <summary>A copy that shows above the mask of a power.</summary>
    public required SceneObject imageToShowInMask;

    /// <summary>The batten at the top of a strip, and the roll at its bottom.</summary>
    public required SceneObject Head, Foot;

    private static QZ_EliminateConfiguration Config => QZ_EliminateConfiguration.Instance;

    private SceneObject Roller => _skeletonAni.Object;

    /// <param name="life">Paper has no strength.</param>
    public override void Reset(int life)
    {
        isDead = false;
        _animateTime = 0;
        Object.Rotation = Vector3.Zero;
        Roller.Active = false;
        Roller.Position = Vector3.Zero;
        _skeletonAni.Clear();
        _skeletonAni.Alpha = 1;
        _skeletonAni.Order = null;
        spriteRenderer.Object.Rotation = Vector3.Zero;
        spriteRenderer.Object.Active = true;
        spriteRenderer.FillAmount = 1;
        imageToShowInMask.Active = false;
    }

    /// <summary>A strip ends where the next cell has no paper.</summary>
    public void ShowEnds(QZ_NerraBlockInstance cell)
    {
        Head.Active = cell.GetCoordNeighbour(PuzzleDir.Up)?.IsWallPaperStayingBlock() != true;
        Foot.Active = cell.GetCoordNeighbour(PuzzleDir.Down)?.IsWallPaperStayingBlock() != true;
    }

    public override void Pop(int param, Callback? popFinish)
    {
        Head.Active = Foot.Active = false;
        switch (param)
        {
            case Follows:
                Wipe();
                After(Config.WallPaperMoveOneBlockTime, OnDead);
                break;
            case (int)PuzzleDir.None:
                OnDead();
                break;
            default:
                Object.Rotation = new Vector3(0, 0, (PuzzleDir)param switch
                {
                    PuzzleDir.Right => -90,
                    PuzzleDir.Left => 90,
                    PuzzleDir.Down => 180,
                    _ => 0,
                });
                // The pattern of the paper does not turn with the roller.
                spriteRenderer.Object.WorldRotation = Vector3.Zero;
                Wipe();
                StartRoll();
                break;
        }
    }

    /// <summary>The sweep has peeled its last cell.</summary>
    public void Dead()
    {
        isDead = true;
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.StopWallPaper);
    }

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<AddMask>(UsePower);
        MarloEventManager.Instance.AddListener<RemoveMask>(UsePowerDone);
    }

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<AddMask>(UsePower);
        MarloEventManager.Instance.RemoveListener<RemoveMask>(UsePowerDone);
    }

    private void UsePower(AddMask e) => imageToShowInMask.Active = true;

    private void UsePowerDone(RemoveMask e) => imageToShowInMask.Active = false;

    /// <summary>What the roller has not reached yet stays in sight.</summary>
    private void Wipe()
    {
        spriteRenderer.FillWay = SweepDir switch
        {
            PuzzleDir.Right => FillWay.Left,
            PuzzleDir.Left => FillWay.Right,
            PuzzleDir.Down => FillWay.Up,
            _ => FillWay.Down,
        };
        spriteRenderer.FillTo(0, Config.WallPaperMoveOneBlockTime);
    }

    private void StartRoll()
    {
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WallPaper);
        Roller.Active = true;
        _skeletonAni.Order = QZ_GameNerraBoard.UpperOrder + 1;
        _skeletonAni.Play(AnimationName, loop: true);
        DrumoCoroutine.Instance.StartCoroutine(Roll());
    }

    /// <summary>One cell for each cell of the sweep, and at its end the roller fades away.</summary>
    private IEnumerator<DrumoWaitForSeconds?> Roll()
    {
        var started = Use;
        var since = QZ_NerraTimer.time;
        while (!isDead && Use == started)
        {
            Roller.Position = new Vector3(0, QZ_GameMain.GetBlockSize().Y * (QZ_NerraTimer.time - since) / Config.WallPaperMoveOneBlockTime, 0);
            yield return null;
        }
        while (_animateTime < Config.WallPaperFadeOutTime && Use == started)
        {
            _animateTime += QZ_NerraTimer.deltaTime;
            _skeletonAni.Alpha = Config.WallPaperFadeOutCurve.At(_animateTime / Config.WallPaperFadeOutTime);
            yield return null;
        }
        if (Use == started)
            OnDead();
    }
}
