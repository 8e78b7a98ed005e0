/// <summary>Enlarges the page of a vertical list that lies in its middle.</summary>
public sealed class UguiScrollCentering : Component, IDragEnd
{
    private const float ScaleTime = 0.3f;

    private ScrollView scrollRect = null!;
    private SceneObject[] gridElement = [];
    /// <summary>
    /// The scroll position of each page, in falling order and evenly spaced; an index here is a
    /// page number.
    /// </summary>
    private float[] pageArray = [];
    private int currentPage;

    public required SceneObject uUIGrid { get; init; }

    /// <summary>Children before the first page.</summary>
    public int inactiveChild { get; init; }
    public int initialPage { get; private set; }
    public Vector3 centeringScale { get; init; } = new(1.1f);

    /// <summary>Where the list stands when the page is in its middle, from 1 at the top to 0.</summary>
    public float targetPagePosition { get; private set; }

    public int GetCurrentPageIndex() => currentPage;

    /// <summary>
    /// Sets neither the target nor the scales. If another page lies nearest, the next HandleFrame
    /// overwrites the index.
    /// </summary>
    public void SetCurrentPageIndex(int index) => currentPage = index;

    public int GetTotalPages() => pageArray.Length;

    /// <summary>
    /// HandleStarted reads this once to place the list, so a later call moves nothing.
    /// </summary>
    public void SetInitialPage(int index) => initialPage = index;

    public void SetCurrentPosition(int index, bool withMove = true)
    {
        Aim(index);
        if (!withMove)
            scrollRect.Position = scrollRect.Position with { Y = targetPagePosition };
        SetGridScale(index);
    }

    public void ToPrevious() => Aim(Math.Max(0, currentPage - 1));

    public void ToNext() => Aim(Math.Min(pageArray.Length - 1, currentPage + 1));

    public void HandleDragEnd(PointerEvent e) => Aim(Nearest());

    protected override void HandleCreated() => scrollRect = Get<ScrollView>()!;

    protected override void HandleStarted()
    {
        // Index i must mean the same page here and in pageArray, whose length comes from uUIGrid.
        gridElement = [.. scrollRect.Content.Children.Skip(inactiveChild)];
        var count = uUIGrid.ChildCount - inactiveChild;
        // Four pages stand at 1, 0.667, 0.333 and 0. A single page gets 1 directly, as the formula
        // would divide zero by zero.
        pageArray = [.. Enumerable.Range(0, count).Select(i => count == 1 ? 1 : 1 - i / (count - 1f))];
        if (count > 0)
            SetCurrentPosition(initialPage, withMove: false);
    }

    protected override void HandleFrame()
    {
        // Scaling starts only when the nearest page changes, so a running ScaleTo isn't begun anew
        // each frame.
        if (pageArray.Length == 0 || Nearest() is var nearest && nearest == currentPage)
            return;
        currentPage = nearest;
        SetGridScale(nearest);
    }

    /// <summary>
    /// Records the goal without scrolling; index must lie within pageArray.
    /// </summary>
    private void Aim(int index) => (currentPage, targetPagePosition) = (index, pageArray[index]);

    private int Nearest()
    {
        // With pages at 1, 0.5 and 0, position 0.7 gives page 1. On a tie the earlier page wins,
        // as the comparison is strict.
        var (at, best) = (scrollRect.Position.Y, 0);
        for (var i = 1; i < pageArray.Length; i++)
            if (MathF.Abs(pageArray[i] - at) < MathF.Abs(pageArray[best] - at))
                best = i;
        return best;
    }

    private void SetGridScale(int index)
    {
        for (var i = 0; i < gridElement.Length; i++)
            gridElement[i].ScaleTo(i == index ? centeringScale : Vector3.One, ScaleTime);
    }
}
