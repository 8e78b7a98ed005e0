using MarloFramework;

/// <summary>Fills a board at its start.</summary>
public static partial class QZ_InitNodes
{
    /// <summary>One node on every cell that starts with one. Returns whether the player can make a move then.</summary>
    public static bool GenerateNodes(QZ_NerraBoard board, IReadOnlyList<NodeType> itemTypes)
    {
        PlaceSpecifiedNodes(board);
        return MakeTheBoardLegal(board, [NodeType.None]);
    }

    /// <summary>Row by row from the bottom, each drawn on its own.</summary>
    public static void PlaceSpecifiedNodes(QZ_NerraBoard board)
    {
        foreach (var block in board.Blocks)
            if (!block.InvalidBlock && block.GenerateStartUpNode(null, null) is { } node)
                block.Stay(node);
    }

    /// <summary>Only tells: a board without a move is shuffled once play has begun.</summary>
    public static bool MakeTheBoardLegal(QZ_NerraBoard board, IReadOnlyList<NodeType> itemTypes) =>
        QZ_PotentialPopGroup.GetPotentialSwitch(board) != null;

    public static bool HasPopableItemOnBoard(QZ_NerraBoard board) =>
        board.Blocks.Any(block => block.StayingNode?.IsItemNode() == true && block.CanAllStatuesSwitch());

    /// <summary>Takes back whatever the level did not fix.</summary>
    public static void CancelAllNodes(QZ_NerraBoard board)
    {
        foreach (var block in board.Blocks)
            if (!block.IsInitSpecified())
                CancelNode(block);
    }

    public static void CancelNode(QZ_NerraBlockInstance block)
    {
        if (block.StayingNode is not { } node)
            return;
        block.ParentBoard.TryRemoveNodeType(node.Type);
        block.Leave(node);
        node.Die();
    }

    public static QZ_NodeKey GetKeyWithNodeValue(QZ_NerraBoard board, NodeValue nodeValue) =>
        new() { Prop = board.InitProp.List.First(entry => entry.Prop.Value == nodeValue).Prop.Clone() };

    public static void AddValue(NodeValue nodeValue, Dictionary<NodeValue, int> nodeTypeDic, int count) =>
        nodeTypeDic[nodeValue] = nodeTypeDic.GetValueOrDefault(nodeValue) + count;

    /// <summary>The cells that are to start with the same colour, by the id of their group.</summary>
    public static Dictionary<int, List<QZ_NerraBlockInstance>> GetGroupDictionary(QZ_NerraBoard board) =>
        board.Blocks.Where(block => block.IsPresetGroup()).GroupBy(block => block.PresetGroupID).ToDictionary(group => group.Key, group => group.ToList());

    /// <summary>Gives the rest of the cell's group its colour. False when that makes tiles which pop together.</summary>
    public static bool PlaceSameGroupNode(
        QZ_NerraBoard board, Dictionary<int, List<QZ_NerraBlockInstance>> groupDic, QZ_NerraBlockInstance block)
    {
        if (!block.IsPresetGroup())
            return true;
        foreach (var other in groupDic[block.PresetGroupID])
        {
            if (other == block)
                continue;
            CancelNode(other);
            if (other.GenerateSpecificNode(GetKeyWithNodeValue(board, block.StayingNode!.Value)) is not { } node)
                continue;
            other.Stay(node);
            if (FormsGroup(other))
                return false;
        }
        return true;
    }

    public static void CancelSameGroupNode(Dictionary<int, List<QZ_NerraBlockInstance>> groupDic, QZ_NerraBlockInstance block)
    {
        if (block.IsPresetGroup())
            groupDic[block.PresetGroupID].ForEach(CancelNode);
        else
            CancelNode(block);
    }

    private static bool FormsGroup(QZ_NerraBlockInstance block) =>
        QZ_NerraPopGroupChanger.Instance.PeekGroup(block, out _) != null;
}
