using Quarvel.LevelData;

namespace Headless;

/// <summary>
/// What one character of a grid stands for: <c>KIND [colour] [hit points] [+ LAYER [number]] [, FIELD value]</c>, or a
/// known character in place of the kind.
/// </summary>
public sealed class CellKind(BlockData model, int line)
{
    /// <summary>The line that explains the character, 0 for those that need none.</summary>
    public int Line { get; } = line;

    public static CellKind Known(string description) => new(Base(description), 0);

    public static CellKind Read(string text, int line)
    {
        var parts = Words.Split(text, ',');
        if (parts.Length == 0)
            throw new FormatException("The cell is not described.");
        var layers = Words.Split(parts[0], '+');
        var cell = Base(GridText.Known.FirstOrDefault(known => known.Value.ToString() == layers[0]).Key ?? layers[0]);
        cell.BlockStatus = [.. layers[1..].Select(NodeWords.Layer)];
        foreach (var part in parts[1..])
        {
            var (field, value) = Words.First(part);
            RecordFields.Set(cell, field, value);
        }
        return new CellKind(cell, line);
    }

    public BlockData Make()
    {
        var cell = new BlockData();
        cell.Copy(model);
        (cell.NodeGroupID, cell.JigsawGroupId, cell.VineId) = (model.NodeGroupID, model.JigsawGroupId, model.VineId);
        (cell.TeleType, cell.TeleGroup) = (model.TeleType, model.TeleGroup);
        (cell.TeleportInGroup, cell.TeleportOutGroup) = (model.TeleportInGroup, model.TeleportOutGroup);
        return cell;
    }

    /// <summary>The words with which <see cref="Read"/> gives the same cell.</summary>
    public static string Write(BlockData cell)
    {
        var node = cell switch
        {
            { Generating: true } => "g",
            { InvalidBlock: true } => ".",
            { InitProp: { Type: NodeType.Normal, Value: NodeValue.None, HitPoint: 1 } } => "*",
            _ => cell.InitProp.ToString(),
        };
        var layers = cell.BlockStatus!.Select(layer => $" + {layer.Type} {layer.Param}");
        var fields = RecordFields.Changed(cell, new BlockData(), nameof(BlockData.InvalidBlock), nameof(BlockData.Generating));
        return node + string.Concat(layers) + string.Concat(fields.Select(field => $", {field}"));
    }

    private static BlockData Base(string node)
    {
        switch (node)
        {
            case ".":
                return new BlockData { InvalidBlock = true };
            case "*":
                return new BlockData();
            case "g":
                // The start fill asks generator cells too, so they name no node.
                return new BlockData { Generating = true, InitProp = new(NodeType.None, NodeValue.None) };
        }
        var (prop, numbers) = NodeWords.Read(node);
        if (numbers.Length > 1)
            throw new FormatException("A node has one number, its hit points.");
        prop.HitPoint = numbers.Length == 1 ? Words.Whole(numbers[0]) : 1;
        return new BlockData { InitProp = prop };
    }
}
