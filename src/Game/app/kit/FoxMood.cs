/// <summary>The face of the <see cref="FoxPuppet"/>.</summary>
public enum FoxMood
{
    /// <summary>Eyes open, mouth shut.</summary>
    Calm,

    /// <summary>Eyes and mouth open.</summary>
    Happy,

    /// <summary>Eyes shut, mouth open.</summary>
    Laughing,
}
