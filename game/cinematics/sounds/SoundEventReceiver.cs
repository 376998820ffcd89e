/// Spawns the objects that play the sounds of an animation.
public class SoundEventReceiver : AnimationSounds
{
    public SceneObject soundEventReceiverPrefab;
    public SceneObject[] additionnalSoundEventReceiverPrefab = [];

    public override void OnStart()
    {
        FindCharacter();
        SpawnEventSound(soundEventReceiverPrefab);
        foreach (var template in additionnalSoundEventReceiverPrefab) SpawnEventSound(template);
    }
}
