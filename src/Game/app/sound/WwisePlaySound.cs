/// <summary>Posts a sound event from a button or a clip of a template.</summary>
public sealed class WwisePlaySound : Component
{
    public void PlaySound(WwiseAudioManager.EventType eventType) => WwiseAudioManager.Instance.PostEvent(eventType);
}
