/// <summary>A map of the levels to scroll through: the page with the player's level, and one page below and above it.</summary>
public sealed class VZ_UIDefaultLoading : Component
{
    public const string Path = "UI/map/DefaultLoading";

    private readonly List<VZ_UIGameSceneView> m_CurSceneList = new(3);
    private LevelPages pages = null!;
    private bool inited;

    /// <summary>Up to this cleared level, the foot of the map is cut off by the offset, since it has no buttons.</summary>
    public int Content_Buttom_Condition { get; init; } = 10;
    public float Content_Buttom_Offset { get; init; } = 512;

    public required SceneObject content { get; init; }
    public required ScrollView view { get; init; }
    public required SceneObject Train { get; init; }

    /// <summary>Each builds a page, from the lowest up.</summary>
    public required IReadOnlyList<Func<SceneObject>> m_SceneList { get; init; }

    /// <summary>From the units of a page to those of the map.</summary>
    public float MapScale { get; init; } = 1.5f;
    public float Scale { get; init; } = 1;

    /// <summary>The buttons that the first page lacks in pass 0.</summary>
    public int MAP_DELETEBUTTON_COUNT { get; init; } = 2;

    /// <summary>Over all page templates.</summary>
    public int buttonCount => pages.ButtonCount;

    private static int Cleared => VZ_UserStatusManager.Instance.GetClearedLevel();

    private SceneObject? TargetButton => m_CurSceneList.Select(static page => page.GetTargetButton()).FirstOrDefault(static button => button != null);

    public static SceneObject Template()
    {
        var train = MapTrain.Template();
        var content = Kit.Group("Content", train);
        var scroll = new ScrollView { Content = content };
        var map = new VZ_UIDefaultLoading
        {
            content = content,
            view = scroll,
            Train = train,
            MapScale = 1,
            m_SceneList =
            [
                static () => VZ_UIGameSceneView.Template(buttons: 10, rows: 4, firstLandmark: 0),
                static () => VZ_UIGameSceneView.Template(buttons: 12, rows: 6, firstLandmark: 4),
                static () => VZ_UIGameSceneView.Template(buttons: 8, rows: 4, firstLandmark: 2),
            ],
        };
        return new SceneObject("LevelMap")
        {
            Stretch = 0, Components = { new Image { Sprite = Sprite.Plain, Color = "#86D07A" }, scroll, map }, Children = { content },
        };
    }

    /// <summary>The pass through the pages in which the level after this one lies.</summary>
    public int GetTargetTrain(int level) => pages.Pass(level);

    public int GetTargetPage(int level) => pages.Page(level);

    /// <summary>The first level of the three pages that are shown around this one.</summary>
    public int GetStartLevel(int page, int pass) => pages.StartOfPageBefore(page, pass);

    public float GetContentOffset(int page, int pass, int level) => level <= Content_Buttom_Condition ? Content_Buttom_Offset : 0;

    /// <summary>Brings the level to play into the middle of the view, and lets the train roll up to it.</summary>
    public void OpenGameMap()
    {
        Train.Active = true;
        if (TargetButton is not { } button)
        {
            view.Position = Vector2.Zero;
            return;
        }
        content.Position -= new Vector3(0, view.Object.ToLocal(button.WorldPosition).Y, 0);
        view.Position = Vector2.Clamp(view.Position, Vector2.Zero, Vector2.One);
        Train.Get<MapTrain>()?.RollUpTo(button);
    }

    public void AddTargetButtonCall(Action action) => TargetButton?.Get<Button>()!.AddClick(action);

    protected override void HandleCreated()
    {
        pages = new LevelPages([.. m_SceneList.Select(static build => build().Get<VZ_UIGameSceneView>()!.GetButtonCount())], MAP_DELETEBUTTON_COUNT);
        if (!inited)
            BuildPages();
    }

    private void BuildPages()
    {
        inited = true;
        var (page, pass) = (GetTargetPage(Cleared), GetTargetTrain(Cleared));
        var level = GetStartLevel(page, pass);
        for (var index = page - 1; index <= page + 1; index++)
        {
            var shown = m_SceneList[(index + m_SceneList.Count) % m_SceneList.Count]().Get<VZ_UIGameSceneView>()!;
            if (pass == 0 && index <= 0)
                shown.AutoDeleteButton(index < 0 ? shown.GetButtonCount() : MAP_DELETEBUTTON_COUNT);
            shown.InitScene(level);
            level += shown.GetButtonCount();
            m_CurSceneList.Add(shown);
        }
        Stack(GetContentOffset(page, pass, Cleared));
        Train.Active = false;
    }

    /// <summary>Lays the pages one above the other, and makes the content as tall as they are, so that scrolling ends with them.</summary>
    /// <param name="cutOff">How much of the lowest page lies below the content's edge.</param>
    private void Stack(float cutOff)
    {
        content.Size = new(view.ViewSize.X, m_CurSceneList.Sum(HeightOf) - cutOff);
        content.Scale = new(Scale, 1, 1);
        var y = content.Rect.Min.Y - cutOff;
        foreach (var page in m_CurSceneList)
        {
            page.Object.Scale = new(1, Scale, 1);
            content.Children.Add(page.Object.At(0, y));
            y += HeightOf(page);
        }

        float HeightOf(VZ_UIGameSceneView page) => page.Object.Size.Y * MapScale * Scale;
    }
}
