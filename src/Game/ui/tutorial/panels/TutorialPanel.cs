using TamselFramework;

/// <summary>A panel of a lesson. It removes itself when it hears its hide event, shown or not.</summary>
public abstract class TutorialPanel<THide> : Component where THide : MarloGameEvent
{
    protected virtual void Hide() => Remove();

    protected void Remove()
    {
        Object.Active = false;
        Object.Destroy();
    }

    protected override void HandleCreated() => MarloEventManager.Instance.AddListener<THide>(OnHide);

    protected override void HandleDestroyed() => MarloEventManager.Instance.RemoveListener<THide>(OnHide);

    private void OnHide(THide e) => Hide();
}
