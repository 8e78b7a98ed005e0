public delegate void KismetTaskEvent();

/// <summary>One step of a scripted show. It is started, and then updated once a frame until it says that it is finished.</summary>
public class KismetTask
{
    private KismetTaskEvent? mOnKickStart, mOnCompleted;

    public KismetTask() => XQ_Kismet.AllTweenNum++;

    /// <summary>A task with a name logs its start and its end.</summary>
    public string Name { get; set; } = "";

    public bool Done { get; set; }

    /// <summary>Started and not yet finished.</summary>
    public bool Work { get; set; }

    /// <summary>True when it is finished.</summary>
    public virtual bool Update() => true;

    public virtual void Start() => KickStart();

    public virtual bool FireFinishEvent()
    {
        XQ_Kismet.ActiveTween--;
        XQ_Kismet.AllTweenNum--;
        XQ_Kismet.LogTween(this, "FireFinishEvent()");
        mOnCompleted?.Invoke();
        (Done, Work) = (true, false);
        return true;
    }

    public KismetTask OnKickStart(KismetTaskEvent? callback)
    {
        mOnKickStart = callback;
        return this;
    }

    public KismetTask OnCompleted(KismetTaskEvent? callback)
    {
        mOnCompleted = callback;
        return this;
    }

    /// <summary>What every start does, whatever else it starts.</summary>
    protected void KickStart()
    {
        XQ_Kismet.ActiveTween++;
        XQ_Kismet.LogTween(this, "Start()");
        mOnKickStart?.Invoke();
        (Done, Work) = (false, true);
    }
}
