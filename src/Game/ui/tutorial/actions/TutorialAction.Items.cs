using TamselFramework;

/// <summary>The boosts and powers that lessons speak of, each by its <see cref="OpenLevelType"/>.</summary>
public sealed partial class TutorialAction
{
    private const int FirstBoost = (int)OpenLevelType.preBooster1, LastBoost = (int)OpenLevelType.preBooster3;
    private const int FirstPower = (int)OpenLevelType.battleItem1, LastPower = (int)OpenLevelType.battleItem3;

    public static bool IsBoost(int targetType) => targetType is >= FirstBoost and <= LastBoost;

    public static bool IsPower(int targetType) => targetType is >= FirstPower and <= LastPower;

    /// <summary>All three slots of the start view, or the place of one power's button; none while they are not on screen.</summary>
    public static SceneObject? GetHighLightObj(int targetType)
    {
        if (IsBoost(targetType))
            return VZ_UIStartLevelView.GetPreBooster(targetType);
        return IsPower(targetType) && VZ_SceneBase.CurrentScene?.SceneType == ESceneType.GameOrmunMain
            ? QZ_LevelInspectorManager.Instance?.ItemButtonAnchors[targetType - FirstPower]
            : null;
    }

    /// <summary>Dims all but the target.</summary>
    public static void HighLightObject(int targetType)
    {
        var mask = VZ_UIManager.Instance.LoadTutorialPanel<VZ_UITutorialVisibleMask>(VZ_UITutorialVisibleMask.Panel);
        if (FindTarget(targetType) is not { } target)
            return;
        mask?.HightLightObj(target, null);
        mask?.ShineOn(IsBoost(targetType) ? target.Child(targetType - FirstBoost) : target);
    }

    /// <summary>The same as <see cref="GetHighLightObj"/>, with an error in the log when there is none.</summary>
    public static SceneObject? FindTarget(int targetType)
    {
        var target = GetHighLightObj(targetType);
        if (target == null)
            Host.Current.Log.Error($"error highlight obj index is {targetType}");
        return target;
    }

    /// <summary>The gift at the first sight of a boost or a power. The first boost brings all three.</summary>
    public static void OnFirstOpen(int targetType)
    {
        if (!IsBoost(targetType) && !IsPower(targetType))
            return;
        if (targetType == FirstBoost)
        {
            for (var boost = FirstBoost; boost <= LastBoost; boost++)
                AddItem(boost);
            VZ_UIStartLevelView.Instance?.UpdateBoosters();
        }
        else
            AddItem(targetType);
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
    }

    /// <summary>Tops the player up to the number in the table "OpenLevel".</summary>
    public static void AddItem(int targetType)
    {
        var id = IsBoost(targetType) ? VZ_UserItem.BoostIds[targetType - FirstBoost] : VZ_UserItem.PowerIds[targetType - FirstPower];
        if (VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo(targetType)?.LevelInfo.params_int is [var wanted, ..]
            && wanted - VZ_UserItemManager.Instance.GetCount(id) is > 0 and var missing)
            VZ_UserItemManager.Instance.AddItem(id, missing);
    }
}
