// Lets the hero speed up gradually on the ground, and keep some of his speed in the air.
public partial class PlayerControllerCustom
{
    const float RestingStickTilt = 0.5f;                        // tilt of the stick; below it the hero drifts on

    float signedXAcceleration, currentXAccelerationRatio;
    bool enableAirInertia = true;
    Vector2 lastAddedForceForInertia;

    void XInertia()
    {
        if (!activateInertia) return;
        float share = Math.Clamp(MathF.Abs(RigidB2D.Velocity.X) / (maxRunSpeedX / RigidB2D.Drag), 0, 1);
        float horizontal = inputHandler.data.horizontal;
        if (Sign(horizontal) != Sign(signedXAcceleration)) signedXAcceleration = 0;
        signedXAcceleration = Blend(signedXAcceleration, horizontal, xAcceleration * Clock.Step);
        currentXAccelerationRatio = Math.Clamp((share + MathF.Abs(signedXAcceleration)) * 0.5f, 0.1f, 1);
    }

    public void ApplyInteria(ref float horizontal)
    {
        if (activateInertia) horizontal *= currentXAccelerationRatio;
    }

    public void ForceXInertia(float value) => signedXAcceleration = currentXAccelerationRatio = value;
    public void ResetPlayerAcceleration() => currentXAccelerationRatio = 0;

    public void AirXInertia()
    {
        if (enableAirInertia && isPlayer && inputHandler != null && !Frozen && IsInState(StateNames.NormalMovement)) EffectiveAirXInertia();
    }

    /// When the player lets go of the stick in the air, the hero gets back part of the speed that drag takes.
    public void EffectiveAirXInertia()
    {
        float pushed = MathF.Abs(inputHandler.data.horizontal);
        if (underworldSoul != null)
        {
            if (underworldSoul.isElasticJumping || underworldSoul.gliding) return;
            if (underworldSoul.soulModeStopMove > 0) pushed = 0;
        }
        if (pushed >= RestingStickTilt || IsGrounded || LastGroundWasSlippy || KeepsPlatformSpeed) return;
        float loss = RigidB2D.Velocity.X * RigidB2D.Drag * RigidB2D.Mass;
        lastAddedForceForInertia = new(Sign(loss) * float.Min(maxInertiaXRunSpeedRatio * MaxRunSpeedX, MathF.Abs(loss * fallingInertiaRatio)), 0);
        AddForceToRigidBody(lastAddedForceForInertia, false);
    }

    /// Bouncing platforms switch this off while they throw the hero.
    public void EnableAirXInertia(bool enable)
    {
        enableAirInertia = enable;
        if (!enable) lastAddedForceForInertia = Vector2.Zero;
    }
}
