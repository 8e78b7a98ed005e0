/// <summary>
/// Centres the picture of a node that is about to pop. It has no fields of its own, so one Instance
/// serves all nodes.
/// </summary>
public sealed class QZ_GameNerraNodeFSMPopping : QZ_GameNerraNodeFSMState
{
    public static readonly QZ_GameNerraNodeFSMPopping Instance = new();

    public override void DoBeforeEntering(QZ_GameNerraNode view)
    {
        QZ_RectTransformPivotUtility.SetPivot(view.PresentationObj, QZ_RectTransformPivotUtility.PivotCenter);
        view.PresentationObj.Position = Vector3.Zero;
    }
}
