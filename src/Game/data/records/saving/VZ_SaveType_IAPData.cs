internal sealed class VZ_SaveType_IAPData() : VZ_SaveType<IAPData>("IAPData")
{
    public override void Write(IAPData value, VZ_SaveWriter writer)
    {
        writer.Write(value.State);
        writer.Write(value.Receipt);
        writer.Write(value.ItemID);
        writer.WriteDictionary(value.tokens);
    }

    /// <summary>The time of the last change is not stored: a receipt that was read counts as changed just now.</summary>
    public override IAPData Read(VZ_SaveReader reader)
    {
        var data = new IAPData
        {
            State = reader.Read<IAPData.IAPState>(),
            Receipt = reader.Read<string>(),
            ItemID = reader.Read<string>(),
        };
        reader.ReadDictionary(data.tokens);
        return data;
    }
}
