using VeskarUtils;

/// <summary>A sheet that is loaded into a list and then indexed.</summary>
public abstract class BaseCSVSheet
{
    public virtual void Init() { }

    public virtual void InitDataList() { }

    public virtual void InitDictionary() { }

    protected static List<T>? LoadSheet<T>(string path, int count) where T : CSVData, new() => CSVReader.ParseCSVFile<T>(path, count);
}
