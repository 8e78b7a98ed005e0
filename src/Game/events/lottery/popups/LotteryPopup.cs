using TamselFramework;

/// <summary>A popup of the lottery. It plays the closing sound itself, whichever button closes it.</summary>
public abstract class LotteryPopup : VZ_UIMoveAnimationView
{
    private bool isOpen;

    public override void Show()
    {
        isOpen = true;
        base.Show();
    }

    public override void Close()
    {
        isOpen = false;
        LotterySound.Play(SFXName.Button_Close);
        base.Close();
    }

    /// <summary>One that opens as the player leaves goes with the scene. The map stays, and must not go on counting it.</summary>
    protected override void HandleDestroyed()
    {
        if (isOpen)
            MarloEventManager.Instance.Raise(new UpdatePopupLayerCount(-1));
    }
}
