using TamselFramework;

/// <summary>Coins and banknotes that a level gives.</summary>
public static partial class QZ_GameNerraEffect
{
    private const int ShowerCount = 7;

    /// <summary>A shower of coins or notes to their counter.</summary>
    /// <param name="onComplete">Runs as each of them arrives.</param>
    public static void PlayDollarDropOutAnimation(int itemID, Vector3 target, SceneObject host, Callback? onComplete)
    {
        var layer = QZ_GameMain.Instance!.GetPopEffLayer("default");
        for (var i = 0; i < ShowerCount; i++)
        {
            if (VZ_UIManager.Instance.LoadPanel<VZ_CollectintDollarCoin>("XQ_CollectCoin") is not { } coin)
                return;
            coin.Object.SetParent(layer);
            coin.Object.WorldPosition = host.WorldPosition;
            coin.Object.Scale = Vector3.One;
            coin.PlayDropOutAnimation(itemID, target, coin.Object, onComplete);
        }
    }
}
