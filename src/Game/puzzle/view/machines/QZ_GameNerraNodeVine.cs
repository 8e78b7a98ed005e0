using TamselFramework;

/// <summary>A pot with a vine, put together from a pot, a bud and a leaf by the number that the level gives it.</summary>
public sealed class QZ_GameNerraNodeVine : QZ_GameNerraNode
{
    private const float PopTime = 1.2f;

    private Skeleton? FlowerAnim;
    private int _lastHp;

    /// <summary>The pots, of which one shows.</summary>
    public IReadOnlyList<SceneObject> BGList = [];

    public IReadOnlyList<SceneObject> FlowerAnchor = [];

    public override void Reset()
    {
        base.Reset();
        SetFlowerLeaf((NodeInstance as QZ_NerraNodeVine)?.GetVineType() ?? 0);
        SetHPScene(false);
    }

    public override void DoInfluenceAni(InfluenceParam influPara) { }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod) => SetHPScene(true);

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SetHPScene(true);
        After(PopTime, () =>
        {
            QZ_GameNerraEffect.PlayEffect("FX_BrokeVine", Object.WorldPosition, 1, 1);
            VZ_GameSoundManager.Instance?.PlaySFX("Vine_Torn");
            UnloadEffs();
            base.DoPop(popMethod, finish);
        });
    }

    /// <param name="id">Three digits for row, pot and bud, each 1 or 2, and two for the leaf.</param>
    private void SetFlowerLeaf(int id)
    {
        var (row, pot, bud, leaf) = (id / 10000, id / 1000 % 10, id / 100 % 10, id % 100);
        for (var i = 0; i < BGList.Count; i++)
            BGList[i].Active = i == pot + 2 * row - 3;

        var anchor = 2 * row + bud - 3;
        FlowerAnim = anchor >= 0 && anchor < FlowerAnchor.Count ? Attach("Flower", FlowerAnchor[anchor])?.Get<Skeleton>() : null;
        if (leaf > 0)
            Attach("Leaf" + leaf, Object)?.SetParent(Object.GetInParents<QZ_GameNerraBoard>()!.GetGridLayer("NodeUpperLayer"));
    }

    /// <summary>Flower and leaf go back to their pools with the view's effects.</summary>
    private SceneObject? Attach(string name, SceneObject parent)
    {
        if (PoolManager.Spawn(name) is not { } part)
            return null;
        part.SetParent(parent);
        TransformUtility.SetIdentityLocal(part);
        mEffList.Add(part);
        return part;
    }

    private void SetHPScene(bool animated)
    {
        var level = NodeInstance is { HitPoint: > 0 } ? 1 : 2;
        if (animated && _lastHp != level)
        {
            FlowerAnim?.Play($"idle{level - 1}_{level}");
            FlowerAnim?.Queue("idle" + level, loop: true);
        }
        else
            FlowerAnim?.Play("idle" + level, loop: true);
        _lastHp = level;
    }
}
