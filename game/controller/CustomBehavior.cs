// later: all but the parts that its state machine, its followers and its baked animator ask for.
public abstract class CustomBehavior : Behaviour
{
    public SceneObject graphics;
    public StateMachine stateMachine;
    public CustomAnimator customAnimator { get; set; }

    public Animator Animator { get; set; }
    public StateInfo CurrentStateInfo { get; set; }
    public List<ClipInfo> CurrentClipInfo { get; set; } = new();

    public virtual bool GetIsPlayer() => false;
    public virtual bool GetIsControlled() => false;
    public virtual bool GetIsPlayerIA() => false;
    public bool GetIsPlayerOrControlled() => GetIsPlayer() || GetIsControlled();

    public override void OnWake()
    {
        if (Animator == null && graphics != null) Animator = graphics.Get<Animator>();
    }

    /// Remembers what the animator plays now.
    public void UpdateAnimatorData()
    {
        if (Animator == null || !Animator.IsOnAndActive) return;
        CurrentStateInfo = Animator.State();
        Animator.GetClips(0, CurrentClipInfo);
    }
}
