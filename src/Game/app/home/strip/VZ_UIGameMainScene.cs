/// <summary>
/// The strip of the map's three pages. It follows drags, snaps to a page and keeps the tabs in step. Page 1 is the store although
/// it lies to the left, since the strip moves right to show it; page -1 is the cash page.
/// </summary>
public sealed class VZ_UIGameMainScene : Component, IPointerDown, IPointerUp, IDragBegin, IDrag, IDragEnd, IDragThreshold
{
    public const int CashPage = -1, HomePage = 0, StorePage = 1;

    /// <summary>The bools of the tabs' animators.</summary>
    public const string Pressed = "Pressed", Disable = "Disable";

    /// <summary>The part of a page's width over which the pull beyond an end grows harder.</summary>
    private const float RubberBand = 0.2f;

    private static readonly PerHost<VZ_UIGameMainScene?> instance = new();

    private readonly PointerTrail trail = new();
    private bool startDrag, bCanDrap = true;
    private Vector3 startPos;
    private Vector2 tempPos, endPos;
    private Tween? tweener;
    private int announcedIndex;

    /// <summary>None until the map has been shown, and none outside the home scene.</summary>
    public static VZ_UIGameMainScene? Instance => instance.Value.IsAlive() ? instance.Value : null;

    /// <summary>The pointer is measured in its units.</summary>
    public required SceneObject parent { get; init; }

    /// <summary>Tab i belongs to page i - 1: cash, home, store.</summary>
    public required List<Button> buttomButtons { get; init; }

    /// <summary>Points a second from which a short swipe turns the page.</summary>
    public float sliderSpeed { get; init; } = 50;

    public required Curve moveCurve { get; init; }

    /// <summary>How much of a drag the strip follows, from the end of the rubber band to the last page's edge.</summary>
    public required Curve limitClampCurve { get; init; }

    /// <summary>The part of <see cref="moveTime"/> that a snap takes, by its way in widths.</summary>
    public required Curve moveTimeCurve { get; init; }
    public float moveTime { get; init; } = 1;

    public required SceneObject pageHomeTrans { get; init; }
    public required SceneObject pageStoreTrans { get; init; }
    public required SceneObject pageCashTrans { get; init; }

    /// <summary>Pages to each side of the middle one.</summary>
    public int totalScene { get; init; } = 1;

    public float DragThreshold { get; init; } = Input.DragThreshold;

    /// <summary>The page in view, or the one to which the strip is snapping.</summary>
    public int switchIndex { get; private set; }

    private float Width => Object.Rect.Width;

    /// <summary>Versions before 1.2 stop dead at the ends.</summary>
    private static bool HasRubberBand => Version.TryParse(Host.Current.Device.Version, out var version) && version.Minor >= 2;

    public void OnPointerDown(PointerEvent e) { }

    public void OnPointerUp(PointerEvent e) { }

    public void OnBeginDrag(PointerEvent e)
    {
        if (!bCanDrap)
            return;
        tempPos = parent.FromScreen(e.Position);
        trail.Begin(parent.FromScreen(e.Position - e.Delta));
        startPos = Object.Position;
        startDrag = true;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!bCanDrap || !startDrag)
            return;
        endPos = parent.FromScreen(e.Position);
        trail.Add(endPos);
        var (x, delta, edge) = (Object.Position.X, endPos.X - tempPos.X, Width * totalScene);
        if (MathF.Abs(x + delta) > edge)
        {
            if (!HasRubberBand)
            {
                Object.Position = new Vector3(x > 0 ? edge : -edge, 0, 0);
                return;
            }
            var limit = RubberBand * Width;
            delta *= GetClampFixPoint(limit - MathF.Abs(edge - MathF.Abs(x)), limit);
        }
        Object.Position += new Vector3(delta, 0, 0);
        tempPos = endPos;
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (!bCanDrap || !startDrag)
            return;
        endPos = parent.FromScreen(e.Position);
        GetDragEndLocalPos(Object.Position, startPos, trail.LastOffset(endPos));
        OnClickWithButton();
        startDrag = false;
    }

    /// <summary>Shows a page.</summary>
    public void OnClick(int index)
    {
        if (index != announcedIndex)
            VZ_GameSoundManager.Instance?.PlaySFX("Button_Slide");
        announcedIndex = switchIndex = index;
        LocalMoveObject(Object.Position, new Vector3(Width * index, 0, 0), moveTime);
        SwitchOtherButton();
    }

    /// <summary>Raises the tab of the page and lowers the others.</summary>
    public void SwitchOtherButton()
    {
        for (var i = 0; i < buttomButtons.Count; i++)
        {
            var (animator, isChosen) = (buttomButtons[i].Get<Animator>()!, i == switchIndex + 1);
            if (!isChosen && !animator.GetBool(Pressed))
                continue;
            animator.SetBool(Pressed, isChosen);
            animator.SetBool(Disable, !isChosen);
        }
    }

    /// <summary>Does what a click on the page's tab does. Without tabs, as in review mode, the strip snaps all the same.</summary>
    public void OnClickWithButton()
    {
        SwitchOtherButton();
        if (buttomButtons[switchIndex + 1] is { CanUse: true } tab)
            tab.Press();
        else
            OnClick(switchIndex);
    }

    /// <summary>The snap. It replaces a running one, ends a drag, and no new drag begins until it is over.</summary>
    public void LocalMoveObject(Vector3 startPos, Vector3 endPos, float time)
    {
        bCanDrap = startDrag = false;
        var widths = MathF.Abs(endPos.X - startPos.X) / Width;
        tweener?.Stop();
        tweener = Object.LocalMoveXTo(endPos.X, widths <= 1 ? moveTimeCurve.At(widths) * time : time).Ease(moveCurve).OnComplete(() =>
        {
            Object.Position = endPos;
            (bCanDrap, tweener) = (true, null);
        });
    }

    /// <summary>Picks the page after a drag: by the way when it is more than half a width, else by the speed at its end.</summary>
    /// <param name="lastOffset">The pointer's way in one frame.</param>
    public void GetDragEndLocalPos(Vector3 endPos, Vector3 startPos, Vector2 lastOffset)
    {
        var moved = MathF.Abs(endPos.X - startPos.X);
        var isFlick = moved > 0 && MathF.Abs(lastOffset.X) / Time.Delta > sliderSpeed;
        var step = moved > Width / 2 ? (int)(moved / Width) + 1 : isFlick ? 1 : 0;
        switchIndex = Math.Clamp(switchIndex + (endPos.X > startPos.X ? step : -step), -totalScene, totalScene);
    }

    public float GetClampFixPoint(float targetOffset, float limitOffset) => limitClampCurve.At(MathF.Max(targetOffset, 0) / limitOffset);

    public void AutoAdjust()
    {
        pageStoreTrans.Position = pageStoreTrans.Position with { X = -Width };
        pageCashTrans.Position = pageCashTrans.Position with { X = Width };
    }

    public void Reset() => (startPos, tempPos, endPos) = (default, default, default);

    void IPointerDown.HandlePointerDown(PointerEvent e) => OnPointerDown(e);
    void IPointerUp.HandlePointerUp(PointerEvent e) => OnPointerUp(e);
    void IDragBegin.HandleDragBegin(PointerEvent e) => OnBeginDrag(e);
    void IDrag.HandleDrag(PointerEvent e) => OnDrag(e);
    void IDragEnd.HandleDragEnd(PointerEvent e) => OnEndDrag(e);

    protected override void HandleCreated() => instance.Value = this;

    protected override void HandleStarted()
    {
        SwitchOtherButton();
        AutoAdjust();
    }
}
