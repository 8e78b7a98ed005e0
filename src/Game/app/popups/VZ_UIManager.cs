using TamselFramework;

/// <summary>
/// Opens all panels of the game. They hang in one layer that survives scene changes, the newest on top, and belong to that
/// layer until they close.
/// </summary>
public sealed class VZ_UIManager : RuntimeSingleton<VZ_UIManager>
{
    public const string RESOURCE_UIPATH = "UI/Menu/";
    public const string RESOURCE_Lottery_UIPATH = "UI/Lottery/";
    public const string TUTORIAL_UIPATH = "UI/Tutorial/";

    private SceneObject? HiLightLayer, TopTipLayer;

    /// <summary>Makes a panel and leaves it inactive, for the caller to fill and show. None, with an error in the log, without a template.</summary>
    public SceneObject? LoadPanel(string? panelName, string pathPre = RESOURCE_UIPATH)
    {
        if (string.IsNullOrEmpty(panelName))
            return null;
        SceneObject panel;
        try
        {
            panel = VZ_GameAssetManager.LoadGameObject(pathPre + panelName);
        }
        catch (Exception exception)
        {
            if (exception is not KeyNotFoundException)
                Host.Current.Log.Exception(exception, this);
            GameDebug.LogError("UIManager LoadPanel is null , panelName is " + panelName);
            return null;
        }
        panel.Active = false;
        VZ_TransformUtility.SetParent(panel, GetHightLightLayer());
        panel.SetAsLast();
        return panel;
    }

    public T? LoadPanel<T>(string? panelName, string pathPre = RESOURCE_UIPATH) where T : class => LoadPanel(panelName, pathPre)?.Get<T>();

    /// <param name="tryExist">Takes an open panel of that class, if there is one.</param>
    public T? LoadPanel<T>(bool tryExist, string? panelName, string pathPre = RESOURCE_UIPATH) where T : VZ_UIMoveAnimationView
    {
        if (!tryExist || Find<T>() is not { } open)
            return LoadPanel<T>(panelName, pathPre);
        open.ToggleButtonActive(true);
        return open;
    }

    /// <summary>The first panel that carries a component of that class.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var panel in GetHightLightLayer().Children)
            if (panel.Get<T>() is { } found)
                return found;
        return null;
    }

    public SceneObject? ShowPanel(string? panelName)
    {
        var panel = LoadPanel(panelName);
        panel?.Get<VZ_UIMoveAnimationView>()!.Show();
        return panel;
    }

    public T? ShowPanel<T>(string? panelName) where T : class => ShowPanel(panelName)?.Get<T>();

    public SceneObject? PopPanel(string? panelName)
    {
        var panel = LoadPanel(panelName);
        panel?.Get<VZ_UIMoveAnimationView>()!.CommonPopupShow();
        return panel;
    }

    public T? PopPanel<T>(string? panelName) where T : class => PopPanel(panelName)?.Get<T>();

    public SceneObject? LoadTutorialPanel(string? panelName) => LoadPanel(panelName, TUTORIAL_UIPATH);

    public T? LoadTutorialPanel<T>(string? panelName) where T : class => LoadTutorialPanel(panelName)?.Get<T>();

    public T? LoadLotteryPanel<T>(string? panelName, string pathPre = RESOURCE_Lottery_UIPATH) where T : class =>
        LoadPanel(panelName, pathPre)?.Get<T>();

    /// <summary>The layer of the panels.</summary>
    public SceneObject GetHightLightLayer() => Layer(ref HiLightLayer, "HiLightLayer");

    public SceneObject GetTopLayer() => Layer(ref TopTipLayer, "TopTipLayer");

    /// <summary>Destroys all panels at the end of the frame.</summary>
    public void ClearPanel()
    {
        foreach (var panel in GetHightLightLayer().Children)
            panel.Destroy();
    }

    protected override void HandleCreated()
    {
        base.HandleCreated();
        Host.Current.Scenes.Keep(Object);
    }

    private SceneObject Layer(ref SceneObject? layer, string name)
    {
        if (!layer.IsAlive())
            layer = Object.Find(name) ?? throw new InvalidOperationException($"{Object.Path} has no child {name}.");
        return layer;
    }
}
