namespace Quarvel.LevelData;

/// <summary>When a control acts: from so many failures on, then each time so many more have come.</summary>
public sealed class QZ_DifficultyControler
{
    public bool On;
    public int FailedTime;
    public int CDTime;
}

/// <summary>Gives the first colours of the start fill fixed shares.</summary>
public sealed class DropControl
{
    public QZ_DifficultyControler Controler = new();
    public List<float> DropControlList = [];
}

/// <summary>Lays an item on the start board.</summary>
public sealed class ItemControl
{
    public QZ_DifficultyControler Controler = new();
    public List<ItemTypeProp> ItemControlList = [];
}

public sealed class ItemTypeProp
{
    public NodeType ItemType = NodeType.None;
    public float Weight;
}

public sealed class PlaneControl
{
    public QZ_DifficultyControler Controler = new();
    public List<int> PlaneIDList = [];
}
