/// <summary>The lottery's views play their sounds themselves, also those of their buttons.</summary>
internal static class LotterySound
{
    public static void Play(SFXName sound) => VZ_GameSoundManager.Instance?.PlaySFX($"{sound}");

    /// <summary>Switches off the click sound that every button of the kit has.</summary>
    public static SceneObject WithoutClick(this SceneObject button)
    {
        button.Get<VZ_ButtonSound>()!.Enabled = false;
        return button;
    }
}
