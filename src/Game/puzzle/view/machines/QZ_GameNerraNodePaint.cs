/*
 * Shows a paint pot that stays colourless until a hit brings a colour. _currentValue holds that
 * colour and picks the skin, so it has to be set before UpdateImage runs; Reset takes it from the
 * node. DoPop hands over to the base class at once if the paint target is found, and otherwise
 * lets the pot burst in place first.
 */
using TamselFramework;

/// <summary>A pot that takes the colour of its first hit.</summary>
public sealed class QZ_GameNerraNodePaint : QZ_GameNerraNode
{
    private const int Resting = 9;

    private NodeValue _currentValue = NodeValue.None;
    private bool _bCanPop = true;

    public required Skeleton Anim;

    public static string ColorToSkin(NodeValue c) => c switch
    {
        NodeValue.None => "default",
        NodeValue.Cyan => "orange",
        _ => c.ToString().ToLowerInvariant(),
    };

    public override void Reset()
    {
        base.Reset();
        _bCanPop = true;
        _currentValue = NodeInstance?.Value ?? NodeValue.None;
        Anim.Order = Resting;
        UpdateImage(_currentValue == NodeValue.None ? "idle1" : "idle2");
    }

    public override void DoFadeIn(float duration)
    {
        base.DoFadeIn(duration);
        FadeInFigure(duration);
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        // Only a hit with a colour counts, and only on an unpainted pot; later hits change
        // nothing.
        if (popMethod.Value == NodeValue.None || _currentValue != NodeValue.None)
            return;
        _currentValue = popMethod.Value;
        UpdateImage("bom1");
        Anim.Queue("idle2", loop: true);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PaintBoxColor);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        // The flag stays down until Reset, so a repeated call plays nothing and does not call its
        // finish.
        if (!_bCanPop)
            return;
        _bCanPop = false;
        if (QZ_GameMain.GetTargetPosition(QZ_GameTargetType.Paint, out _))
        {
            base.DoPop(popMethod, finish);
            Anim.Order = TopOrder;
        }
        else
        {
            Anim.Play("bom2");
            After(Anim.Length("bom2"), () => base.DoPop(popMethod, finish));
        }
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PaintBoxPop);
    }

    private void UpdateImage(string clip)
    {
        Anim.SetSkin(ColorToSkin(_currentValue));
        Anim.Play(clip, loop: clip.StartsWith("idle", StringComparison.Ordinal));
    }
}
