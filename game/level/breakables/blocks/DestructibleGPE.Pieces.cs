/*
 * Records where each rigid body under `visualRoot` belongs, then moves those pieces between
 * wobbling and physics. While the block is whole, its states push the wobblers through Shake.
 * Burst calls ThrowPieces, which frees the pieces and takes them out of `visualRoot`;
 * EnablePhysicalPart(false) stops and hides them, and ResetPhysicalPart puts them back in place.
 * IsPhysicActivated keeps that order: it is true while pieces fly, and ResetPhysicalPart does
 * nothing until it is cleared.
 */
using Tavik.Visual;

// The block's pieces: how they wobble, fly, fade and come back.
public partial class DestructibleGPE
{
    /// A piece, and where it belongs.
    public class PhysicalPart
    {
        public RigidBody body2D;
        public Collider col2D;
        public Transform transform, parent;
        public AnimateRotate[] animate = [];
        public Vector3 localPos, localScale;
        public Quaternion localRotation;
        public Vector2 omniDirection;                       // direction away from the first entry of `fxPositions`

        public void SetLoose(bool loose)
        {
            body2D.Simulated = loose;
            if (col2D != null) col2D.Enabled = loose;
        }

        public void SetWobbling(bool wobbles)
        {
            foreach (var wobble in animate) wobble.SetActivate(wobbles);
        }
    }

    // Overridden in content/things/Barriers.cs.
    public float physicDuration = 5;                        // seconds that the burst lasts
    public float physicForce = 1, physicTorqueForce = 2;
    public float randomForceRatio = 0.2f, omniForceRatio = 0.5f;
    public float fadeOutRatio = 0.5f;                       // the share of the burst after which the pieces fade
    public bool noVisualParentInPhysicSimulated;            // flying pieces leave the block's hierarchy

    /// <summary>
    /// GatherPieces fills these three arrays. OnWake skips that work once `isPrepared` is set, so
    /// they must keep matching what is under `visualRoot`.
    /// </summary>
    [Stored] PhysicalPart[] physicParts = [];
    [Stored] SpriteRenderer[] spriteRenderers = [];
    [Stored] AnimateRotate[] wobblers = [];

    public AnimateRotate[] Animates => wobblers;
    public bool IsPhysicActivated { get; private set; }

    /// <summary>
    /// Reads the first entry of `fxPositions`, so InitializePrebuild calls it only if there is one,
    /// after putting the block's own Transform into empty entries.
    /// </summary>
    void GatherPieces()
    {
        (wobblers, spriteRenderers) = (visualRoot.Object.GetAllBelow<AnimateRotate>(true), visualRoot.Object.GetAllBelow<SpriteRenderer>(true));
        physicParts = Array.ConvertAll(visualRoot.Object.GetAllBelow<RigidBody>(true), body => new PhysicalPart
        {
            body2D = body,
            col2D = body.Get<Collider>(),
            transform = body.Transform,
            parent = body.Transform.Parent,
            animate = body.Object.GetAll<AnimateRotate>(),
            localPos = body.Transform.LocalPosition,
            localScale = body.Transform.LocalScale,
            localRotation = body.Transform.LocalRotation,
            omniDirection = Unit((body.Transform.Position - fxPositions[0].Position).Flat()),
        });
        foreach (var part in physicParts) part.SetLoose(false);
    }

    public void AddForce2D(IForce2DEmitter emitter) => Jolt(emitter.GetForce(Transform.Position.Flat()));

    /// Pushes the pieces. The force is `strength` times the present value of `paramAnimation`.
    internal void Shake(float strength) => Jolt(collisionDirection * (paramAnimation is null ? 0 : paramAnimation.At(AnimationTime)) * strength);

    void Jolt(Vector2 force)
    {
        foreach (var wobble in wobblers) wobble.AddForce(force);
    }

    void ThrowPieces()
    {
        IsPhysicActivated = true;
        foreach (var part in physicParts)
        {
            // Burst switches `visualRoot` off right after this, and pieces still below it would
            // vanish with it.
            part.transform.SetParent(noVisualParentInPhysicSimulated ? null : Transform);
            part.SetLoose(true);
            part.SetWobbling(false);
            var chance = new Vector2(Dice.Shared.Float(-0.5f, 0.5f), Dice.Shared.Float(-0.5f, 0.5f)) * MathF.Max(0, randomForceRatio);
            // With a collisionDirection of (1, 0), an omniDirection of (0, 1) and the default
            // ratios and force, the impulse is (1, 0.5), give or take 0.1 on each axis.
            part.body2D.AddImpulse((collisionDirection + part.omniDirection * omniForceRatio + chance) * physicForce);
            part.body2D.AddTorque(physicTorqueForce * Dice.Shared.Float() * (physicForce - 0.5f));
        }
    }

    internal void Fade(float alpha)
    {
        // The list was gathered beforehand, so this also reaches pieces that have left the
        // hierarchy.
        foreach (var sprite in spriteRenderers) sprite.color = sprite.color.WithAlpha(alpha);
    }

    public void EnablePhysicalPart(bool on)
    {
        // SleepOffScreen also calls this for a block that is still whole. Without this check, its
        // resting pieces would be switched off.
        if (IsPhysicActivated == on) return;
        IsPhysicActivated = on;
        foreach (var part in physicParts)
        {
            part.SetLoose(on);
            part.transform.Object.Active = on;
        }
    }

    public void ResetPhysicalPart()
    {
        if (IsPhysicActivated) return;
        foreach (var part in physicParts)
        {
            (part.body2D.Velocity, part.body2D.AngularVelocity) = (Vector2.Zero, 0);
            part.SetLoose(false);
            part.transform.Object.Active = true;
            part.SetWobbling(true);
            // The stored position, rotation and scale are relative to the old parent, so the piece
            // must return to it before they are applied.
            part.transform.SetParent(part.parent, keepWorld: false);
            part.transform.SetLocal(part.localPos, part.localRotation, part.localScale);
        }
    }
}
