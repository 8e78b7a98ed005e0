/// <summary>Shows a button as it is: up, pressed down, or off.</summary>
public sealed class ButtonFace : Component, IPointerDown, IPointerUp
{
    private Image image = null!;
    private Button button = null!;
    private Sprite? up;
    private bool isDown, wasDown, wasOff;

    public Sprite? Down { get; init; }

    /// <summary>None keeps the look.</summary>
    public Sprite? Off { get; init; }

    /// <summary>Shows it as off although it can be pressed.</summary>
    public bool LooksOff { get; set; }

    /// <summary>Sinks with the face.</summary>
    public SceneObject? Content { get; init; }
    public float Sinks { get; init; }

    public void HandlePointerDown(PointerEvent e) => isDown = true;

    public void HandlePointerUp(PointerEvent e) => isDown = false;

    protected override void HandleCreated()
    {
        (image, button) = (Get<Image>()!, Get<Button>()!);
        up = image.Sprite;
    }

    protected override void HandleDisabled() => isDown = false;

    protected override void HandleFrame()
    {
        var off = LooksOff || !button.Interactable;
        var down = isDown && !off;
        if (down == wasDown && off == wasOff)
            return;
        image.Sprite = (off ? Off : down ? Down : up) ?? up;
        if (Content != null && down != wasDown)
            Content.Position += new Vector3(0, down ? -Sinks : Sinks, 0);
        (wasDown, wasOff) = (down, off);
    }
}
