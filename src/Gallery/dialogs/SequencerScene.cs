/*
 * Plays an endless show on the stage to try out the flow tasks. Show builds the fox and a caption
 * once, then runs Act again and again; Act queues five steps and waits until they have finished,
 * so rounds never overlap.
 */
using System.Collections;

namespace Gallery;

public sealed class SequencerScene() : GalleryScene("sequencer", "one flow with every kind of task")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(stage => XQ_Kismet.CreateFlow("show", Show(stage.Object)));

    private static IEnumerator Show(SceneObject stage)
    {
        var animator = new Animator
        {
            States = { new Clip("stand", 0), new Clip("jump", 0.8f).Y("Fox", (0, 0), (0.4f, 260), (0.8f, 0)).Turn("Fox", (0, 0), (0.8f, -360)) },
        };
        var sparkles = Celebration.Sparkles(40, 160);
        sparkles.Get<Particles>()!.PlaysOnShow = false;
        var fox = Kit.Group("Actor", FoxPuppet.Whole(0.9f, FoxMood.Happy, 60, 60), sparkles).With(animator).At(-800, -300);
        var caption = Kit.Label("", TextSize.Title, 1000);
        stage.Holding(fox, caption.On(540, 1650));
        while (true)
            yield return Act(fox, caption.Text);
    }

    private static IEnumerator Act(SceneObject fox, Text caption)
    {
        var animator = fox.Get<Animator>()!;
        // At puts the fox back as the step is queued: a round ends at x 800, the next starts at
        // -800.
        Step("a tween", new KismetTweenTask(fox.At(-800, -300).LocalMoveXTo(0, 0.8f).Ease(Ease.OutBack)));
        Step("a wait", new KismetTimeWaitTween(0.6f));
        // "Bow" drives no transition here; it is the signal for the next step.
        Step("side by side: a state and particles", new KismetGroupTween(new KismetAnimTween(animator, "jump"), new KismetParticleTween(fox)))
            .OnCompleted(() => animator.SetBool("Bow", true));
        Step("a signal, and tweens in order", new KismetAnimParamTrigger(animator, "Bow",
            new KismetOrderedGroupTween(new KismetTweenTask(fox.ScaleTo(1.3f, 0.5f)), new KismetTweenTask(fox.ScaleTo(1, 0.5f)))));
        Step("a condition", new KismetTrigger(() => fox.Scale.X <= 1, new KismetTweenTask(fox.LocalMoveXTo(800, 0.8f).Ease(Ease.InBack))));
        yield return XQ_Kismet.WaitUntilFinish();

        // All steps are queued at once, so the caption changes only when a step starts; otherwise
        // the last name would show throughout.
        KismetTask Step(string name, KismetTask task) => XQ_Kismet.AppendStep(task.OnKickStart(() => caption.Value = name));
    }
}
