using TamselFramework;

/// <summary>Base of images with several versions of one picture. It keeps the template's picture when there is no other.</summary>
public abstract class PictureLocalization : Component
{
    private Image? _TargetImage;
    private bool _isDirty = true;

    /// <summary>Keeps the template's picture.</summary>
    public bool _notNeed { get; init; }
    public bool _ShouldInited { get; init; } = true;
    public LanguageSprite _localizeId { get; set; }

    /// <summary>The image on the same object, unless the template names another.</summary>
    public Image TargetImage
    {
        get => _TargetImage ??= Get<Image>() ?? throw new InvalidOperationException($"{Object.Path} has no image to translate.");
        init => _TargetImage = value;
    }

    public LanguageSprite LocalizeId => _localizeId;
    public Sprite? sprite => TargetImage.Sprite;

    public void RefreshImage()
    {
        if (!_isDirty)
            return;
        _isDirty = false;
        if (_localizeId < LanguageSprite.end && !_notNeed && Translated($"{_localizeId}") is { } found)
            TargetImage.Sprite = found;
    }

    public void OnLanguageCodeChangeEvent(LanguageChangeEvent e)
    {
        _isDirty = true;
        RefreshImage();
    }

    protected abstract Sprite? Translated(string name);

    /// <summary>From now on it follows the language, also while its object is hidden.</summary>
    protected void Listen()
    {
        MarloEventManager.Instance.AddListener<LanguageChangeEvent>(OnLanguageCodeChangeEvent);
        if (_ShouldInited)
            RefreshImage();
    }

    protected override void HandleDisabled() => _isDirty = true;

    protected override void HandleDestroyed() => MarloEventManager.Instance.RemoveListener<LanguageChangeEvent>(OnLanguageCodeChangeEvent);
}
