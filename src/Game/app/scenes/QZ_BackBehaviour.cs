/// <summary>Leads back to the first scene on Escape, once after each <see cref="QZ_SceneSwitchBehaviour.SwitchScene"/>.</summary>
public sealed class QZ_BackBehaviour : Component
{
    private static readonly PerHost<bool> isCreated = new(), isArmed = new();

    /// <summary>One has started; it stays in charge, and later ones hide.</summary>
    public static bool created { get => isCreated.Value; private set => isCreated.Value = value; }

    /// <summary>The next release of Escape counts.</summary>
    public static bool response { get => isArmed.Value; set => isArmed.Value = value; }

    protected override void HandleStarted()
    {
        if (created)
            Object.Active = false;
        else
            Host.Current.Scenes.Keep(Object);
        created = true;
    }

    protected override void HandleFrame()
    {
        if (!response || !Host.Current.Input.BackReleased)
            return;
        response = false;
        Host.Current.Scenes.Load(0);
    }
}
