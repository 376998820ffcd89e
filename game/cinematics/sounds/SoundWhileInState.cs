/// Plays a sound when its animator enters a state, and another when the state ends for any reason.
public class SoundWhileInState : Behaviour
{
    public string state;
    [AudioEvent] public string start, stop;

    Animator animator;
    bool isInState;

    public override void OnWake() => animator = Get<Animator>();

    public override void OnLateFrame() => SetInState(animator.Enabled && animator.State().Name == state);

    public override void OnDisabled() => SetInState(false);

    void SetInState(bool there)
    {
        if (there != isInState) Audio.Fire(there ? start : stop, Object);
        isInState = there;
    }
}
