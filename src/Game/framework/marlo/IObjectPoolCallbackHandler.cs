namespace MarloFramework;

/// <summary>For objects of an <see cref="ObjectPool"/> that want to hear when they are lent and handed back.</summary>
public interface IObjectPoolCallbackHandler
{
    void OnSpawn();
    void OnDespawn();
}
