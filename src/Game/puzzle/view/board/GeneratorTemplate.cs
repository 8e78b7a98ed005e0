/// <summary>The marker of a generator that shows what it will bring.</summary>
public static class GeneratorTemplate
{
    public static void Register(Templates templates) => templates.Register("Puzzle/Generator", () =>
    {
        // The same Image objects go into the groups, which place them, and into the component's
        // fields, through which it reaches them. Separate copies would leave the component
        // changing pictures that are not in the tree.
        Image[] two = [Picture(), Picture()], three = [Picture(), Picture(), Picture()];
        var one = Picture();
        // With the factor 0.7 in Group the scales become 0.7, 0.42 and 0.315. Three pictures at
        // -112, 0 and 112 thus stand about 35 apart, which keeps them within the cell of 112.
        var (oneGroup, twoGroup, threeGroup) = (Group("One", 1, one), Group("Two", 0.6f, two), Group("Three", 0.45f, three));
        var rotate = new SceneObject("Rotate")
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components = { new Image { Sprite = Kit.Art("generator-chute"), TakesPointer = false } },
        };
        // The chute is the first child, so the pictures lie over it.
        return new SceneObject
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameBlockGenerator
                {
                    RotateGroup = rotate, OneItemGroup = oneGroup, TwoItemGroup = twoGroup, ThreeItemGroup = threeGroup,
                    OneItem = one, TwoItems = two, ThreeItems = three,
                },
            },
            Children = { rotate, oneGroup, twoGroup, threeGroup },
        };
    });

    /// <summary>
    /// Has no sprite when made, and lets the pointer through to what lies below.
    /// </summary>
    private static Image Picture() => new() { TakesPointer = false };

    /// <summary>The pictures side by side, small enough to fit.</summary>
    private static SceneObject Group(string name, float scale, params Image[] images) => new(name)
    {
        Scale = new(scale * 0.7f, scale * 0.7f, 1),
        Children =
        {
            images.Select((image, i) => new SceneObject("Item" + i)
            {
                Position = new((i - (images.Length - 1) / 2f) * QZ_GameNerraBoard.BLOCK_SIZE.X, 0, 0),
                Components = { image },
            }),
        },
    };
}
