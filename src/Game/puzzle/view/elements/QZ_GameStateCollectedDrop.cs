/*
 * Adds landing, collection and a gathering pursuit to the flight of the base class. Launch starts
 * the arc, Track notes the motion in it, and Move carries that motion over into the pursuit until
 * Land marks the drop as lying there. The last hit sends a landed drop to its target icon; one
 * still in flight just ends.
 */
using TamselFramework;

/// <summary>A drop that stays where it has landed until it is hit, and then flies to its icon.</summary>
public abstract class QZ_GameStateCollectedDrop : QZ_GameStateDrop
{
    private const float LaunchScale = 0.1f, LaunchDelay = 0.2f, StartSpeed = 0.5f, EffectTime = 5;

    /// <summary>How much of its last motion a pursuing drop keeps.</summary>
    public float FactorDamping = 0.01f;

    /// <summary>Gained with every frame of the pursuit.</summary>
    public float SpeedAcc = 0.2f;

    private float FlyLineSpeed = StartSpeed;
    private Vector3 _lastPosition;
    private Vector3 _velocity;

    /// <summary>By strength.</summary>
    public required Sprite?[] ShowImage;

    /// <summary>It has landed.</summary>
    protected bool _bStay { get; private set; }

    protected override float Speed => FlyLineSpeed;

    protected abstract QZ_GameTargetType Target { get; }

    public override void Reset(int life)
    {
        base.Reset(life);
        _bStay = false;
        FlyLineSpeed = StartSpeed;
        _velocity = Vector3.Zero;
        // Needs a life from 1 to the number of pictures.
        image!.Sprite = ShowImage[life - 1];
    }

    public override void Pop(int param, Callback? popFinish)
    {
        StopFlight();
        if (param > 0)
        {
            image!.Sprite = ShowImage[param - 1];
            return;
        }
        if (_bStay)
        {
            QZ_GameNerraEffect.PlayEffect(PopEffect, Object.WorldPosition, EffectTime, 1);
            PlayPopSound();
        }
        // Ends tweens that still move the drop, before the flight to the icon starts.
        Host.Current.Tweens.Stop(Object);
        if (_bStay && QZ_GameMain.GetTargetPosition(Target, out var icon))
        {
            Object.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("Collect"));
            BeforeFlight();
            QZ_GameNerraEffect.PlayNodeDropOutAnimation(icon, Object, End);
        }
        else
            End();

        // Runs when the icon is reached, or at once if there is no flight. The caller hears of it
        // before the view ends.
        void End()
        {
            popFinish?.Invoke();
            OnDead();
        }
    }

    protected virtual string PopEffect => "FX_Bubble01_pp";

    protected abstract void PlayPopSound();

    protected virtual void BeforeFlight() { }

    protected void Launch(SceneObject? launcher)
    {
        _lastPosition = launcher?.WorldPosition ?? Vector3.Zero;
        Launch(launcher, LaunchScale, LaunchDelay, arrive => QZ_GameNerraEffect.PlayWaterDropFlyAnimation(OwnerTransform!.WorldPosition, Object, arrive));
    }

    protected override void Land() => _bStay = true;

    protected override void Track()
    {
        _velocity = Object.WorldPosition - _lastPosition;
        _lastPosition = Object.WorldPosition;
    }

    protected override void Move(Vector3 offset)
    {
        // The offset points from the owner to the drop, so it is subtracted. With an offset of (2,
        // 0) and a last motion of (0, 10) the direction is (-2, 0.1) before it is normalised: a
        // slight bend.
        Object.WorldPosition += Vector3.Normalize(_velocity * FactorDamping - offset) * (FlyLineSpeed * Time.Delta);
        // Added per frame, not per second: from 0.5 it is 2.5 after ten frames.
        FlyLineSpeed += SpeedAcc;
        Track();
    }
}
