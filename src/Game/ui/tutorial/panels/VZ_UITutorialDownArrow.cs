/*
 * Bobs an arrow in answer to two events: TutorialTextEndEvent shows it and sets bOn,
 * TutorialShowEvent hides it and clears bOn. It listens only while enabled. HandleCreated has to
 * come first, because the later steps use the image and the resting height that it stores.
 * HandleFrame then moves the arrow below that height, turning at 0 and at fMax.
 */
using TamselFramework;

/// <summary>An arrow that appears and bobs when a text has ended. No lesson uses it.</summary>
public sealed class VZ_UITutorialDownArrow : Component
{
    private Image image = null!;
    private bool bOn, bDecreasing;
    private float initialOffset, offsetValue;

    /// <summary>Points a frame.</summary>
    public float fRate { get; init; } = 1.5f;

    /// <summary>How far it dips.</summary>
    public float fMax { get; init; } = 25;

    protected override void HandleCreated()
    {
        image = Get<Image>()!;
        image.Color = Color.White.WithAlpha(0);
        initialOffset = Object.AnchoredPosition.Y;
    }

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<TutorialShowEvent>(OnShow);
        MarloEventManager.Instance.AddListener<TutorialTextEndEvent>(OnTextEnd);
    }

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<TutorialShowEvent>(OnShow);
        MarloEventManager.Instance.RemoveListener<TutorialTextEndEvent>(OnTextEnd);
    }

    /// <summary>Switched off, it still finishes its dip.</summary>
    protected override void HandleFrame()
    {
        if (offsetValue <= 0 && !bOn)
            return;
        // With the defaults, 16 frames reach 24, the 17th gives 25.5 and is cut to 25, and the way
        // back takes 17 more.
        offsetValue += bDecreasing ? -fRate : fRate;
        if (bDecreasing && offsetValue <= 0)
            (offsetValue, bDecreasing) = (0, false);
        if (offsetValue >= fMax)
            (offsetValue, bDecreasing) = (fMax, true);
        Object.AnchoredPosition = Object.AnchoredPosition with { Y = initialOffset - offsetValue };
    }

    private void OnShow(TutorialShowEvent e) => (bOn, image.Alpha) = (false, 0);

    private void OnTextEnd(TutorialTextEndEvent e) => (bOn, image.Color) = (true, Color.White);
}
