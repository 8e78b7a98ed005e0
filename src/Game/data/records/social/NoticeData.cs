/*
 * Holds a notice in the form that an archive exchanges and the save file keeps. Serialize passes
 * the texts and the attachment list through the archive, then derives the counts by item id from
 * that list. HadRead is left out of the archive.
 */
using System.Globalization;
using TamselFramework;

/// <summary>A notice from the server.</summary>
public sealed class NoticeData : ISerializable
{
    public string NoticeId = "";
    public string BeginTime = "";
    public string EndTime = "";
    public string Title = "";
    public string Content = "";
    public readonly List<Attachment> Attachments = [];

    /// <summary>The attachments' counts by item id; of the two only this is stored.</summary>
    public readonly Dictionary<string, int> AttachmentDict = [];

    public bool HadRead;

    public void Serialize(IArchive archive)
    {
        archive.DoSomething("NoticeId", ref NoticeId);
        archive.DoSomething("BeginTime", ref BeginTime);
        archive.DoSomething("EndTime", ref EndTime);
        archive.DoSomething("Title", ref Title);
        archive.DoSomething("Content", ref Content);
        archive.DoSomething("Attachment", Attachments);
        // Each item id must be new to the dictionary and each count a whole number, such as "3"
        // for 3, or Add or Parse throws.
        foreach (var attachment in Attachments)
            AttachmentDict.Add(attachment.ItemId, int.Parse(attachment.Count, CultureInfo.InvariantCulture));
    }
}
