/// An effect that belongs to a character: it appears on it or on the ground below, and goes when it is over.
// later: on walls and bones, following the character, sizes for each kind, its options.
public class CharacterFX : Behaviour, PrefabPool.IPooled
{
    public enum StartPosition { OnTarget = 0, OnGround = 1, OnWall = 2, OnBone = 3 }

    const float GroundReach = 10;                                 // units below the feet

    public StartPosition startPosition;
    public float maxDistance;
    public bool releaseAtEndOfAnimationAndParticles = true, applyControllerRotation = true;
    public Vector3 offset;

    public CustomBehavior controller { get; private set; }
    public bool isActive { get; private set; }

    ParticleSystem particles;

    public override void OnWake() => particles = Object.GetBelow<ParticleSystem>();

    public virtual void Activate(CustomBehavior character)
    {
        if (isActive) return;
        (controller, isActive) = (character, true);
        if (startPosition == StartPosition.OnGround && character is Custom2DController body && FindGround(body, out var ground))
        {
            Transform.Position = ground.Point.At(Transform.Position.Z) + offset;
            Transform.Angle = Angles.OfDirection(ground.Normal) - 90;
        }
        else
        {
            Transform.Position = character.Transform.Position + offset;
            if (applyControllerRotation) Transform.LocalRotation = character.GetRotation();
        }
        if (particles != null) particles.Play();
    }

    bool FindGround(Custom2DController body, out Hit hit)
    {
        var probe = body.GroundCheckCollider;
        float radius = probe.GetRadius();
        bool found = Physics.CircleCast(probe.GetCenter() + new Vector2(0, 2 * radius), radius, -body.Transform.Up.Flat(), 2 * radius + GroundReach + maxDistance, LayerMask.Of(body.groundLayer), out hit);
        return found && body.GroundCheckComp != null && body.GroundCheckComp.ContainsCollider(hit.Collider);
    }

    public virtual void Deactivate()
    {
        if (!isActive) return;
        (controller, isActive) = (null, false);
        if (particles != null) particles.Stop();
    }

    public override void OnFrame()
    {
        if (releaseAtEndOfAnimationAndParticles && particles != null && !particles.IsAlive()) PrefabPool.Release(Object);
    }

    public void OnInstantiate() { }
    public void OnRelease() => Deactivate();
}
