using Quarvel.UI;

/// <summary>The scene in which levels are played.</summary>
public static class PuzzleGameScene
{
    /// <summary>Left of the screen, from where the board slides in.</summary>
    private const float Outside = -1500;

    /// <summary>The middle of the room that the display leaves to the board.</summary>
    private const float BetweenBars = -34;

    public static IEnumerable<SceneObject> Build()
    {
        var canvas = PuzzleStage.Build((view, top, shadows) => new QZ_GameMain
        {
            SceneType = ESceneType.GameOrmunMain,
            _gamePuzzleScene = view,
            TopLayer = top,
            ShadowLayer = shadows,
            Pools = PuzzlePools.All,
        });
        var panRoot = canvas.Find("OtherUI/PanRoot")!;
        panRoot.Position = new Vector3(Outside, BetweenBars, 0);
        panRoot.Find("BoardGroup")!.Children.Add(Area("TouchArea", new(1080, 1140)));

        // From the back: the inspector, the boards, the mask, the buttons of the display.
        var mask = Area("ClickMask", new(1080, 1920));
        mask.Components.Add(new Canvas { Order = CanvasOrder.ClickMask });
        mask.Active = false;
        var (display, inspector) = QZ_NerraHUD.Template(panRoot, mask);
        var ground = Area("LevelInspector", new(1080, 1920));
        ground.Components.Add(inspector);
        canvas.Children.Add([ground, mask, display]);
        ground.SetAsFirst();

        yield return Background();
        yield return canvas;
    }

    /// <summary>The meadow behind the board.</summary>
    public static SceneObject Background() => new("Background")
    {
        IsScreen = true,
        Components = { new Canvas { Order = CanvasOrder.Background }, Sides.Meadow() },
        Children =
        {
            new SceneObject("Picture")
            {
                Size = new(1080, 1920),
                Components = { new Image { Sprite = Kit.Art("puzzle-background"), TakesPointer = false } },
            },
        },
    };

    /// <summary>Takes touches and shows nothing.</summary>
    private static SceneObject Area(string name, Vector2 size) => new(name)
    {
        Size = size, Components = { new Image { Sprite = Sprite.Plain, Color = Color.Clear } },
    };
}
