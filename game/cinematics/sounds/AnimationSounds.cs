/// Plays sounds for an animation's events: on the sound objects that it has spawned, or on its own object if there are none.
public abstract class AnimationSounds : Behaviour
{
    protected const string SoundOrigin = "Event from SoundEventReceiver";

    protected readonly List<SoundEventTarget> receivers = new();
    protected Custom2DController controller;

    protected virtual string CustomEventOrigin => SoundOrigin;

    protected void FindCharacter() => controller = GetAbove<Custom2DController>();

    /// Spawns an object that plays the sounds from now on.
    protected SceneObject SpawnEventSound(SceneObject template)
    {
        if (template == null) return null;
        var made = Copy(template, Transform);
        made.Transform.LocalPosition = Vector3.Zero;
        receivers.Add(made.GetOrAdd<SoundEventTarget>());
        return made;
    }

    public void Sound(string name) => FireSound(name, SoundOrigin);

    /// Plays a sound now, and its closing sound when the character's current animation is over.
    public void SoundAndExit(string name)
    {
        Sound(name);
        if (controller != null && controller.customAnimator.Is(out var frames)) frames.OnAnimChange += () => Sound(name + GlobalGameParam.singleton.onExitSoundSuffix);
    }

    /// Plays the sound named after this object, whatever the animation asks for.
    public void FireSoundCustomEvent(string sound) => FireSound(Name, CustomEventOrigin);

    void FireSound(string name, string origin)
    {
        if (receivers.Count == 0) Audio.Fire(name, Object, origin);
        foreach (var receiver in receivers)
            if (receiver != null && receiver.IsOnAndActive) receiver.Fire(name, origin);
    }
}
