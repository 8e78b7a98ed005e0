using TamselFramework;

/// <summary>Holds rewards up for a second, and sends each to its place on the map. It only shows: they were granted before.</summary>
public sealed class VZ_UIRewardAnim : Component
{
    public const string Panel = "XQ_AnimReward";

    private const int lineCapacity = 4;
    private const float HoldTime = 1, Margin = 0.2f;
    private const float PopTime = 0.3f, PopInterval = 0.06f, Gap = 24, ArrivalScale = 0.45f, AloneScale = 1.6f;

    /// <summary>Holds the icons once they are laid out.</summary>
    public required SceneObject container { get; init; }
    public required RewardItems rewardItems { get; init; }
    public required SceneObject line1 { get; init; }
    public required SceneObject line2 { get; init; }

    /// <summary>Builds one flying coin or banknote.</summary>
    public required Func<SceneObject> FxReward { get; init; }

    public static SceneObject Template()
    {
        SceneObject first = Line(), second = Line(), icons = new("Rewards"), catalogue = RewardItems.Template();
        var view = new VZ_UIRewardAnim
        {
            container = icons, rewardItems = catalogue.Get<RewardItems>()!, line1 = first, line2 = second, FxReward = VZ_UICollection.Template,
        };

        // Dim and rays take over from the gift's popup, and are gone when the icons fly.
        var light = new SceneObject("Light") { Stretch = 0, Components = { new CanvasGroup { TakesPointer = false } } }
            .Holding(Kit.Backdrop().Tinted(Kit.Ink.WithAlpha(Kit.Dim)), Showcase.Shine(1.7f, strength: 1.6f))
            .Plays(new Clip("light", HoldTime + Margin).Fade("", (0, 1), (HoldTime - 0.1f, 1), (HoldTime + Margin, 0))
                .Scale("Shine", (0, 0), (PopTime, 1)));
        var rows = Kit.Group("Rows", first, second).With(new ColumnLayout { Spacing = Gap });
        return new SceneObject(Panel) { Active = false, Stretch = 0, Components = { view }, Children = { light, catalogue, rows, icons } };

        static SceneObject Line() => new("Line") { Components = { new RowLayout { Spacing = Gap }, new FitContent() } };
    }

    /// <summary>Rewards without a count or without an icon are left out.</summary>
    public void Setup(IReadOnlyList<int> itemList, IReadOnlyList<int> countList)
    {
        Object.Active = true;
        var icons = rewardItems.FillLines(itemList, countList, line1, line2, lineCapacity);
        Layout.Rebuild(Object);
        if (icons.Count == 0 || VZ_GameInitLoading.Instance is not { } home)
        {
            Object.Destroy();
            return;
        }

        foreach (var line in (ReadOnlySpan<SceneObject>)[line1, line2])
            line.Get<RowLayout>()!.Enabled = line.Get<FitContent>()!.Enabled = false;
        foreach (var (index, icon) in icons.Index())
        {
            icon.Object.SetParent(container);
            icon.Object.Scale = new(0, 0, 1);
            icon.Object.ScaleTo(icons.Count == 1 ? AloneScale : 1, PopTime).Ease(Ease.OutBack).Delay(index * PopInterval);
        }
        VZ_TransformUtility.SetParent(container, home.GetHighlightLayer());
        container.At(0, 0);
        EngineTimer.Instance.StartTimer(HoldTime, () => Collect(home, icons));
    }

    /// <summary>Sends the icons flying. It runs on the shared timer, so the map may be gone by now.</summary>
    private void Collect(VZ_GameInitLoading home, List<RewardItem> icons)
    {
        if (!home.IsAlive())
            return;
        var flightTime = VZ_OsgarGlobals.Instance.LoginBonusCollectTime;
        foreach (var icon in icons)
            if (icon.itemType is VZ_UserItem.diamondId or VZ_UserItem.dollarId)
                Scatter(home, icon);
            else
            {
                icon.Object.ScaleTo(ArrivalScale, flightTime).Ease(Ease.InQuad);
                QZ_GameNerraEffect.PlayCollectItemAnimation(icon.Object, icon.Object.WorldPosition, home.AnchorOf(icon.itemType), null);
            }
        EngineTimer.Instance.StartTimer(flightTime + Margin, () =>
        {
            container.Destroy();
            Object.Destroy();
        });
    }

    /// <summary>Money flies as a handful, and the counter runs when the first piece arrives.</summary>
    private void Scatter(VZ_GameInitLoading home, RewardItem icon)
    {
        for (var index = VZ_OsgarGlobals.Instance.LoginBonusCollectCount; index > 0; index--)
        {
            var piece = FxReward().At(icon.Object.Position.X, icon.Object.Position.Y);
            home.GetHighlightLayer()!.Children.Add(piece);
            piece.Get<VZ_UICollection>()!.PlayCollectionAnimation(icon.itemType, piece.WorldPosition, home.AnchorOf(icon.itemType), index,
                static () => MarloEventManager.Instance.Raise(new ResourceUpdateEvent()), null);
        }
        icon.Object.Destroy();
    }
}
