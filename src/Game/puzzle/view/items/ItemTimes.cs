/// <summary>
/// The moments on which rules, views and clips must agree, in seconds. The sounds hold them too: see content/sounds/README.md.
/// </summary>
public static class ItemTimes
{
    /// <summary>From the hit to the blast.</summary>
    public const float Bomb = 0.25f, TwoBombs = 0.7f;

    /// <summary>Until a colour ball sends its first arc.</summary>
    public const float BallWindUp = 0.3f;

    /// <summary>Until two colour balls send their wave, and until they are gone.</summary>
    public const float TwoBallsWave = 0.7f, TwoBallsEnd = 1.2f;

    /// <summary>Until a rocket with a bomb fires its rows and its columns, and from each of these to its missiles.</summary>
    public const float Rows = 0.25f, Columns = 0.5f, Missiles = 0.1f;

    /// <summary>How long two rockets grow before they fire.</summary>
    public const float TwoRockets = 0.25f;

    /// <summary>How long a plane and another item whirl.</summary>
    public const float Whirl = 0.5f;

    /// <summary>A plane waits, flies, and stands on its target before it hits.</summary>
    public const float PlaneWaits = 0.05f, PlaneFlies = 0.6f, PlaneStands = 0.03f;

    /// <summary>From the first light on a tile to the boost in its place.</summary>
    public const float BoostComes = 0.35f;
}
