/*
 * Turns the rows of the analytics filter into a QZ_Configuration. The Kind of a row chooses where
 * its statuses go: Source and UserId each set one list, Event and Property add an entry to theirs.
 * After the last row, both collected lists are checked for names that are missing or doubled.
 */
using Quarvel.Air.Analytics;
using static Quarvel.Air.Analytics.QZ_Configuration;

namespace Content;

/// <summary>A column for each back end, and a row for each event and property, for the user id and for the back end as a whole.</summary>
public static class FilterTable
{
    public const string File = "services/analytics-filter.csv";

    public static QZ_Configuration Read(string source, Problems problems)
    {
        var filter = new QZ_Configuration();
        CsvRows.Read(source, File, problems, row =>
        {
            // Enum.GetValues sorts by value, so SkipLast drops the highest member; each of the
            // others needs a column with its exact name.
            var statuses = Enum.GetValues<EAnalyticsSource>().SkipLast(1).Select(backEnd => new SourceStatus(backEnd, Status(row[$"{backEnd}"]))).ToList();
            switch (row["Kind"])
            {
                case "Source":
                    filter.SourceStatusList = statuses;
                    break;
                case "UserId":
                    filter.UserIdStatusList = statuses;
                    break;
                case "Event":
                    filter.EventStatusList.Add(new EventStatus(Words.Name<EEvent>(row["Name"]), statuses));
                    break;
                case "Property":
                    filter.PropertyStatusList.Add(new PropertyStatus(Words.Name<EProperty>(row["Name"]), statuses));
                    break;
                default:
                    throw new FormatException("a row is of the kind Source, UserId, Event or Property");
            }
        });
        CsvRows.ExpectEachOnce(filter.EventStatusList.Select(entry => entry.Event), EEvent.Count, File, problems);
        CsvRows.ExpectEachOnce(filter.PropertyStatusList.Select(entry => entry.Property), EProperty.Count, File, problems);
        return filter;
    }

    /// <summary>
    /// "deprecated" must be tested first, as Words.Yes knows only two answers.
    /// </summary>
    private static EStatus Status(string word) => word == "deprecated" ? EStatus.Deprecated : Words.Yes(word) ? EStatus.InService : EStatus.Never;
}
