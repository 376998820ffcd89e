// What pushes a character. Lasting forces are gathered and act once in each step; impulses act at once.
public partial class Custom2DController
{
    Vector2 forceThisFrame;
    bool addForceExternal;                                      // on while an attack pushes the character forward
    float externalAddForceX;

    void ApplyForces()
    {
        ApplyJumpPush();
        if (!Same(forceThisFrame, Vector2.Zero)) RigidB2D.AddForce(forceThisFrame);      // a force of 0 would keep an idle body awake
        forceThisFrame = Vector2.Zero;
        if (addForceExternal) AddForceToRigidBody(new(externalAddForceX * GetSpriteDirection(), 0), false);
    }

    // Spreads the push of a jump evenly, whatever the frame rate, so that the body rises without a jolt.
    void ApplyJumpPush()
    {
        if (jumpPushSteps <= 0) return;
        float share = float.Min(jumpPushSteps, 1);
        jumpPushSteps -= share;
        AddForceToRigidBody(jumpPush * share, false);
    }

    /// Adds a force. It reaches the body in the next physics step, together with all others.
    public override void AddForceToRigidBody(Vector2 force, bool fromExternal) => forceThisFrame += force * forceMultiplier;

    public void ResetForceToRigidBody()
    {
        forceThisFrame = Vector2.Zero;
        jumpPushSteps = 0;
    }

    public void AddForceToRigidBodyImpulse(Vector2 force)
    {
        if (IsMovedByAnimation) AnimationEventHandler.AddOffsetToNextTavikBoxPos(force);
        RigidB2D.AddImpulse(force);
    }

    public void AddTorqueToRigidBody(float force) => RigidB2D.AddTorque(force);
    public void AddTorqueToRigidBodyImpulse(float force) => RigidB2D.AddAngularImpulse(force);

    public void AddForceStart(float xForce)
    {
        addForceExternal = true;
        UpdateForceValue(xForce);
    }

    public void UpdateForceValue(float xForce) => externalAddForceX = Fight.GetCurrentForceMouvementValue() * xForce;
    public void AddForceStop() => addForceExternal = false;

    /// Whether an animation moves the character. Forces then become offsets of its next move.
    internal bool IsMovedByAnimation => AnimationEventHandler != null && AnimationEventHandler.OverrideForces();

    public override void ReceiveForceFromWind(Vector2 force, bool massIndependant)
    {
        if (IsMovedByAnimation) AnimationEventHandler.AddOffsetToNextTavikBoxPos(force * (0.01f / RigidB2D.Drag * windForceRatio));
        else AddForceToRigidBody(ForceOfWind(force, massIndependant), false);
    }

    /// Called when winds start or stop pushing the character. Wind ends a throw, and can block the character's inputs.
    public override void SetPushed(bool isPushed, Transform origin, bool disable)
    {
        if (Pushed != isPushed && Animator != null && TavikAnimation.HasParameter(Animator, animatorParams, "Pushed")) Animator.SetBool("Pushed", isPushed);
        Pushed = isPushed;
        if (!isPushed)
        {
            UnblockInputs(allWinds);
            return;
        }
        if (Ejected)
        {
            Ejected = false;
            AnimatorPlay("Idle");
        }
        if (disable) BlockInputs(allWinds);
    }

    public override bool CanBounce() => !IsInState(StateNames.PowerUp);
}
