/// <summary>Orders by layer, outermost first.</summary>
public sealed class PoppableComparer : IComparer<IPoppable>
{
    /// <summary>
    /// Neither argument may be null, since Com reads the kind of both.
    /// </summary>
    public int Compare(IPoppable? x, IPoppable? y) => Com(x!, y!);

    /// <summary>
    /// The lower slot index sorts first; kinds that share a slot compare as equal.
    /// </summary>
    public static int Com(IPoppable x, IPoppable y) =>
        QZ_PopingHelper.GetTypePriorityListIndex(x.PopableType)
            .CompareTo(QZ_PopingHelper.GetTypePriorityListIndex(y.PopableType));
}
