using TamselFramework;

/// <summary>Walls on the sides of a cell.</summary>
public sealed class QZ_GameStateBrick : QZ_GameNerraState
{
    private const float StayTime = 0.25f;

    /// <summary>The wall on the lower side, and the one on the left.</summary>
    public required SceneObject[] ShowImages;

    /// <param name="life">One bit for each wall.</param>
    public override void Reset(int life)
    {
        for (var i = 0; i < ShowImages.Length; i++)
            ShowImages[i].Active = (life & 1 << i) != 0;
    }

    public override void OnDead() => After(StayTime, base.OnDead);

    public override void Pop(int param, Callback? popFinish)
    {
        if (param == 0)
            OnDead();
        popFinish?.Invoke();
    }
}
