/// <summary>The pictures of targets that no node on the board has.</summary>
public static class TargetPictures
{
    /// <summary>
    /// Each key becomes the template path "Puzzle/" plus the key, so "TargetIce" is made as
    /// "Puzzle/TargetIce" and shows "target-ice". A key must match the path by which its template
    /// is asked for.
    /// </summary>
    private static readonly Dictionary<string, string> sprites = new()
    {
        ["TargetIce"] = "target-ice",
        ["TargetPopsicle"] = "popsicle-tall",
        ["TargetGrass"] = "target-grass",
        ["TargetSpreadingIce"] = "spreading-ice",
        ["TargetJelly"] = "target-jelly",
        ["TargetChain"] = "target-chain",
        ["TargetChain2"] = "target-rope",
        ["TargetWaterDrop"] = "target-water-drop",
        ["TargetWaterDrop2"] = "target-chocolate-drop",
        ["TargetMusic"] = "music-note",
        ["TargetDiamond"] = "robot-4",
        ["TargetPizza"] = "pizza-slice",
    };

    public static void Register(Templates templates)
    {
        // The lambda keeps the sprite name of its own turn of the loop, and looks up the picture
        // and builds a new object only when it is called.
        foreach (var (name, sprite) in sprites)
            templates.Register("Puzzle/" + name, () => new SceneObject
            {
                Size = QZ_GameNerraBoard.BLOCK_SIZE,
                Components = { new Image { Sprite = Kit.Art(sprite), TakesPointer = false } },
            });
    }
}
