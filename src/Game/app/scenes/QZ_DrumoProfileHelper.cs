/// <summary>Lets its object survive all scene changes.</summary>
public sealed class QZ_DrumoProfileHelper : Component
{
    protected override void HandleStarted() => Host.Current.Scenes.Keep(Object);
}
