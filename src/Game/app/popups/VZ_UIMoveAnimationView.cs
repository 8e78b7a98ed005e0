using TamselFramework;

/// <summary>
/// The base of every popup: it comes and goes with a motion of its body, darkens what lies behind, counts itself among the
/// open popups and is destroyed when it has left. Its template is stored inactive, so that showing it enables it once.
/// </summary>
public class VZ_UIMoveAnimationView : VZ_BehaviourEx
{
    private const string EnterId = "1", CloseId = "2";

    private static readonly Vector3 fromLeft = new(-1000, 0, 0);
    private static readonly Vector3 fromAbove = new(0, 1500, 0);

    private TweenAnimation? EnterTween, CloseTween;

    /// <summary>Sits on the body. The first of its kind there is the way in, the second the way out.</summary>
    public TweenAnimation enterAnimation { get; set; } = null!;

    /// <summary>Darkens what lies behind; it carries an image.</summary>
    public SceneObject? Mask { get; set; }

    /// <summary>All buttons of the popup. One that is missing can be pressed while the popup leaves.</summary>
    public List<Button?>? buttons { get; set; }

    public SceneObject? gridRect { get; set; }

    public bool UseDefaultEnterTween { get; set; } = true;
    public bool UseDefaultCloseTween { get; set; } = true;
    public MoveInType moveInType { get; set; } = MoveInType.Scale;
    public MoveInType moveOutType { get; set; } = MoveInType.Scale;
    public bool IsSmallBoard { get; set; }
    public float MaskMax { get; set; } = 0.8f;

    private SceneObject Body => enterAnimation.Object;

    private static VZ_OsgarGlobals Globals => VZ_OsgarGlobals.Instance;

    /// <summary>Makes a view from a template below a parent.</summary>
    public static T? LoadView<T>(string path, SceneObject parent) where T : Component
    {
        var view = VZ_GameAssetManager.LoadGameObject(path);
        view.SetParent(parent, keepWorld: false);
        (view.Scale, view.Position) = (Vector3.One, Vector3.Zero);
        return view.Get<T>();
    }

    public virtual void Show()
    {
        MarloEventManager.Instance.Raise(new UpdatePopupLayerCount(1));
        Object.Active = true;
        Object.SetAsLast();

        var tweens = Body.Components.OfType<TweenAnimation>().ToList();
        EnterTween ??= tweens.ElementAtOrDefault(0);
        CloseTween ??= tweens.ElementAtOrDefault(1);
        Enter()?.LinkTo(Object)
            .OnStart(() => EnterTween?.OnStart?.Invoke())
            .OnComplete(() =>
            {
                (EnterTween?.OnComplete ?? PostShow)();
                Body.Position = Vector3.Zero;
            });

        if (IfShowOpenSound())
            VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.openSoundName);
        if (Mask != null)
        {
            Mask.Active = true;
            FadeMask(Globals.maskInAlpha, Globals.maskInTime);
        }
        ToggleButtonActive(true);
    }

    /// <summary>Runs when the popup has arrived, unless its enter tween brings a handler for that. It may come after <see cref="Close"/>.</summary>
    public virtual void PostShow() { }

    public virtual void Close()
    {
        MarloEventManager.Instance.Raise(new UpdatePopupLayerCount(-1));
        ToggleButtonActive(false);
        Leave()?.LinkTo(Object).OnComplete(() => (CloseTween?.OnComplete ?? PostClose)());
        if (Mask != null)
            EngineTimer.Instance.StartTimer(Globals.maskOutDelayTime, () => FadeMask(Globals.maskOutAlpha, Globals.maskOutTime)?
                .OnComplete(() => Mask.Active = false));
    }

    /// <summary>Runs when the popup has left, unless its close tween brings a handler for that, which then calls this one.</summary>
    public virtual void PostClose()
    {
        Object.Active = false;
        Object.Destroy();
    }

    public virtual void CommonPopupShow(bool bNoFade = false, Callback? onClosed = null) => Show();

    public virtual void CommonPopupClose() => Close();

    public virtual bool IfShowOpenSound() => true;

    public virtual void ToggleButtonActive(bool bActive)
    {
        if (buttons == null)
            return;
        foreach (var button in buttons)
            if (button != null)
                button.Enabled = bActive;
    }

    /// <summary>Before <see cref="Close"/>: the backdrop stays dark until the popup is gone, for what follows to take its place without a flash.</summary>
    protected void KeepDim() => Mask = null;

    private Tween? Enter()
    {
        switch (moveInType)
        {
            case MoveInType.Line:
                Body.Position = fromLeft;
                return Body.LocalMoveXTo(0, Globals.lineInTime).Ease(Globals.defaultUIEnter);
            case MoveInType.Y_Line:
                Body.Position = fromAbove;
                return Body.LocalMoveYTo(0, Globals.lineIn_YTime).Ease(Globals.defaultUI_YEnter);
            case MoveInType.Scale:
                Body.Scale = new Vector3(Globals.UIFadeScale, Globals.UIFadeScale, 0);
                return Host.Current.Tweens.Sequence()
                    .Insert(0, Body.ScaleTo(1, Globals.scaleInTime).Ease(Globals.defaultUIScaleIn))
                    .Insert(0, BodyGroup().FadeTo(1, Globals.scaleInTime).Ease(Ease.OutCubic));
            case MoveInType.Fade:
                return BodyGroup().FadeTo(1, Globals.fadeInTime).Ease(Globals.defaultUIFadeIn);
            default:
                TweenAnimation.Restart(Body, EnterId);
                return null;
        }
    }

    private Tween? Leave()
    {
        switch (moveOutType)
        {
            case MoveInType.Line:
                return Body.LocalMoveXTo(1500, Globals.lineOutTime).Ease(Globals.defaultUIClose);
            case MoveInType.Y_Line:
                return Body.LocalMoveYTo(-1500, Globals.lineOut_YTime).Ease(Globals.defaultUI_YClose);
            case MoveInType.Scale:
                return Host.Current.Tweens.Sequence()
                    .Insert(0, Body.ScaleTo(Globals.UIFadeScale, Globals.scaleOutTime).Ease(Globals.defaultUIScaleOut))
                    .Insert(Globals.UIFadeScaleDelay, BodyGroup().FadeTo(0, Globals.UIFadeScaleTime));
            case MoveInType.Fade:
                return BodyGroup().FadeTo(0, Globals.fadeOutTime).Ease(Globals.defaultUIFadeOut);
            default:
                TweenAnimation.Restart(Body, CloseId);
                return null;
        }
    }

    private CanvasGroup BodyGroup() => Body.Get<CanvasGroup>() ?? Body.Add(new CanvasGroup());

    protected Tween? FadeMask(float alpha, float seconds)
    {
        if (!Mask.IsAlive() || Mask.Get<Image>() is not { } image)
            return null;
        Host.Current.Tweens.Stop(image);
        return image.FadeTo(alpha, seconds);
    }
}
