/// Keeps its target switched on only while the body on the same object is fast enough.
public class ActivateAtSpeed : Behaviour, IChecked
{
    [Needed] public Behaviour target;
    public float minSpeed;                          // units a second

    protected RigidBody rg;

    public virtual IEnumerable<Mistake> SetupMistakes() => this.Needs<RigidBody>();

    public override void OnWake()
    {
        target.Enabled = false;
        rg = Get<RigidBody>();
    }

    public override void OnFrame() => target.Enabled = rg.Velocity.Length() >= minSpeed;
}
