/*
 * Registers a builder for each of the two target prefabs, so that an item is made when its
 * template is asked for. Both go through Build, which joins picture, number, clip and an optional
 * tick into one object with a QZ_TargetItem; the large one also gets a tick and a ground.
 */
using Quarvel.UI.Common;

/// <summary>The two templates of a target: the small one of the display, and the large one that opens a level.</summary>
public static class TargetItemTemplates
{
    /// <summary>The clip of a goal's tick when the level is won.</summary>
    public const string TickJumps = "jump";

    private const float Length = 0.4f;

    public static void Register(Templates templates)
    {
        templates.Register("Prefabs/UI/TargetItem", () => Build(new(190, 210), 150, 64, new(0, 16), new(44, -66), null));
        templates.Register("Prefabs/UI/PuzzleHUD/TargetItemWithCheck", () =>
        {
            // Made before Build, because the component takes its tick at creation. It stays hidden
            // until SetChecked shows it.
            var check = Kit.Picture("check", 0.86f).At(46, -32);
            var jump = new Clip(TickJumps, 0.8f)
                .Y("", (0, 0), (0.2f, 56), (0.4f, 0), (0.56f, 24), (0.72f, 0)).Turn("", (0, 0), (0.2f, 16), (0.56f, -10), (0.8f, 0))
                .Scale("", (0, 1), (0.2f, 1.7f), (0.4f, 1.05f), (0.56f, 1.35f), (0.8f, 1));
            check.Components.Add(new ClipPlayer { Clips = { new Clip("in", 0.35f).Scale("", (0, 0), (0.2f, 1.3f), (0.35f, 1)), jump } });
            check.Active = false;
            var item = Build(new(170, 136), 104, 48, new(0, 10), new(43, -40), check);
            var ground = Kit.Board("inset", 170, 136);
            item.Children.Add(ground);
            // Added last but moved to the front of the children, so that it lies behind picture,
            // number and tick.
            ground.SetAsFirst();
            return item;
        });
    }

    private static SceneObject Build(Vector2 size, float icon, float number, Vector2 iconPlace, Vector2 numberPlace, SceneObject? check)
    {
        var image = new Image { TakesPointer = false };
        var text = Kit.Label("", number, size.X * 0.6f).At(numberPlace.X, numberPlace.Y);
        // The clip finds its parts by name: this one and "Icon" below must match the names in its
        // Scale tracks.
        text.Name = "Number";
        var animation = new ClipPlayer
        {
            PlaysOnShow = false,
            Clips =
            {
                new Clip("TargetCollectA1", Length)
                    .Scale("Icon", (0, 1), (0.08f, 1.2f), (0.2f, 0.95f), (Length, 1))
                    .Scale("Number", (0, 1), (0.1f, 1.25f), (0.25f, 0.97f), (Length, 1)),
            },
        };
        // The same player is both a component of the object and the targetAnim that
        // SetTargetNumber plays.
        var item = new SceneObject
        {
            Size = size,
            Components = { new QZ_TargetItem { targetImage = image, targetNumber = text.Text, targetAnim = animation, targetCheck = check }, animation },
            Children = { new SceneObject("Icon") { Size = new(icon), Position = new(iconPlace, 0), Components = { image } }, text },
        };
        if (check != null)
            item.Children.Add(check);
        return item;
    }
}
