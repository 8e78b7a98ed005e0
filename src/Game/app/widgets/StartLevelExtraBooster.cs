using TamselFramework;

/// <summary>Lets a button or a clip refresh the extra booster of the start view.</summary>
public sealed class StartLevelExtraBooster : Component
{
    public void RefreshExtraBooster() => MarloEventManager.Instance.Raise(new RefreshExtraBoosterEvent());
}
