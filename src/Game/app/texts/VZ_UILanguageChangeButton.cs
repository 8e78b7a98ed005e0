/// <summary>The button of one language.</summary>
public sealed class VZ_UILanguageChangeButton : Component
{
    public VZ_UILanguageView Parent { get; private set; } = null!;
    public LanguageCode Code { get; private set; }

    /// <summary>
    /// Must run before OnSwitch: until then Parent is null. VZ_UILanguageView calls it for both
    /// buttons whenever it is shown.
    /// </summary>
    public void Init(VZ_UILanguageView parent, LanguageCode code, bool bCurrentCode = false) => (Parent, Code) = (parent, code);

    public void OnSwitch() => Parent.SwitchLanguage(Code);
}
