/*
 * Shows the bag around a tile and tears it open. Init hangs it on the tile's view and pauses that
 * tile's idle effect, and Follow copies the tile's opacity in each frame. The last Pop lets the
 * idle effect run again and then ends the bag, so Init must come before it for the tile to be
 * released.
 */
using TamselFramework;

/// <summary>A bag around a tile, which is drawn smaller in it. It tears in two steps.</summary>
public sealed class QZ_GameStateFoodBag : QZ_GameNerraState
{
    private const float UnwrapDelay = 0.25f, StayTime = 0.5f;

    /// <summary>The last tear, and the one before it.</summary>
    private static readonly string[] POP_NAME = ["FX_FoodBag01", "FX_FoodBag02"];

    private Image? _ownerImage;
    private QZ_GameNerraNode? _ownerNode;

    public required Skeleton Anim;

    /// <summary>In the same order.</summary>
    public required WwiseAudioManager.EventType[] PopSounds;

    public override void Reset(int life)
    {
        Object.Scale = Vector3.One;
        SetShowImage(life, "idle");
    }

    /// <param name="launcher">Bags are never thrown.</param>
    public void Init(QZ_NerraNodeInstance? node, SceneObject? launcher)
    {
        // Cleared first, so a reused bag doesn't release its former tile when there is no node.
        _ownerImage = null;
        _ownerNode = null;
        if (node?.SceneNode is not { } view)
        {
            GameDebug.LogError("Attach to a null node ");
            Pop(0, null);
            return;
        }
        Object.SetParent(view.Object, keepWorld: false);
        Object.WorldPosition = view.Object.WorldPosition;
        _ownerNode = view;
        _ownerImage = view.ImageForAni;
        view.PauseNodeIdleEffect(true);
        Follow();
    }

    public override void Pop(int param, Callback? popFinish)
    {
        // The clip is named by the strength before the hit: with 1 left it is "bom2", with 0 left
        // "bom1".
        SetShowImage(param + 1, "bom");
        var tear = Math.Clamp(param, 0, 1);
        QZ_GameNerraEffect.PlayEffect(POP_NAME[tear], Object.WorldPosition, 1, 1);
        WwiseAudioManager.Instance.PostEvent(PopSounds[tear]);
        popFinish?.Invoke();
        if (param <= 0)
            After(UnwrapDelay, () =>
            {
                // The tile wakes after 0.25 seconds. OnDead then waits another 0.5, so the bag is
                // gone after 0.75.
                _ownerNode?.PlayNodeIdleEffect(true);
                OnDead();
                Host.Current.Tweens.Stop(Object);
            });
    }

    public override void OnDead() => After(StayTime, base.OnDead);

    protected override void HandleFrame() => Follow();

    /// <summary>
    /// Without a tile only the board's opacity counts.
    /// </summary>
    private void Follow() => Anim.Alpha = BoardAlpha * (_ownerImage?.Alpha ?? 1);

    private void SetShowImage(int life, string prefix) => Anim.Play(prefix + Math.Clamp(life, 1, 2));
}
