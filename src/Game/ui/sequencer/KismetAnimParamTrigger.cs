/// <summary>Runs a task when a bool of an animator is set, and sets that back.</summary>
public sealed class KismetAnimParamTrigger : KismetTrigger
{
    public KismetAnimParamTrigger(Animator animator, string signal, KismetTask task) : base(() => animator.GetBool(signal), task) =>
        OnTrigger(() => animator.SetBool(signal, false));
}
