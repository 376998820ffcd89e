/// Sends sound events to the receivers on and below its targets, both when activated and when deactivated.
public class SoundCustomEventTargetActivable : ReferenceActivable
{
    const string LogText = "Event from SoundCustomEventTargetActivable ";

    [Needed, AudioEvent] public string sound = "";
    [AudioEvent] public List<string> additonnalSounds = new();   // sent after `sound`, in this order

    public override Type[] CompatibleTypes => [.. ObjectOrComponent<Custom2DController>(), typeof(SoundEventTarget)];

    public override void OnEnabled()
    {
        ActsOn<SceneObject>(PlaySound);
        ActsOn<Custom2DController>((activated, character) => PlaySound(activated, character.Object));
        ActsOn<SoundEventTarget>(PlaySoundReceiver);
        base.OnEnabled();
    }

    public void PlaySound(bool activated, SceneObject eventSound)
    {
        foreach (var receiver in eventSound.GetAllBelow<SoundEventTarget>()) PlaySoundReceiver(activated, receiver);
    }

    public void PlaySoundReceiver(bool activated, SoundEventTarget eventSound)
    {
        string origin = LogText + Name;
        eventSound.Fire(sound, origin);
        foreach (string further in additonnalSounds) eventSound.Fire(further, origin);
    }
}
