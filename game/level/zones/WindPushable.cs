/// Lets winds blow a loose thing about.
public class WindPushable : Behaviour, IWindPushable
{
    public RigidBody myRigidbody2D;                 // if not set, the one on this object
    public bool massDependent = true;               // heavier things move less
    public float ratio = 1;

    public bool Pushed { get; private set; }

    readonly List<Wind> allWinds = new();

    public override void OnEnabled()
    {
        if (myRigidbody2D == null) myRigidbody2D = Get<RigidBody>();
        allWinds.Clear();
    }

    public void ReceiveForceFromWind(Vector2 force, bool massIndependent)
    {
        if (myRigidbody2D != null) myRigidbody2D.AddForce(force * ratio * (massIndependent || !massDependent ? myRigidbody2D.Mass : 1));
    }

    public void AddWind(Wind wind, Transform origin, bool disable)
    {
        allWinds.AddUniqueList(wind);
        SetPushed(true, origin, disable);
    }

    public void RemoveWind(Wind wind)
    {
        allWinds.Remove(wind);
        if (allWinds.RemoveNull().Count == 0) SetPushed(false, null, false);
    }

    public void SetPushed(bool isPushed, Transform origin, bool disable) => Pushed = isPushed;

    public bool GetIsGrounded() => false;
    public Vector3 GetPosition() => myRigidbody2D != null ? myRigidbody2D.Position.WithZ(0) : this != null ? Transform.Position : Vector3.Zero;
    public Quaternion GetRotation() => Transform.Rotation;
    public bool CanBePushedByWind(bool affectPlayers, bool affetEnemies, bool affectWindPushable) => affectWindPushable;
    public bool IsNull() => this == null || !Object.ActiveInHierarchy;
    public bool IsPushed() => Pushed;
}
