/// <summary>The free wheel with 16 slots. The popup hides it when it opens after a level.</summary>
public sealed class VZ_UISpinNormal(WheelStage stage) : VZ_UISpinBase(stage)
{
    public required SceneObject spinButton { get; init; }

    public static SceneObject Template(Action spin)
    {
        var stage = new WheelStage(slots: 16, leaves: nameof(OnNoWatchQuit));
        var button = stage.AddSpinButton(Kit.Label(LanguageEnum.UI_Button_Spin, 84, 460), spin);
        var view = new VZ_UISpinNormal(stage) { mode = SpinMode.Normal, spinButton = button };
        stage.Animator.Events[nameof(OnNoWatchQuit)] = view.OnNoWatchQuit;
        stage.Root.Components.Add(view);
        return stage.Root;
    }

    public override void StartSpin()
    {
        spinButton.Active = false;
        VZ_GameSoundManager.Instance?.PlaySFX("Turntable_Spin");
        base.StartSpin();
    }

    /// <summary>Makes way for the ad wheel.</summary>
    public override void OnFinishQuit() => Object.Active = false;

    /// <summary>It has left, and no ad wheel follows.</summary>
    public void OnNoWatchQuit() => SpinGame.OnFinishQuit();
}
