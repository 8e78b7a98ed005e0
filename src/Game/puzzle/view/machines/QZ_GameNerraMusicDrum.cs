/*
 * Shows a drum's hit points as lamps and sends a note to the target for each hit. OnHPDown handles
 * hits that leave points, and DoPop the last one, so the two share CollectTarget without sending a
 * note twice. The animator must know the triggers "Shake" and "disappear".
 */
using TamselFramework;

/// <summary>A drum with a lamp for each beat that it still takes. Every beat sends a note to the target.</summary>
public sealed class QZ_GameNerraMusicDrum : QZ_GameNerraHPNode
{
    private const float LastBeat = 0.5f;

    public IReadOnlyList<SceneObject> StarDots = [];
    public required Animator Anim;

    public override void SetHPScene()
    {
        // With 2 points left, lamps 0 and 1 are on and lamp 2 is off.
        for (var i = 0; i < StarDots.Count; i++)
            StarDots[i].Active = i < HP;
    }

    public override void OnHPDown()
    {
        base.OnHPDown();
        if (HP <= 0)
            return;
        Anim.SetTrigger("Shake");
        CollectTarget();
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        CollectTarget();
        Anim.SetTrigger("disappear");
        // The wait is as long as the "disappear" clip, so the drum has shrunk away before the base
        // pop runs and gets finish.
        After(LastBeat, () =>
        {
            QZ_GameNerraEffect.PlayEffect("FX_SuperGunSmoke", Object.WorldPosition, 1, 1);
            base.DoPop(popMethod, finish);
        });
    }

    private void CollectTarget()
    {
        const QZ_GameTargetType drum = QZ_GameTargetType.MusicDrum;
        // Without a target icon no note is made, and the beat still counts.
        if (!QZ_GameMain.GetTargetPosition(drum, out var icon))
            return;
        var note = Host.Current.Templates.Instantiate("Puzzle/TargetMusic", Object);
        QZ_NerraGameMain.QZ_NerraScene.PreObjectTargetPop(drum, note);
        QZ_GameNerraEffect.PlayNodeDropOutAnimation(icon, note, () =>
        {
            QZ_NerraGameMain.QZ_NerraScene.OnObjectTargetPop(drum, note);
            note.Destroy();
        });
    }
}
