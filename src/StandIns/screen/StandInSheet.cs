namespace StandIns;

/// <summary>Covers the game and keeps pointer and Escape from it until it has closed.</summary>
public sealed class StandInSheet : Component
{
    private const float ComesIn = 0.25f, GoesOut = 0.15f;

    private bool isClosing;

    public required SceneObject Body { get; init; }

    /// <summary>Closes it, once.</summary>
    /// <param name="chosen">Runs inside the first call only.</param>
    public void Close(Action? chosen = null)
    {
        if (isClosing)
            return;
        isClosing = true;
        Body.ScaleTo(0.9f, GoesOut).LinkTo(Object);
        Get<CanvasGroup>()!.FadeTo(0, GoesOut).LinkTo(Object).OnComplete(Object.Destroy);
        chosen?.Invoke();
    }

    protected override void HandleEnabled()
    {
        Host.Current.Input.HoldBack(this);
        Object.Image.FadeTo(Kit.Dim, ComesIn).LinkTo(Object);
        Body.Scale = new Vector3(0.8f);
        Body.ScaleTo(1, ComesIn).Ease(Ease.OutBack).LinkTo(Object);
    }

    protected override void HandleDisabled() => Host.Current.Input.FreeBack(this);
}
