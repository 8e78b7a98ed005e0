/// <summary>The rule table: one row for each kind that makes a node.</summary>
public sealed class QZ_NodeBasicPropList
{
    public const string PROP_FILE_PATH = "Puzzle/Config/BasicNodeProp";

    public QZ_NodeBasicProp[] props = [];
}
