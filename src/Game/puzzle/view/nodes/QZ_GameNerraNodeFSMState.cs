/// <summary>What a state of a node does to the view. Most do nothing.</summary>
public class QZ_GameNerraNodeFSMState
{
    /// <summary>Holds nothing, so all nodes share it.</summary>
    public static readonly QZ_GameNerraNodeFSMState Plain = new();

    public virtual void Reset() { }

    public virtual void DoBeforeEntering(QZ_GameNerraNode view) { }

    public virtual void DoBeforeLeaving(QZ_GameNerraNode view) { }

    public virtual void Act(QZ_GameNerraNode view) { }

    public virtual void Reason(QZ_GameNerraNode view) { }
}
