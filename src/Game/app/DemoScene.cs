/// <summary>Shows what the engine can do, for the eye: open it with <c>./play --scene Demo</c>.</summary>
public static class DemoScene
{
    public static IEnumerable<SceneObject> Build()
    {
        yield return new SceneObject("Demo")
        {
            IsScreen = true,
            Components = { new Image { Sprite = Sprite.Plain, Color = "#58C4E8" } },
            Children =
            {
                new SceneObject("Panel") { Size = new(800, 400), Position = new(0, 300, 0), Components = { new Image { Sprite = Sprite.Plain, Color = "#FFF0D2" } } },
                new SceneObject("Turned") { Size = new(200, 200), Angle = 30, Components = { new Image { Sprite = Sprite.Plain, Color = "#F4474A", Alpha = 0.5f } } },
            },
        };
    }
}
