/// <summary>
/// Looks up notices by number and turns them into translated text for display.
/// </summary>
public sealed class VZ_GameNoticeManager : SimpleSingleton<VZ_GameNoticeManager>
{
    public const string SchemaNotice = "Notice";
    public const string LogTag = "[VZ_GameNoticeManager]";

    public Table<GDENoticeData, VZ_GameDataNotice> NoticeDic { get; } = new(SchemaNotice);

    public VZ_GameDataNotice? GetItem(int i) => NoticeDic.FindOrLog(i, LogTag + " sheet error key is {0}");

    /// <summary>The translated text, with {0} replaced by the parameter if there is one.</summary>
    public string GetInfo(int notice, string? param0)
    {
        // The range check comes first, so a number past the end gives an empty text without
        // reaching the logging lookup.
        if (notice >= NoticeDic.Count || GetItem(notice) is not { } row)
            return "";
        var text = TranslateManager.Instance.Translate(row.Desc);
        // Without a parameter, a {0} in the text stays as it is.
        return string.IsNullOrEmpty(param0) ? text : text.Replace("{0}", param0);
    }
}
