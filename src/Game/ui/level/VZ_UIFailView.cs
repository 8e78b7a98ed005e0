/// <summary>A level was lost: play it again, or leave.</summary>
public sealed class VZ_UIFailView : VZ_UIMoveAnimationView
{
    private bool isLeaving;

    public void OnStartLevel() => Leave(() => QZ_GameMain.Instance!.crRetryLevel(false));

    public override void Close() => Leave(() => QZ_GameMain.Instance!.crReturnToLoading());

    private void Leave(Func<System.Collections.IEnumerator> way)
    {
        if (isLeaving)
            return;
        isLeaving = true;
        base.Close();
        QZ_GameMain.Instance!.StartRoutine(way());
    }
}
