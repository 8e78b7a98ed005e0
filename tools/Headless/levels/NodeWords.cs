/*
 * Reads nodes and layers from words for both grid cells and drop entries. The numbers behind a
 * node stay text, since CellKind takes one as hit points while DropWords may find a weight there
 * too.
 */
using Quarvel.LevelData;

namespace Headless;

/// <summary>Nodes in words: <c>KIND [colour] [numbers] [+ LAYER [number]]</c>.</summary>
public static class NodeWords
{
    /// <summary>Reads kind and colour, and gives back the numbers behind them.</summary>
    public static (QZ_NodeInitProp Node, string[] Numbers) Read(string text)
    {
        var words = Words.Split(text);
        if (words.Length == 0)
            throw new FormatException("A kind of node is missing.");
        var node = new QZ_NodeInitProp(Words.Name<NodeType>(words[0]), NodeValue.None);
        var next = 1;
        // A colour is optional and is told from a number by its first letter: "Nut 2" keeps
        // NodeValue.None and gives back "2".
        if (next < words.Length && char.IsLetter(words[next][0]))
        {
            node.Value = Words.Name<NodeValue>(words[next]);
            next++;
        }
        return (node, words[next..]);
    }

    public static QZ_PopableElementConfig Layer(string text)
    {
        var words = Words.Split(text);
        if (words.Length is 0 or > 2)
            throw new FormatException("A layer is a name and a number.");
        // A layer without a number gets 1.
        return new(Words.Name<PopableElementType>(words[0]), words.Length == 2 ? Words.Whole(words[1]) : 1);
    }

}
