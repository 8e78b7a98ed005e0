using TamselFramework;

/// <summary>
/// Shows a text of the table in the player's language. Values go in by <see cref="SetParam"/>: whatever else writes the text
/// is overwritten when the object is shown.
/// </summary>
public sealed class TextLocalization : Component
{
    private Text? _TargetText;
    private bool _isDirty = true;

    /// <summary>Shows the id itself.</summary>
    public bool _notNeed { get; init; }

    /// <summary>Refreshes whenever the object is shown.</summary>
    public bool _ShouldInited { get; init; } = true;
    public LanguageEnum _localizeId { get; set; }

    /// <summary>Takes the place of <see cref="_localizeId"/>, for texts that have no name in that list.</summary>
    public TextId? Id { get; set; }
    public List<LocalizeParam> _Parameters { get; init; } = [];

    /// <summary>The text on the same object, unless the template names another.</summary>
    public Text TargetText
    {
        get => _TargetText ??= Get<Text>() ?? throw new InvalidOperationException($"{Object.Path} has no text to translate.");
        init => _TargetText = value;
    }

    public LanguageEnum LocalizeId => _localizeId;
    public string text => TargetText.Value;

    public void SetDirty() => _isDirty = true;

    public void RefreshText()
    {
        if (!_isDirty)
            return;
        _isDirty = false;
        TranslateManager.Instance.InitTextComponent(TargetText);
        if (Id == null && _localizeId >= LanguageEnum.end)
        {
            TargetText.Value = "";
            return;
        }
        var id = Id ?? _localizeId;
        var content = _notNeed ? id.Name : id.Translate();
        foreach (var param in _Parameters)
            content = content.Replace($"{{{param.name}}}", param.value);
        TargetText.Value = content;
    }

    public void SetParam(string key, string value, bool refresh)
    {
        var param = _Parameters.Find(known => known.name == key);
        if (param == null)
            _Parameters.Add(param = new LocalizeParam { name = key });
        param.value = value;
        _isDirty = true;
        if (refresh)
            RefreshText();
    }

    public void RemoveParam(string key) => _Parameters.RemoveAll(known => known.name == key);

    public void ClearParams() => _Parameters.Clear();

    /// <summary>Takes another text, to be shown at the next refresh.</summary>
    public string GetTranslateText(LanguageEnum id)
    {
        (_localizeId, Id) = (id, null);
        _isDirty = true;
        return _notNeed ? $"{id}" : TranslateManager.Instance.Translate($"{id}");
    }

    public void SetTextDirect(string content) => TargetText.Value = content;

    public void OnLanguageCodeChangeEvent(LanguageChangeEvent e)
    {
        _isDirty = true;
        RefreshText();
    }

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<LanguageChangeEvent>(OnLanguageCodeChangeEvent);
        if (_ShouldInited)
            RefreshText();
    }

    protected override void HandleDisabled() => _isDirty = true;

    protected override void HandleDestroyed() => MarloEventManager.Instance.RemoveListener<LanguageChangeEvent>(OnLanguageCodeChangeEvent);
}
