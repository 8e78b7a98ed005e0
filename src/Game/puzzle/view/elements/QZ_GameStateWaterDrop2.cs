/// <summary>The drop on a cell.</summary>
public sealed class QZ_GameStateWaterDrop2 : QZ_GameStateCollectedDrop
{
    private const float FlightScale = 0.7f;

    private SceneObject? layer;

    protected override QZ_GameTargetType Target => QZ_GameTargetType.WaterDrop2;

    protected override string PopEffect => QZ_GameNerraNodeLauncher.ChocolateEffect;

    public bool IsFlying() => !_bStay;

    /// <param name="launcher">None for a drop with which the level begins.</param>
    public void Init(QZ_NerraBlockInstance block, SceneObject? launcher)
    {
        OwnerTransform = block.SceneBlock.Object;
        layer = block.ParentBoard.BoardView.GetGridLayer("NodeUpperLayer");
        Launch(launcher);
    }

    /// <summary>From the layer of its flight back to its board, which may slide away.</summary>
    protected override void Land()
    {
        Object.SetParent(layer);
        Object.WorldPosition = OwnerTransform!.WorldPosition;
        Object.Scale = Vector3.One;
        base.Land();
    }

    protected override void PlayPopSound() => VZ_GameSoundManager.Instance?.PlaySFX("Bubble_Clear");

    protected override void BeforeFlight() => Object.Scale = new Vector3(FlightScale);
}
