/// <summary>A row of the table "ValueGroup": for one group of players, column k + 1 replaces value k.</summary>
public sealed class GDEValueGroupData
{
    public int id { get; init; }
    /// <summary>
    /// The number in the name is one more than the value it replaces: value_78 stands in for value
    /// 77, value_79 for value 78, and so on without a gap. Reading value 78 from this property
    /// would give the replacement of value 77. The 32 columns cover values 77 to 108; a value
    /// outside that range has no column here.
    /// </summary>
    public int value_78 { get; init; }
    public int value_79 { get; init; }
    public int value_80 { get; init; }
    public int value_81 { get; init; }
    public int value_82 { get; init; }
    public int value_83 { get; init; }
    public int value_84 { get; init; }
    public int value_85 { get; init; }
    public int value_86 { get; init; }
    public int value_87 { get; init; }
    public int value_88 { get; init; }
    public int value_89 { get; init; }
    public int value_90 { get; init; }
    public int value_91 { get; init; }
    public int value_92 { get; init; }
    public int value_93 { get; init; }
    public int value_94 { get; init; }
    public int value_95 { get; init; }
    public int value_96 { get; init; }
    public int value_97 { get; init; }
    public int value_98 { get; init; }
    public int value_99 { get; init; }
    public int value_100 { get; init; }
    public int value_101 { get; init; }
    public int value_102 { get; init; }
    public int value_103 { get; init; }
    public int value_104 { get; init; }
    public int value_105 { get; init; }
    public int value_106 { get; init; }
    public int value_107 { get; init; }
    public int value_108 { get; init; }
    /// <summary>
    /// Replaces value 108, the highest one covered; covering value 109 would take a property
    /// value_110.
    /// </summary>
    public int value_109 { get; init; }
}
