/// Keeps a shadow or an effect on the ground below a point, tilted with the slope. It casts its own ray to find the ground.
public class FollowGround : Behaviour, INeedTransform
{
    const float TurnRate = 20;                  // how quickly it tilts with the slope

    public Transform raycastOrigin;
    public Vector3 raycastOriginOffset = new(0, 3, 0);
    public bool followRotation = true, directRotation;
    public float maxDist = 20;                  // the ray's length
    public float maxAngle = 60;                 // units, in spite of the name: it doesn't move to ground farther away
    public Component[] toDesactivateIfNoHit = [];
    public bool followLfoot, followRfoot;
    public Vector3 offset;
    public bool inFixedUpdate;
    public LayerMask layerMask;                 // the ground's layers when left empty

    public float lastGroundDistance { get; private set; }

    public void SetNeededTransform(Transform t)
    {
        if (!followLfoot && !followRfoot) raycastOrigin = t;
        else if (t.Get<Custom2DController>().Is(out var character)) raycastOrigin = followLfoot ? character.LeftFoot : character.RightFoot;
    }

    public void SetOffset(Vector3 offset) => this.offset = offset;

    public override void OnStart()
    {
        if (layerMask == LayerMask.None) layerMask = LayerMask.Of(Layers.Ground);
    }

    public override void OnPhysicsStep()
    {
        if (inFixedUpdate && raycastOrigin != null) EffectiveFollowGround();
    }

    public override void OnLateFrame()
    {
        if (!inFixedUpdate && raycastOrigin != null) EffectiveFollowGround();
    }

    public void EffectiveFollowGround()
    {
        bool hasGround = Physics.RayCast((raycastOrigin.Position + raycastOriginOffset).Flat(), -Vector2.UnitY, maxDist, layerMask, out Hit ground);
        Switch(toDesactivateIfNoHit, hasGround);
        if (!hasGround) return;
        lastGroundDistance = ground.Distance;
        if (ground.Distance >= maxAngle) return;
        var slope = Angles.PlaneRotation(followRotation ? Angles.OfDirection(ground.Normal) - 90 : 0);
        Transform.Rotation = directRotation ? slope : Quaternion.Lerp(Transform.Rotation, slope, float.Min(1, Clock.Delta * TurnRate));
        // The ray finds where a moving ground is now, but the ground is drawn where it was a moment ago.
        var lag = ground.Body.Is(out var body) ? body.Position - body.Transform.Position.Flat() : Vector2.Zero;
        Transform.Position = (ground.Point - lag).WithZ(Transform.Position.Z) + offset;
    }

    /// Switches sprites and behaviours on or off, and leaves other components alone.
    internal static void Switch(Component[] components, bool on)
    {
        foreach (var each in components)
        {
            if (each == null) continue;
            if (each is SpriteRenderer sprite) sprite.Enabled = on;
            else if (each is Behaviour behaviour) behaviour.Enabled = on;
        }
    }
}
