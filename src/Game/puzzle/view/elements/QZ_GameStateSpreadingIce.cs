using TamselFramework;
using static QZ_NerraScene;

/// <summary>A bubble that wanders along the border of its cell. The ice itself is drawn by its joined panels.</summary>
public sealed class QZ_GameStateSpreadingIce : QZ_GameNerraState
{
    /// <summary>The bubble moves in this frame, whose sides are half as long as the outer number says.</summary>
    private const float Outer = 45, Inner = 40;
    private const int Draws = 5;
    private const float SplashTime = 2;

    /// <summary>The last one is never shown.</summary>
    public required Sprite?[] ShowImage;

    // The bubble's way from one resting place to the next. Many bubbles wander all the time, so no tween is made for it.
    private Vector3 start, end;
    private float setsOff;

    /// <summary>Holds the animation of the growth.</summary>
    public required SceneObject SpreadingEffect;

    /// <summary>Grows in from below, or from the left and below; it is turned into the right direction.</summary>
    public required Animator SpreadingAnim;

    private static QZ_EliminateConfiguration Config => QZ_EliminateConfiguration.Instance;

    public override void Reset(int life)
    {
        Object.Scale = Vector3.One;
        image!.Object.Active = false;
        SpreadingEffect.Active = false;
        SpreadingAnim.ResetTrigger("single");
        SpreadingAnim.ResetTrigger("corner");
    }

    /// <param name="callback">Comes in any case, also when the ice is gone by then.</param>
    public void ShowSpreadingEffect(QZ_NerraBlockInstance block, Callback callback)
    {
        SpreadingEffect.Active = true;
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WaterJellyExtend);
        var pattern = FindPattern(block);
        SpreadingAnim.SetTrigger(pattern < 4 ? "corner" : "single");
        SpreadingEffect.WorldRotation = new Vector3(0, 0, pattern % 4 * 90);
        After(Config.SpreadingIceDuration, () =>
        {
            SetShowImage();
            SpreadingEffect.Active = false;
        });
        LogicTimer.Instance.StartTimer(Config.SpreadingIceDuration, callback);
    }

    public void SetShowImage()
    {
        image!.Object.Active = true;
        image.Sprite = ShowImage[Host.Current.Random.Range(0, Math.Max(1, ShowImage.Length - 1))];
        image.Object.Position = end = WanderPosition();
        image.SetNativeSize();
        ChooseWay();
    }

    public override void Pop(int param, Callback? popFinish)
    {
        var place = Object.WorldPosition;
        LogicTimer.Instance.StartTimer(Config.SpreadingIceFXDelay, () => QZ_GameNerraEffect.PlayEffect("FX_WaterDrop", place, SplashTime, 1));
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WaterJellyClear);
        popFinish?.Invoke();
        if (param <= 0)
            OnDead();
    }

    protected override void HandleFrame()
    {
        var done = (Time.Now - setsOff) / Config.BubbleMoveDuration;
        if (done < 0 || !image!.Object.Active)
            return;
        image.Object.Position = Vector3.Lerp(start, end, Ease.InOutSine.At(Math.Min(done, 1)));
        if (done >= 1)
            ChooseWay();
    }

    /// <summary>The bubble rests a moment, and moves on.</summary>
    private void ChooseWay()
    {
        (start, end) = (end, WanderPosition());
        setsOff = Time.Now + Host.Current.Random.Range(Config.BubbleWaitMin, Config.BubbleWaitMax);
    }

    /// <summary>From which sides the ice comes: 0 to 3 around a corner, 4 to 7 from one side, 8 from nowhere.</summary>
    private static int FindPattern(QZ_NerraBlockInstance block)
    {
        var (left, right, up, down) = (Has(PuzzleDir.Left), Has(PuzzleDir.Right), Has(PuzzleDir.Up), Has(PuzzleDir.Down));
        bool[] patterns = [left && down, right && down, right && up, left && up, down, right, up, left];
        var first = Array.IndexOf(patterns, true);
        return first < 0 ? patterns.Length : first;

        bool Has(PuzzleDir dir) => block.GetCoordNeighbour(dir) is { InvalidBlock: false } neighbour && neighbour.IsSpreadingIceBlock();
    }

    private static Vector3 WanderPosition()
    {
        var random = Host.Current.Random;
        var place = Vector3.Zero;
        for (var i = 0; i < Draws && MathF.Abs(place.X) < Inner && MathF.Abs(place.Y) < Inner; i++)
            place = new Vector3(random.Range(-Outer, Outer), random.Range(-Outer, Outer), 0);
        return place;
    }
}
