/// Keeps a shadow or an effect on the ground below a character, which already knows where its ground is.
public class FollowGroundNoRaycast : Behaviour, INeedTransform
{
    const float NoAngle = -1;

    public Custom2DController controllerToFollow;
    public bool followRotation = true;
    public Vector3 offset;
    public Component[] toDesactivateWhenNoHit = [];
    public float smoothRotation = 15;                             // how quickly it tilts with the slope
    public float raycastDist = 20, maxAngle = 60, smoothPosition = 0.5f;
    public Tavik.Visual.CastShadowModifier cast;

    float normalZValue;
    /// <summary>
    /// The state last given to the list. It starts as true, so a first frame without ground
    /// switches the list off.
    /// </summary>
    bool allActivated = true;
    ParticleSystem[] emitters;

    public float lastGroundDistance { get; private set; }
    public Vector2 closestPointOnCollider { get; private set; }

    public override void OnWake()
    {
        if (cast == null) cast = Get<Tavik.Visual.CastShadowModifier>();
        normalZValue = Transform.LocalPosition.Z;
        emitters = Object.GetAllBelow<ParticleSystem>(true);
    }

    public void SetNeededTransform(Transform t) => controllerToFollow = t.Get<Custom2DController>();
    public void SetOffset(Vector3 offset) { }

    public override void OnLateFrame()
    {
        if (!controllerToFollow.Is(out var character)) return;
        lastGroundDistance = character.LastAvrgDistanceToGround;
        // NaN must stay out: each turn starts from the current rotation, so a single NaN would
        // remain in it.
        if (followRotation && character.LastAverageAngle is not (NoAngle or float.NaN) and var slope)
        {
            // A step of 0.02 s at 15 covers 0.3 of the remaining turn. The cap at 1 keeps a long
            // step from turning past the slope.
            Transform.Rotation = Quaternion.Lerp(Transform.Rotation, Angles.PlaneRotation(slope), float.Min(1, Clock.Step * smoothRotation));
            ApplyRotationToParticleEmitters(Angles.Wrap(slope) * Angles.ToRadians);
        }
        var ground = character.LastHitToGround;
        if (ground.IsValid != allActivated) SetActiveList(ground.IsValid);
        // Without ground, the place and `closestPointOnCollider` keep their last values, though
        // distance and tilt are already updated.
        if (!ground.IsValid) return;
        closestPointOnCollider = ground.PointB;
        var seen = character.GetGraphicsTransformPosition();
        // In the air, only the height comes from the ground below. A grounded character's drawn
        // place is taken whole, depth included.
        Transform.Position = character.IsGrounded ? seen : new(seen.X, ground.PointB.Y, normalZValue);
    }

    public void ApplyRotationToParticleEmitters(float radians)
    {
        foreach (var emitter in emitters) emitter.startAngle = radians / Angles.ToRadians;
    }

    public void SetActiveList(bool activate)
    {
        allActivated = activate;
        FollowGround.Switch(toDesactivateWhenNoHit, activate);
    }

    /// <summary>
    /// Casts no ray, in spite of the name: it hides the sprite beside `cast`. `SetActiveList` can
    /// show that sprite again if the list contains it.
    /// </summary>
    public void FollowGroundWithRaycast()
    {
        if (cast != null && cast.Get<SpriteRenderer>().Is(out var sprite)) sprite.Enabled = false;
    }
}
