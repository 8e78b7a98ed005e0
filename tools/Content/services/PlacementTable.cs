/*
 * Reads ad units and placements from one table into a QZ_PlacementConfig. A row with an empty
 * Placement cell describes a unit, any other a placement that refers to a unit by name. Values
 * that break a rule throw a FormatException from within the row callback, and ids are checked for
 * completeness once all rows are in.
 */
using Quarvel.Air.Monetization;

namespace Content;

/// <summary>A row for each unit of ads and one for each placement.</summary>
public static class PlacementTable
{
    public const string File = "services/placements.csv";

    public static QZ_PlacementConfig Read(string source, Problems problems)
    {
        var config = new QZ_PlacementConfig();
        CsvRows.Read(source, File, problems, row =>
        {
            if (row["Placement"] == "")
                config.AdUnits.Add(ReadUnit(row));
            else
                config.Placements.Add(ReadPlacement(row));
        });
        CsvRows.ExpectEachOnce(config.AdUnits.Select(unit => unit.Id), EAdUnit.Count, File, problems);
        CsvRows.ExpectEachOnce(config.Placements.Select(placement => placement.Id), EPlacement.Count, File, problems);
        return config;
    }

    /// <summary>
    /// Cool-down and limit must both be zero or both be set: a CD of 30 with a DailyLimit of 0 is
    /// refused.
    /// </summary>
    private static AdUnit ReadUnit(IReadOnlyDictionary<string, string> row)
    {
        var unit = new AdUnit { Id = Unit(row), Enabled = Words.Yes(row["Enabled"]), DailyLimit = Count(row["DailyLimit"]), CD = Count(row["CD"]) };
        if (Count(row["ProtectLevel"]) != 0)
            throw new FormatException("only a placement has a ProtectLevel");
        // The day of a count is read from the time of the cool-down, so both must lie in the same slots.
        return unit.CD == 0 == (unit.DailyLimit == 0) ? unit : throw new FormatException("a unit has both a cool-down and a limit, or neither");
    }

    private static Placement ReadPlacement(IReadOnlyDictionary<string, string> row) => new()
    {
        Id = Words.Name<EPlacement>(row["Placement"]),
        AdUnitId = Unit(row),
        Enabled = Words.Yes(row["Enabled"]),
        ProtectLevel = Count(row["ProtectLevel"]),
        DailyLimit = Count(row["DailyLimit"]),
        CD = Count(row["CD"]),
    };

    /// <summary>
    /// EAdUnit.Count is itself a name the enum knows, so the comparison is needed to keep it from
    /// passing as a unit.
    /// </summary>
    private static EAdUnit Unit(IReadOnlyDictionary<string, string> row) =>
        Words.Name<EAdUnit>(row["Unit"]) is var unit and < EAdUnit.Count ? unit : throw new FormatException($"There is no unit '{row["Unit"]}'.");

    /// <summary>
    /// The sign is tested before the cast, which would turn -1 into 4294967295.
    /// </summary>
    private static uint Count(string word) => Words.Whole(word) is var count and >= 0 ? (uint)count : throw new FormatException($"'{word}' is below 0.");
}
