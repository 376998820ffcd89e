/// Spawns the objects that answer an animation's sound events.
public class SoundEventReceiver : AnimatedSounds
{
    public SceneObject soundEventReceiverPrefab;
    public SceneObject[] additionnalSoundEventReceiverPrefab = [];

    public override void OnStart()
    {
        FindController();
        SpawnEventSound(soundEventReceiverPrefab);
        foreach (var template in additionnalSoundEventReceiverPrefab) SpawnEventSound(template);
    }
}
