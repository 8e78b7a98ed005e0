namespace Tests.Cheat;

/// <summary>A game that was started with the developer panel, and a hand that works the panel's real controls.</summary>
internal sealed class Developer : HeadlessGame
{
    /// <param name="level">Without one, the game stands on the map, with five levels cleared.</param>
    public Developer(int? level = null) : base(new() { Start = new() { Developer = true, Level = level ?? 6, OnMap = level == null } }) =>
        Until(() => level == null ? IsOnMap : QZ_NerraGameMain.IsGamePlaying && QZ_NerraGameMain.CanPlayerClick);

    public static VZ_CheatPanelMain Panel => VZ_CheatPanelMain.Instance!;

    public void Open(string page)
    {
        if (Host.Input.Reach("Pages/" + page) == null)
            Tap("DEV");
        Tap("Pages/" + page);
    }

    public void Type(string field, string text)
    {
        Tap(field);
        for (var left = Host.Input.Focus!.Value.Length; left > 0; left--)
            Host.Input.Type(EditKey.Backspace);
        Host.Input.Type(text);
        Step();
    }
}
