/*
 * Keeps the coin count of the map's top bar current and turns coin gifts into flights that pay out
 * on landing. Template builds the bar and hands its parts to the component, which listens on the
 * event bus between HandleEnabled and HandleDisabled. A gift event starts a flight; its landing
 * adds the coins and raises ResourceUpdateEvent, which leads back to UpdateText. When the bar is
 * disabled, flights still in the air land at once, so their coins are not lost.
 */
using TamselFramework;
using StatusType = VZ_UserStatus.StatusType;

/// <summary>The top bar of the level map: a coin counter, which takes in the coins that a gift sends flying.</summary>
public sealed class VZ_UIResourceTopMenu : Component
{
    private const string Shrink = "bShrink";

    /// <summary>Flights whose coins have not been added yet.</summary>
    private readonly List<PlayMapGiftGainingEvent> flights = [];

    private bool bWillShowEffect;

    /// <summary>The counter; its first text shows the count.</summary>
    public required SceneObject diamond { get; init; }
    public required SceneObject diamondIcon { get; init; }

    /// <summary>Where flights from straight below land.</summary>
    public required SceneObject diamondVSpace { get; init; }
    public required SceneObject onSale { get; init; }
    public required SceneObject fillLifeEffect { get; init; }

    public static SceneObject Template()
    {
        var icon = Kit.Picture("icon-coin").At(TopCounters.IconX, 0).With(new Animator
        {
            States = { new Clip("rest", 0), TopCounters.Bounce },
            Transitions = { new(null, TopCounters.Bounce.Name) { When = Shrink } },
        });
        var counter = Kit.Board("pill", TopCounters.Width, TopCounters.Height).On(550, 62);
        var menu = new VZ_UIResourceTopMenu
        {
            diamond = counter,
            diamondIcon = icon,
            diamondVSpace = new SceneObject("Landing").At(TopCounters.IconX, 0),
            onSale = Kit.Decor("map-sale").On(790, 60).Swings(8, 1.4f),
            fillLifeEffect = Celebration.Sparkles(10, 60).On(540, 62).Hidden(),
        };
        // The press handler belongs to this very menu, so the counter gets it only after the menu,
        // which itself requires the counter, has been built.
        Kit.Press(counter, menu.AddDiamond).Holding(TopCounters.Amount(), TopCounters.Plus(), icon, menu.diamondVSpace);
        return Kit.Group("ResourceTopMenu", Kit.Picture("top-bar").On(540, 100), counter, menu.onSale, menu.fillLifeEffect).With(menu);
    }

    public void UpdateText()
    {
        var status = VZ_UserStatusManager.Instance;
        UIUtility.SetText(diamond, VZ_GameUtility.TransformToShorterForm(VZ_UserItemManager.Instance.GetCount(VZ_UserItem.diamondId)));
        // The sale badge shows while at least one of the two purchases has status 0: with 1 and 0
        // it stays, with 1 and 1 it goes.
        onSale.Active = status.GetStatus(StatusType.PurchaseBrenvik) == 0 || status.GetStatus(StatusType.PurchaseHotDeal) == 0;
    }

    /// <summary>Notes this bar as the origin of the next purchase.</summary>
    public void AddDiamond() => VZ_UserStatusManager.currentDiamondStatus = VZ_UserStatusManager.DiamondStatus.buy_gems;

    public void AddGold() { }

    protected override void HandleStarted()
    {
        bWillShowEffect = false;
        UpdateText();
    }

    protected override void HandleEnabled()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.AddListener<PlayMapGiftGainingEvent>(OnGiftGaining);
        bus.AddListener<HiliteDiamondEvent>(OnHiliteDiamond);
        bus.AddListener<RefillLifeEvent>(OnRefillLife);
    }

    protected override void HandleDisabled()
    {
        // The listeners go first, so the events raised by the landings below no longer reach this
        // bar.
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.RemoveListener<PlayMapGiftGainingEvent>(OnGiftGaining);
        bus.RemoveListener<HiliteDiamondEvent>(OnHiliteDiamond);
        bus.RemoveListener<RefillLifeEvent>(OnRefillLife);

        // When the game ends, no tween gets to tell of its end.
        while (flights.Count > 0)
            Land(flights[0]);
    }

    private void OnResourceUpdate(ResourceUpdateEvent e) => UpdateText();

    private void OnHiliteDiamond(HiliteDiamondEvent e) => VZ_SceneBase.CurrentScene?.HiliteObject(diamond);

    private void OnRefillLife(RefillLifeEvent e)
    {
        if (bWillShowEffect)
        {
            fillLifeEffect.Active = false;
            fillLifeEffect.Active = true;
        }
        bWillShowEffect = false;
    }

    private void OnGiftGaining(PlayMapGiftGainingEvent e)
    {
        if (e.targetId != VZ_UserItem.diamondId)
            return;
        // Noted before the tweens start, so that HandleDisabled can still pay the flight out if
        // they never finish.
        flights.Add(e);
        e.flyingObject.SetParent(e.isVertical ? diamondVSpace : diamond);
        var landing = e.isVertical ? diamondVSpace : diamondIcon;
        // The target is a world position while the jump height comes in points, hence the
        // division.
        e.flyingObject.JumpTo(landing.WorldPosition, e.jump / Screen.PointsPerUnit, 1, e.duration).Ease(e.easeType);
        // Both tweens last equally long, but only this one reports its end and so lands the
        // flight.
        e.flyingObject.ScaleTo(diamondIcon.Scale, e.duration).OnEnd(() => Land(e));
    }

    /// <summary>Once for each flight, however it ends.</summary>
    private void Land(PlayMapGiftGainingEvent flight)
    {
        // Taking the flight off the list is the guard: a tween that ends after HandleDisabled has
        // landed its flight finds nothing to remove, and the coins are not added twice. It also
        // lets the loop there come to an end.
        if (!flights.Remove(flight))
            return;
        if (flight.count > 0)
        {
            VZ_UserItemManager.Instance.AddItem(VZ_UserItem.diamondId, flight.count, "MapGiftGain");
            // Raised after the coins are added, because UpdateText reads the count anew when it
            // hears this.
            MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        }
        diamondIcon.Get<Animator>()!.SetTrigger(Shrink);
        flight.flyingObject.Destroy();
    }
}
