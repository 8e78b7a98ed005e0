public sealed partial class VZ_UIPackSale
{
    public static SceneObject Template()
    {
        var time = Kit.Label("", 28, 136).Tinted(Kit.Pale);
        var plate = Kit.Board("timer", 160, 46);
        plate.Children.Add(time);
        var sign = new SceneObject("Sign") { Active = false, Children = { Kit.Decor("shop-pack-1", 0.5f).Swings(3, 2.4f), plate.At(0, -86) } };
        return new SceneObject("PackSale") { Components = { new VZ_UIPackSale { root = sign, timer = time.Text } }, Children = { sign } };
    }
}
