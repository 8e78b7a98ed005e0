/*
 * Turns one entry of a drop set from text into a DropSetTypeData and back. Read goes by the first
 * word: set and collect have their own form, shown marks the entry that the rest of the text
 * describes, and anything else is taken as a node, whose words NodeWords reads. The order of the
 * set decides what numbers a node may have: by probability it must end with a weight, otherwise it
 * may have none. Read and Write therefore need the same order for the same set.
 */
using System.Globalization;
using Quarvel.LevelData;

namespace Headless;

/// <summary>
/// The entries of a drop set: a node with its weight (<c>Normal Red 60</c>, <c>Nut 2 10 + ...</c>), another set
/// (<c>set 4</c>), or a collectable that comes at its own pace (<c>collect DropCollect 1</c>, the number being its id).
/// <c>shown</c> before an entry puts it on the generator's marker.
/// </summary>
public static class DropWords
{
    public static DropSetTypeData Read(string text, DropSetBaseType order)
    {
        var (word, rest) = Words.First(text);
        if (word == "set")
            return new DropSetTypeData { Type = DropSetSubType.Group, GroupID = Words.Whole(rest) };
        if (word == "shown")
        {
            // The rest is read as an entry of its own. Both configurations get the mark, because
            // Write takes it from the one that belongs to the entry's type.
            var shown = Read(rest, order);
            shown.ProbilityData.ShouldHighlight = shown.DropCollectConfig.ShouldHighlight = true;
            return shown;
        }
        return word == "collect" ? ReadCollectable(rest) : ReadNode(text, order);
    }

    public static string Write(DropSetTypeData entry, DropSetBaseType order) => entry.Type switch
    {
        DropSetSubType.Group => $"set {entry.GroupID}",
        DropSetSubType.DropCollect =>
            $"{Shown(entry.DropCollectConfig.ShouldHighlight)}collect {entry.DropCollectConfig.Prop.Type} {entry.DropCollectConfig.ID}",
        _ => WriteNode(entry.ProbilityData, order),
    };

    private static DropSetTypeData ReadCollectable(string text)
    {
        var (kind, id) = Words.First(text);
        return new DropSetTypeData
        {
            Type = DropSetSubType.DropCollect,
            DropCollectConfig = new() { Prop = new(Words.Name<NodeType>(kind), NodeValue.None), ID = Words.Whole(id) },
        };
    }

    private static DropSetTypeData ReadNode(string text, DropSetBaseType order)
    {
        var parts = Words.Split(text, '+');
        var (prop, numbers) = NodeWords.Read(parts[0]);
        var drop = new DropProp(prop, 1, parts[1..].Select(NodeWords.Layer));
        if (order == DropSetBaseType.Probability)
        {
            if (numbers.Length is 0 or > 2)
                throw new FormatException("A weighted entry ends with its weight, or with hit points and weight.");
            // The weight stands last and is taken off before hit points are looked for: "Nut 2 10"
            // gives weight 10 and leaves 2 as hit points, "Normal Red 60" leaves nothing.
            drop.ForceWeight = Words.Number(numbers[^1]);
            numbers = numbers[..^1];
        }
        if (numbers.Length > 0)
            prop.HitPoint = order == DropSetBaseType.Probability
                ? Words.Whole(numbers[0])
                : throw new FormatException("Entries that come in turn have no numbers.");
        return new DropSetTypeData { Type = DropSetSubType.Node, ProbilityData = drop };
    }

    private static string WriteNode(DropProp drop, DropSetBaseType order)
    {
        // The invariant culture writes the decimal point that Words.Number expects, whatever the
        // system's language.
        var weight = order == DropSetBaseType.Probability ? " " + drop.ForceWeight.ToString(CultureInfo.InvariantCulture) : "";
        return $"{Shown(drop.ShouldHighlight)}{drop.Prop}{weight}{string.Concat(drop.ExtraConfigs.Select(layer => $" + {layer.Type} {layer.Param}"))}";
    }

    private static string Shown(bool shown) => shown ? "shown " : "";
}
