/// <summary>
/// Stores a quest as two lists and two numbers in a fixed order. Read adds the stored items to the
/// lists that a new quest brings along, behind anything its constructor put there.
/// </summary>
internal sealed class VZ_SaveType_Quest() : VZ_SaveType<VZ_Quest>("VZ_Quest")
{
    public override void Write(VZ_Quest value, VZ_SaveWriter writer)
    {
        writer.WriteList(value.Source);
        writer.WriteList(value.SourceCount);
        writer.Write(value.Bonus);
        writer.Write(value.canShowTicks);
    }

    public override VZ_Quest Read(VZ_SaveReader reader)
    {
        var quest = new VZ_Quest();
        reader.ReadList(quest.Source);
        reader.ReadList(quest.SourceCount);
        quest.Bonus = reader.Read<int>();
        quest.canShowTicks = reader.Read<long>();
        return quest;
    }
}
