/// <summary>
/// Stores a notice as five texts, the attachment counts and the read flag, with no names between
/// them, so both methods have to keep the same order and types.
/// </summary>
internal sealed class VZ_SaveType_NoticeData() : VZ_SaveType<NoticeData>("NoticeData")
{
    public override void Write(NoticeData value, VZ_SaveWriter writer)
    {
        writer.Write(value.NoticeId);
        writer.Write(value.BeginTime);
        writer.Write(value.EndTime);
        writer.Write(value.Title);
        writer.Write(value.Content);
        writer.WriteDictionary(value.AttachmentDict);
        writer.Write(value.HadRead);
    }

    public override NoticeData Read(VZ_SaveReader reader)
    {
        var notice = new NoticeData
        {
            NoticeId = reader.Read<string>(),
            BeginTime = reader.Read<string>(),
            EndTime = reader.Read<string>(),
            Title = reader.Read<string>(),
            Content = reader.Read<string>(),
        };
        // Fills the notice's own readonly dictionary, and stands between Content and HadRead
        // because each read moves the stream on.
        reader.ReadDictionary(notice.AttachmentDict);
        notice.HadRead = reader.Read<bool>();
        return notice;
    }
}
