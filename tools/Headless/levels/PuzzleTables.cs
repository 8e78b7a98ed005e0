/*
 * Loads the puzzle's two CSV tables and answers questions about them: which kinds of node have
 * rules, which of these fall, and which targets exist. Read is the way to a filled instance; it
 * goes through the node rules and then the targets, and passes the same Problems to both. Names
 * are checked against the enums while reading, so a misspelt one ends in a FormatException instead
 * of a missing rule later.
 */
namespace Headless;

/// <summary>The two tables of the puzzle: the rules of each kind of node, and the targets.</summary>
public sealed class PuzzleTables
{
    public const string NodeRulesFile = "puzzle/node-rules.csv";
    public const string TargetsFile = "puzzle/targets.csv";

    /// <summary>Kinds that only stand for something else. No node is ever made of them.</summary>
    private static readonly NodeType[] NeverMade =
    [
        NodeType.None, NodeType.HV1, NodeType.Merged_All_Changing, NodeType.Preset,
        NodeType.FoodBag1, NodeType.FoodBag2, NodeType.Count,
    ];

    private readonly Dictionary<NodeType, QZ_NodeBasicProp> nodes = [];
    private readonly HashSet<QZ_GameTargetType> targets = [];

    /// <summary>One row for each kind, in the order of their numbers.</summary>
    public QZ_NodeBasicPropList Nodes => new() { props = [.. nodes.Values.OrderBy(rule => rule.NodeType)] };

    public bool IsMade(NodeType kind) => nodes.ContainsKey(kind);

    /// <summary>
    /// A kind without a row can't fall; it is no error to ask for it.
    /// </summary>
    public bool CanFall(NodeType kind) => nodes.TryGetValue(kind, out var rule) && rule.CanDrop;

    public bool HasTarget(QZ_GameTargetType target) => targets.Contains(target);

    public static PuzzleTables Read(string source, Problems problems)
    {
        var tables = new PuzzleTables();
        tables.ReadNodes(source, problems);
        tables.ReadTargets(source, problems);
        return tables;
    }

    private void ReadNodes(string source, Problems problems)
    {
        CsvRows.Read(source, NodeRulesFile, problems, row =>
        {
            // One row may give the same rules to several kinds, each with a record of its own. The
            // rule is built before TryAdd runs, so a bad value in the row throws before that kind
            // is stored.
            foreach (var kind in Words.Split(row["Kinds"]))
                if (!nodes.TryAdd(Words.Name<NodeType>(kind), Rule(Words.Name<NodeType>(kind), row)))
                    throw new FormatException($"{kind} has rules already");
        });
        foreach (var kind in Enum.GetValues<NodeType>().Except(NeverMade).Except(nodes.Keys))
            problems.Add(NodeRulesFile, 0, $"{kind} has no rules");
    }

    private static QZ_NodeBasicProp Rule(NodeType kind, IReadOnlyDictionary<string, string> row) => new()
    {
        NodeType = kind,
        PopMethod = Causes(row["PopMethod"]),
        PopMethodTypeByNeighBour = Causes(row["PopMethodTypeByNeighBour"]),
        CanPopNeighBour = Words.Yes(row["CanPopNeighBour"]),
        CanMove = Words.Yes(row["CanMove"]),
        CanDrop = Words.Yes(row["CanDrop"]),
        CanShuffle = Words.Yes(row["CanShuffle"]),
        PopableType = Words.Name<PopableElementType>(row["PopableType"]),
    };

    /// <summary>
    /// Names separated by one space are combined as flags, so "A B" becomes None | A | B. An empty
    /// cell or a double space yields an empty name, which Words.Name refuses; a cell without causes
    /// has to say None.
    /// </summary>
    private static EliminateType Causes(string names) =>
        names.Split(' ').Aggregate(EliminateType.None, (all, name) => all | Words.Name<EliminateType>(name));

    /// <summary>The first record is for notes.</summary>
    private void ReadTargets(string source, Problems problems) => CsvRows.Read(source, TargetsFile, problems, skipped: 1, take: row =>
    {
        if (!targets.Add(Words.Name<QZ_GameTargetType>(row["GameTargetType"])))
            throw new FormatException("this target has a row already");
        // The results are dropped on purpose: these two calls are here for the exception they
        // throw when a name is unknown.
        Words.Name<NodeType>(row["NodeType"]);
        Words.Name<NodeValue>(row["NodeValue"]);
    });
}
