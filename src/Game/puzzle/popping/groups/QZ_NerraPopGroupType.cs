/// <summary>What set off a pop. Layers, nodes and views react to particular ones.</summary>
public enum QZ_NerraPopGroupType
{
    ClickDrumo = 0,
    PopSelf = 1,
    Item = 2,
    ItemMerge = 3,
    ItemAllColor = 4,
    ItemAllChanger = 5,
    Power = 6,
    FinalPop = 7,
    FakePop = 8,
    Plane = 9,
    WallPaper = 10,
}
