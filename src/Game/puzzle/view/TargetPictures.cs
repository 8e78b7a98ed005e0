/// <summary>The pictures of targets that no node on the board has.</summary>
public static class TargetPictures
{
    private static readonly Dictionary<string, string> sprites = new()
    {
        ["TargetIce"] = "obstacle-ice-1",
        ["TargetPopsicle"] = "popsicle-tall",
        ["TargetGrass"] = "grass-1",
        ["TargetSpreadingIce"] = "spreading-ice",
        ["TargetJelly"] = "jelly-1",
        ["TargetChain"] = "chain-1",
        ["TargetChain2"] = "rope-1",
        ["TargetWaterDrop"] = "water-drop",
        ["TargetWaterDrop2"] = "chocolate-drop",
        ["TargetMusic"] = "music-note",
        ["TargetDiamond"] = "robot-4",
        ["TargetPizza"] = "pizza-slice",
    };

    public static void Register(Templates templates)
    {
        foreach (var (name, sprite) in sprites)
            templates.Register("Puzzle/" + name, () => new SceneObject
            {
                Size = QZ_GameNerraBoard.BLOCK_SIZE,
                Components = { new Image { Sprite = Host.Current.Assets.Sprite(sprite), TakesPointer = false } },
            });
    }
}
