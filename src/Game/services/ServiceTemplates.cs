using Quarvel.Air.Monetization;

/// <summary>The templates and scenes of ads, analytics and consent.</summary>
public static class ServiceTemplates
{
    public static void Register(Host host) => host.Scenes.Register(QZ_MonetizationPolicyControl.SceneName, QZ_MonetizationPolicyControl.Build);
}
