/// <summary>A popup of the lottery. It plays the closing sound itself, whichever button closes it.</summary>
public abstract class LotteryPopup : VZ_UIMoveAnimationView
{
    public override void Close()
    {
        LotterySound.Play(SFXName.Button_Close);
        base.Close();
    }
}
