using System.Collections;
using System.Globalization;

/// <summary>The queue of tasks and the flows of the running scene.</summary>
public sealed class XQ_Kismet : Component
{
    private static readonly PerHost<XQ_Kismet?> instance = new();
    private static readonly PerHost<int> allTweenNum = new(), activeTween = new();

    private readonly List<KismetFlow> mActiveFlows = [];
    private KismetGroupTween? mTweenGroups;

    /// <summary>Tasks that were created and are not finished.</summary>
    public static int AllTweenNum { get => allTweenNum.Value; set => allTweenNum.Value = value; }

    /// <summary>Tasks that were started and are not finished.</summary>
    public static int ActiveTween { get => activeTween.Value; set => activeTween.Value = value; }

    /// <summary>Each scene gets one of its own when it first asks.</summary>
    public static XQ_Kismet Self
    {
        get
        {
            if (!instance.Value.IsAlive())
                Host.Current.Scenes.Add(new SceneObject("[Kismet]") { Components = { (instance.Value = new XQ_Kismet()) } });
            return instance.Value;
        }
    }

    public static bool Idle => Self.mTweenGroups == null && !Host.Current.Tweens.AnyWillEnd;

    public static KismetFlow CreateFlow(string name, IEnumerator routine) => Self.AppendFlow(name, routine);

    public static KismetFlow? DeleteFlow(string name) => Self.RemoveFlow(name);

    public static KismetTask AppendStep(KismetTask task) => Self.AppendTween(task);

    public static KismetTask AppendStep(Tween tween, KismetTaskEvent? callback) => AppendStep(new KismetTweenTask(tween).OnCompleted(callback));

    /// <summary>Appends an empty group, for the caller to fill.</summary>
    public static KismetGroupTween AppendStep(string name, bool ordered)
    {
        var group = ordered ? new KismetOrderedGroupTween(name) : new KismetGroupTween(name);
        AppendStep(group);
        return group;
    }

    public static Routine StartUnityCoroutine(IEnumerator routine) => Self.StartRoutine(routine);

    /// <summary>Ends all flows.</summary>
    public static void Quit() => Self.StopAllRoutines();

    /// <summary>For a flow to yield: works through the queue, and then waits for all tweens that have an end.</summary>
    public static IEnumerator WaitUntilFinish()
    {
        var self = Self;
        while (self.mTweenGroups is { } root && !root.Update())
            yield return null;
        self.mTweenGroups = null;
        while (Host.Current.Tweens.AnyWillEnd)
            yield return null;
    }

    public static void LogTween(KismetTask task, string format, params object?[] arguments)
    {
        if (task.Name != "")
            Host.Current.Log.Info($"[KISMET:`{task.Name}`]{string.Format(CultureInfo.InvariantCulture, format, arguments)}");
    }

    public KismetTask AppendTween(KismetTask task)
    {
        if (mTweenGroups != null)
            mTweenGroups.Append(task);
        else
        {
            mTweenGroups = new KismetOrderedGroupTween(task);
            mTweenGroups.Start();
        }
        return task;
    }

    public KismetFlow AppendFlow(string name, IEnumerator routine)
    {
        var flow = new KismetFlow(name, routine);
        mActiveFlows.Add(flow);
        return flow;
    }

    /// <summary>Stops the first flow of that name; none when there is none.</summary>
    public KismetFlow? RemoveFlow(string name)
    {
        if (mActiveFlows.Find(known => known.KismetFlowId == name) is not { } flow)
            return null;
        flow.Stop();
        mActiveFlows.Remove(flow);
        return flow;
    }
}
