using Quarvel.UI;

/// <summary>The scene in which levels are played.</summary>
public static class PuzzleGameScene
{
    /// <summary>Left of the screen, from where the board slides in.</summary>
    private const float Outside = -1500;

    public static IEnumerable<SceneObject> Build()
    {
        var canvas = PuzzleScene.Build((view, top, shadows) => new QZ_GameMain
        {
            SceneType = ESceneType.GameOrmunMain,
            _gamePuzzleScene = view,
            TopLayer = top,
            ShadowLayer = shadows,
            Pools = PuzzlePools.All,
            bSkipTurnable = true,
        });
        var panRoot = canvas.Find("OtherUI/PanRoot")!;
        panRoot.Position = new Vector3(Outside, 0, 0);
        panRoot.Find("BoardGroup")!.Children.Add(Area("TouchArea", new(1080, 1140)));

        var coinStart = new SceneObject("LastBonusCoinStart") { Position = new(0, 700, 0) };
        var coinEnd = new SceneObject("LastBonusCoinEnd") { Position = new(-400, 880, 0) };
        var mask = Area("ClickMask", new(1080, 1920));
        mask.Components.Add(new Canvas { Order = 75 });
        mask.Active = false;
        var inspector = Area("LevelInspector", new(1080, 1920));
        inspector.Components.Add(new QZ_LevelInspectorManager { LastBonusCoinStartPos = coinStart, LastBonusCoinEndPos = coinEnd, clickMask = mask });
        canvas.Children.Add([inspector, coinStart, coinEnd, mask]);
        inspector.SetAsFirst();
        canvas.Components.Add(new QZ_NerraHUD { PanRoot = panRoot });

        yield return new SceneObject("Background")
        {
            IsScreen = true,
            Components = { new Canvas { Order = -10 } },
            Children =
            {
                new SceneObject("Picture")
                {
                    Size = new(1080, 1920),
                    Components = { new Image { Sprite = Host.Current.Assets.Sprite("puzzle-background"), TakesPointer = false } },
                },
            },
        };
        yield return canvas;
    }

    /// <summary>Takes touches and shows nothing.</summary>
    private static SceneObject Area(string name, Vector2 size) => new(name)
    {
        Size = size, Components = { new Image { Sprite = Sprite.Plain, Color = Color.Clear } },
    };
}
