/// <summary>A page of the lotto. It is only switched on and destroyed, so it brings its own backdrop and doesn't count among the open popups.</summary>
public abstract partial class LottoPage : VZ_UIMoveAnimationView
{
    public override void Show()
    {
        Object.Active = true;
        Init();
    }

    public virtual void Init() { }

    public override void Close() => Object.Destroy();
}
