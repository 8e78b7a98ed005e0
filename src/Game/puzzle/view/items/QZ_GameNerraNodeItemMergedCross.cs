using TamselFramework;

/// <summary>A plane and another item. They whirl around each other before planes set off.</summary>
public abstract class QZ_GameNerraNodeItemMergedCross : QZ_GameNerraNodeItemCross
{
    /// <summary>Seconds of the whirl.</summary>
    public float MergeDuration = 2.8f;

    /// <summary>What they have become.</summary>
    public required SceneObject ShowImage;

    /// <summary>The whirl.</summary>
    public required SceneObject MergeEffect;

    protected abstract string MergeSound { get; }

    public override bool NeedSetRow() => false;

    public override void Reset()
    {
        base.Reset();
        ShowMerging(false);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX(MergeSound);
        MoveToLayer("MergedEff");
        ShowMerging(true);
        After(MergeDuration, () =>
        {
            ShowMerging(false);
            base.DoPop(popMethod, finish);
        });
    }

    private void ShowMerging(bool isOn)
    {
        ImageForAni!.Object.Active = false;
        (ShowImage.Active, MergeEffect.Active) = (!isOn, isOn);
    }
}
