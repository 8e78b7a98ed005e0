/// <summary>The turf of a cell: ground below its node, and blades before it.</summary>
public sealed class QZ_GameStateGrass : QZ_GameStatePan
{
    public required Image Bed;

    public override void ReSet(int index)
    {
        base.ReSet(index);
        Bed.Enabled = image!.Sprite != null;
    }

    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId) => Attach(Object, block, "BlockStatusLayer", first: false);
}
