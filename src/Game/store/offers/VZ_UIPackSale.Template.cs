public sealed partial class VZ_UIPackSale
{
    public static SceneObject Template()
    {
        var time = Kit.Label("", 28, 136);
        var sign = new SceneObject("Sign") { Active = false, Children = { Kit.Decor("shop-pack-1", 0.5f).Swings(3, 2.4f), MapIcon.Plate(time, 160) } };
        // The component sits on the outer object, so hiding root switches off the sign but not the
        // object that runs the timer.
        return new SceneObject("PackSale") { Components = { new VZ_UIPackSale { root = sign, timer = time.Text } }, Children = { sign } };
    }
}
