/// Plays a sound when its animator enters a state, and another when the state ends for any reason.
public class SoundWhileInState : Behaviour
{
    public string state;
    [AudioEvent] public string start, stop;

    Animator animator;
    bool isThere;

    public override void OnWake() => animator = Get<Animator>();

    public override void OnLateFrame() => Note(animator.Enabled && animator.State().Name == state);

    public override void OnDisabled() => Note(false);

    void Note(bool there)
    {
        if (there != isThere) Audio.Fire(there ? start : stop, Object);
        isThere = there;
    }
}
