/// <summary>Dims the screen and takes the pointer, but for one object that it lifts above itself.</summary>
public sealed class VZ_UITutorialVisibleMask : TutorialPanel<TutorialVisibleMaskHide>
{
    public const string Panel = "XQ_TutorialVisibleMask";

    private SceneObject? _target, _targetParent, shiningOn;
    private SortingLayer? _targetUILayer;
    private int? _targetLayerCount;
    private int targetIndex;
    private Tween? pulse;

    /// <summary>Takes the lifted object.</summary>
    public required SceneObject _parent { get; init; }
    public required SceneObject Light { get; init; }

    /// <summary>What the player is meant to press; none while nothing shines.</summary>
    public SceneObject? ShiningOn => shiningOn;

    public static SceneObject Template()
    {
        var dim = Kit.Backdrop();
        dim.Image.Alpha = 0.6f;
        SceneObject light = Showcase.Shine(0.55f, "#FFD34D", strength: 4), lifted = new("Lifted");
        light.Active = false;
        return new SceneObject
        {
            Stretch = 0,
            Components = { new Canvas(), new VZ_UITutorialVisibleMask { _parent = lifted, Light = light } },
            Children = { dim.Plays(new Clip("in", 0.25f).Fade("", (0, 0), (0.25f, 1))), light, lifted },
        };
    }

    public void HightLightObj(SceneObject? target, Action? onComplete)
    {
        Object.Active = true;
        _target = target;
        if (target == null)
            return;
        (_targetParent, targetIndex) = (target.Parent, target.SiblingIndex);
        target.SetParent(_parent);
        if (target.Get<Canvas>() is { } canvas)
        {
            var own = Get<Canvas>()!;
            (_targetUILayer, _targetLayerCount) = (canvas.Layer, canvas.Order);
            (canvas.Layer, canvas.Order) = (own.Layer, (own.Order ?? 0) + 1);
        }
        target.Position = target.Position with { Z = 0 };
        onComplete?.Invoke();
    }

    /// <summary>Lights the lifted object or a part of it, and lets it pulse. Its scale must be 1.</summary>
    public void ShineOn(SceneObject part)
    {
        shiningOn = part;
        Light.WorldPosition = part.WorldPosition with { Z = 0 };
        Light.Active = true;
        pulse = part.ScaleTo(1.08f, 0.45f).Ease(Ease.InOutQuad).Loops(-1, backAndForth: true);
    }

    /// <summary>Puts the lifted object back and removes the mask. An object whose place is gone goes with the mask.</summary>
    public void HideLightObj()
    {
        pulse?.Stop();
        if (shiningOn.IsAlive())
            shiningOn.Scale = Vector3.One;
        if (_target.IsAlive() && _targetParent.IsAlive())
        {
            _target.SetParent(_targetParent);
            _target.SiblingIndex = targetIndex;
            _target.Position = _target.Position with { Z = 0 };
            if (_target.Get<Canvas>() is { } canvas)
                (canvas.Layer, canvas.Order) = (_targetUILayer, _targetLayerCount);
        }
        (_target, shiningOn, _targetUILayer, _targetLayerCount) = (null, null, null, null);
        Remove();
    }

    protected override void Hide() => HideLightObj();

    protected override void HandleCreated()
    {
        base.HandleCreated();
        Get<Canvas>()!.Layer = SortingLayer.PopUpMenu;
    }
}
