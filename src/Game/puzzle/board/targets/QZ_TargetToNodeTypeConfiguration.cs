/*
 * Translates between the targets of a level and the nodes on the board, in both directions. From
 * target to node, the three lookups go through Row into a table that Load reads from the
 * configuration file and that is kept per host. From node to target, GetTargetType decides by
 * switches in the code and never reads that table. A new kind of target may therefore need both a
 * row in the file and a case here, and the two have to agree.
 */
using VeskarUtils;

/// <summary>Which nodes a target counts, which picture it has, and for which target a node counts.</summary>
public static class QZ_TargetToNodeTypeConfiguration
{
    public const string CONFIG_PATH = "Config/Puzzle/TargetToNodeTypeConfig";

    /// <summary>
    /// Read-only holds for the reference alone: Row adds entries to the dictionary for targets that
    /// the file lacks.
    /// </summary>
    private static readonly PerHost<Dictionary<QZ_GameTargetType, TargetToNodeTypeConfigData>> _sConfigDic = new(Load);

    /// <summary>
    /// Gives NodeType.None for a target without a row, after Row has logged it; the two lookups
    /// below fall back on their field defaults in the same way.
    /// </summary>
    public static NodeType TargetToNodeType(QZ_GameTargetType type) => Row(type).NodeType;

    public static NodeValue TargetToNodeValue(QZ_GameTargetType type) => Row(type).NodeValue;

    public static string TargetToPicName(QZ_GameTargetType type) => Row(type).TargetPicName;

    /// <summary>The target for which a node counts, or None.</summary>
    public static QZ_GameTargetType GetTargetType(QZ_NerraNodeInstance node) => node.Type switch
    {
        // A drum counts by its notes, not by itself.
        NodeType.MusicDrum => QZ_GameTargetType.None,
        NodeType.H1 or NodeType.V1 or NodeType.Area3 or NodeType.All when CountsAnyItem() => QZ_GameTargetType.ItemAnyItem,
        NodeType.Normal => ColourTarget(node.Value),
        NodeType.DiscolorBall => QZ_GameTargetType.DiscolorBall,
        _ => NodeTarget(node.Type),
    };

    /// <summary>
    /// Only the yes or no is used, the position is dropped. On yes, all four item kinds count as
    /// ItemAnyItem; on no, they reach NodeTarget, where for example H1 becomes ItemHV and Area3
    /// becomes ItemArea.
    /// </summary>
    private static bool CountsAnyItem() => QZ_GameMain.GetTargetPosition(QZ_GameTargetType.ItemAnyItem, out _);

    /// <summary>
    /// Names do not always match across the two enums, as with LockedNone and Cake, so each pair is
    /// written out. Kinds without a case, such as Cross, count for no target.
    /// </summary>
    private static QZ_GameTargetType NodeTarget(NodeType type) => type switch
    {
        NodeType.DropCollect => QZ_GameTargetType.DropCollect,
        NodeType.DropCollect2 => QZ_GameTargetType.DropCollect2,
        NodeType.DropCollect3 => QZ_GameTargetType.DropCollect3,
        NodeType.DropCollect4 => QZ_GameTargetType.DropCollect4,
        NodeType.LockedNone => QZ_GameTargetType.Cake,
        NodeType.LockedNoneBrick => QZ_GameTargetType.CakeBrick,
        NodeType.SafeBox => QZ_GameTargetType.SafeBox,
        NodeType.PropBlocker => QZ_GameTargetType.PropBlocker,
        NodeType.All => QZ_GameTargetType.ItemAll,
        NodeType.H1 or NodeType.V1 => QZ_GameTargetType.ItemHV,
        NodeType.Area3 => QZ_GameTargetType.ItemArea,
        NodeType.Foam => QZ_GameTargetType.Foam,
        NodeType.Nut => QZ_GameTargetType.Nut,
        NodeType.CoinNut => QZ_GameTargetType.CoinNut,
        NodeType.CashNut => QZ_GameTargetType.CashNut,
        NodeType.DogRock => QZ_GameTargetType.DogRock,
        NodeType.Cherry => QZ_GameTargetType.Cherry,
        NodeType.Paint => QZ_GameTargetType.Paint,
        NodeType.MusicBox => QZ_GameTargetType.MusicBox,
        NodeType.PCornPiece => QZ_GameTargetType.PopCorn,
        NodeType.ColoredBall => QZ_GameTargetType.ColoredBall,
        NodeType.ColoredCake => QZ_GameTargetType.ColoredCake,
        _ => QZ_GameTargetType.None,
    };

    /// <summary>
    /// Maps by name because the numbers of the two enums differ. A tile with NodeValue.None ends in
    /// the last case and counts for nothing.
    /// </summary>
    private static QZ_GameTargetType ColourTarget(NodeValue colour) => colour switch
    {
        NodeValue.Blue => QZ_GameTargetType.Blue,
        NodeValue.Green => QZ_GameTargetType.Green,
        NodeValue.Yellow => QZ_GameTargetType.Yellow,
        NodeValue.Red => QZ_GameTargetType.Red,
        NodeValue.Cyan => QZ_GameTargetType.Cyan,
        NodeValue.Purple => QZ_GameTargetType.Purple,
        _ => QZ_GameTargetType.None,
    };

    private static TargetToNodeTypeConfigData Row(QZ_GameTargetType type)
    {
        if (_sConfigDic.Value.TryGetValue(type, out var row))
            return row;
        Host.Current.Log.Error($"[QZ_TargetToNodeTypeConfiguration] No row for the target {type}");
        // Stores a default row and returns it in one step. The next question for the same target
        // finds it, so a missing row is logged once and not at each lookup.
        return _sConfigDic.Value[type] = new TargetToNodeTypeConfigData { TargetType = type };
    }

    private static Dictionary<QZ_GameTargetType, TargetToNodeTypeConfigData> Load()
    {
        var rows = new Dictionary<QZ_GameTargetType, TargetToNodeTypeConfigData>();
        // A null result is taken as no rows: the table is then empty and each target gets its
        // default from Row. TryAdd leaves the first row of a target in place when another follows.
        foreach (var row in CSVReader.ParseCSVFile<TargetToNodeTypeConfigData>(CONFIG_PATH, 4) ?? [])
            if (!rows.TryAdd(row.TargetType, row))
                Host.Current.Log.Error($"[QZ_TargetToNodeTypeConfiguration] Two rows for the target {row.TargetType}; the first one holds");
        return rows;
    }

    /// <summary>
    /// The field defaults matter beyond parsing, since Row makes an instance that never goes
    /// through ParseData.
    /// </summary>
    public sealed class TargetToNodeTypeConfigData : CSVData
    {
        public QZ_GameTargetType TargetType;
        public NodeType NodeType = NodeType.None;
        public NodeValue NodeValue = NodeValue.None;
        public string TargetPicName = "";

        /// <summary>
        /// Columns are asked for by header, and two headers differ from their fields:
        /// GameTargetType fills TargetType, and PicName fills TargetPicName. Renaming a column in
        /// the file means changing the text here.
        /// </summary>
        public override void ParseData(long index, int fieldCount, string[] headers, string[] values)
        {
            TargetType = ReadEnum<QZ_GameTargetType>("GameTargetType", headers, values);
            NodeType = ReadEnum<NodeType>("NodeType", headers, values);
            NodeValue = ReadEnum<NodeValue>("NodeValue", headers, values);
            TargetPicName = ReadString("PicName", headers, values);
        }

        /// <summary>
        /// Plays no part in the lookups here, as Load files the rows under TargetType.
        /// </summary>
        public override string GetPrimaryKeyValue() => "";
    }
}
