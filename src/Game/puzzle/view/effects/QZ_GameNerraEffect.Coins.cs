using TamselFramework;

/// <summary>Coins and banknotes that a level gives.</summary>
public static partial class QZ_GameNerraEffect
{
    private const int ShowerCount = 7;

    /// <summary>A shower of coins or notes to their counter.</summary>
    /// <param name="onComplete">Runs as each of them arrives.</param>
    public static void PlayDollarDropOutAnimation(int itemID, Vector3 target, SceneObject host, Callback? onComplete) =>
        PlayCoinShower(itemID, QZ_GameMain.Instance!.GetPopEffLayer("default"), host.WorldPosition, target, onComplete);

    /// <param name="layer">What the icons hang below.</param>
    public static void PlayCoinShower(int itemID, SceneObject layer, Vector3 start, Vector3 target, Callback? onComplete)
    {
        for (var i = 0; i < ShowerCount; i++)
        {
            var icon = VZ_GameAssetManager.LoadGameObject(VZ_UIManager.RESOURCE_UIPATH + VZ_CollectintDollarCoin.Panel);
            icon.SetParent(layer, keepWorld: false);
            icon.WorldPosition = start;
            icon.Scale = Vector3.One;
            icon.Get<VZ_CollectintDollarCoin>()!.PlayDropOutAnimation(itemID, target, icon, onComplete);
        }
    }
}
