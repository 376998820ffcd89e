/// A part that flies to its bone when an enemy builds itself.
public class ReconstructionItem : Behaviour
{
    public enum ReconstructionObjectType { Small_RandomPlace = 0, Medium_RandomPlace = 1, Large_RandomPlace = 2, Head = 3, Weapon = 4 }

    const float SnapDistance = 2;                               // units from its bone within which it snaps into place
    const float AngleTolerance = 1;                             // degrees

    public ReconstructionObjectType type;                       // the piece flies only to a bone that needs this type
    public float speed;                                         // how fast it turns to fit its bone: share of the remaining angle per second
    public SceneObject visual;                                  // the piece's own image, hidden while the boss wears it, because his body shows it too
    public Vector2 burstSpeed;                                  // highest speed at which the piece flies off, in units a second: X to either side, Y upward
    public Collider[] solidColliders = [];                      // colliders on which the piece lies and rolls; they bump into nothing while it flies to its bone

    GoToTargetObject goTo;
    RigidBody rigid;
    Collider[] colliders = [];
    float initialGravityScale;
    Vector3 initialScale = Vector3.One;

    /// Null while it lies on the ground.
    public Transform target { get; private set; }
    public bool reachedTarget { get; private set; }

    public override void OnWake()
    {
        (rigid, goTo, colliders) = (Get<RigidBody>(), Get<GoToTargetObject>(), Object.GetAllBelow<Collider>(inactiveToo: true));
        (initialGravityScale, initialScale) = (rigid.GravityScale, Transform.LocalScale);
    }

    public void SetTarget(Transform bone)
    {
        target = goTo.target = bone;
        SetSolid(false);
    }

    void SetSolid(bool isSolid)
    {
        foreach (var each in solidColliders) each.IsTrigger = !isSolid;
    }

    // Switches the piece's colliders off while the boss wears it: his body has its own.
    void SwitchColliders(bool isFelt)
    {
        foreach (var each in colliders) each.Enabled = isFelt;
    }

    public void Show(bool shown)
    {
        if (visual != null) visual.Active = shown;
    }

    public override void OnFrame()
    {
        if (target == null) return;
        if (!reachedTarget) Fly();
        else if (MathF.Abs(MathF.IEEERemainder(target.Angle - Transform.Angle, 360)) > AngleTolerance)
            Transform.Rotation = Quaternion.Lerp(Transform.Rotation, target.Rotation, float.Min(Clock.Delta * speed, 1));
    }

    void Fly()
    {
        rigid.GravityScale = 0;
        goTo.target = target;                                   // again, because the target is lost if it was set before this object woke
        if (Vector2.Distance(Transform.Position.Flat(), target.Position.Flat()) >= SnapDistance) return;
        Transform.Position = target.Position;
        (goTo.Enabled, reachedTarget) = (false, true);
        (rigid.IsKinematic, rigid.Velocity, rigid.AngularVelocity) = (true, Vector2.Zero, 0);
        Transform.SetParent(target);
        Transform.LocalScale = initialScale;
        SwitchColliders(false);
        if (target.GetComponentInParents<StateMachine>().Is(out var machine)) machine.SendMessageToStateMachine(EnemyStateMachineMessage.ReconstructionObjectTargetReached, target);
    }

    /// Makes the piece fall off the boss.
    public void Reset()
    {
        (rigid.GravityScale, rigid.IsKinematic) = (initialGravityScale, false);
        Transform.SetParent(null);
        Transform.LocalScale = Vector3.One;
        (reachedTarget, target, goTo.Enabled) = (false, null, true);
        goTo.Reset();
        SetSolid(true);
        SwitchColliders(true);
        Show(true);
        if (!Same(burstSpeed, Vector2.Zero)) rigid.Velocity = new(Dice.Shared.Float(-burstSpeed.X, burstSpeed.X), Dice.Shared.Float(burstSpeed.Y / 2, burstSpeed.Y));
    }
}
