/// <summary>For components of pooled objects, or of their descendants, that want to hear of it.</summary>
public interface IPooledComponent
{
    void OnSpawned();
    void OnDespawned();
}
