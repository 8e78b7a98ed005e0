using static QZ_NerraScene;

namespace Quarvel.LevelData;

/// <summary>One cell of a board as the level describes it. Groups and ids of -1 mean none.</summary>
public sealed class BlockData
{
    public int PreSetGroupID = -1;
    public int NodeGroupID = -1;

    /// <summary>The cells of one popsicle share it.</summary>
    public int BlockGroupID = -1;

    /// <summary>A hole.</summary>
    public bool InvalidBlock;

    /// <summary>Collectables leave the board here.</summary>
    public bool CanDropCollect;

    public bool CanShuffle = true;
    public bool CanBecomePCorn = true;

    /// <summary>Boosts and items that pick cells at random leave it out.</summary>
    public bool IsBoosterSkip;

    public TeleportType TeleType = TeleportType.None;
    public int TeleGroup = -1;
    public int TeleportInGroup = -1;
    public int TeleportOutGroup = -1;

    /// <summary>The node with which the cell starts.</summary>
    public QZ_NodeInitProp InitProp = new();

    /// <summary>New nodes enter the board here.</summary>
    public bool Generating;

    public int DropSetId = -1;
    public int EffectState = -1;
    public int WindGroupId = -1;
    public int JigsawGroupId = -1;
    public int VineId = -1;

    /// <summary>The layers with which the cell starts.</summary>
    public List<QZ_PopableElementConfig>? BlockStatus = [];

    /// <summary>From which neighbours nodes fall into the cell.</summary>
    public QZ_DroppingPriority[] dropPrioritys = FreshPriorities();

    /// <summary>Back to a fresh cell, but for <see cref="NodeGroupID"/>, <see cref="JigsawGroupId"/> and <see cref="VineId"/>.</summary>
    public void Reset()
    {
        InitProp = new();
        IsBoosterSkip = Generating = InvalidBlock = CanDropCollect = false;
        CanShuffle = CanBecomePCorn = true;
        BlockGroupID = PreSetGroupID = DropSetId = EffectState = WindGroupId = -1;
        TeleType = TeleportType.None;
        TeleGroup = TeleportInGroup = TeleportOutGroup = -1;
        BlockStatus = [];
        dropPrioritys = FreshPriorities();
    }

    /// <summary>Takes over another cell, but for teleports and what <see cref="Reset"/> keeps.</summary>
    public void Copy(BlockData other)
    {
        if (other == this)
            return;
        InitProp.Copy(other.InitProp);
        PreSetGroupID = other.PreSetGroupID;
        BlockGroupID = other.BlockGroupID;
        InvalidBlock = other.InvalidBlock;
        CanShuffle = other.CanShuffle;
        IsBoosterSkip = other.IsBoosterSkip;
        CanBecomePCorn = other.CanBecomePCorn;
        Generating = other.Generating;
        DropSetId = other.DropSetId;
        CanDropCollect = other.CanDropCollect;
        EffectState = other.EffectState;
        WindGroupId = other.WindGroupId;
        BlockStatus = other.BlockStatus?.ConvertAll(config => config.Clone());
        dropPrioritys = Array.ConvertAll(other.dropPrioritys, priority => priority.Clone());
    }

    public bool HasPopStatusConfig(QZ_PopableElementConfig config) => BlockStatus?.Contains(config) ?? false;

    private static QZ_DroppingPriority[] FreshPriorities() =>
    [
        new(PuzzleDir.Up, DropPriorityType.High),
        new(PuzzleDir.UpLeft, DropPriorityType.Low),
        new(PuzzleDir.UpRight, DropPriorityType.Low),
    ];
}
