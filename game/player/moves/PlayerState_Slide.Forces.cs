// The push of the slope. It is carried from step to step, so that he keeps his swing through a dip and over a hop.
public partial class PlayerState_Slide
{
    const float FullForce = 1000;                               // of a zone of strength 1 on the steepest slope
    const float Pressing = 0.75f;                               // share of the way up or down that holds him to the ground
    const float TurnsFrom = 1.5f;                               // units a second
    const float NoAngle = -1;

    bool fisrtTimeSlideGrounded;                                // until his first hop he gathers speed slowly
    SlideBoostValues currentBoost;

    public Vector2 slideLastForce { get; set; }

    /// What the hero who takes his place goes on with.
    public Vector2 slideLastForceTransfert { get; private set; }

    void UpdateSlideBehavior()
    {
        if (controller.IsGrounded && controller.PerformUturn <= 0 && (GoesBackward(controller.SlideForceSign) || GoesBackward(Stick.X)))
            controller.FlipCharacter(false);
        float angle = SlopeAngle();
        if (controller.IsGrounded && !controller.IsJumping) ApplySlideForce(SlopeForce(angle));
        else
        {
            fisrtTimeSlideGrounded = false;
            Push(new(slideLastForce.X, float.Max(0, 0.5f * slideLastForce.Y)));
            slideLastForce = Blend(slideLastForce, Vector2.Zero, Clock.Step * 0.5f);
        }
        ApplySlideBoost(angle);
    }

    bool GoesBackward(float way) => way != 0 && Sign(way) != controller.Facing && controller.RigidB2D.Velocity.X * Sign(way) >= TurnsFrom;

    /// Degrees, above 0 where it rises to the right. No ground is quite flat.
    float SlopeAngle()
    {
        if (controller.GroundCheckComp.ColCount == 0) return 0;
        float angle = controller.LastAverageAngle == NoAngle ? 0 : Angles.Between(0, controller.LastAverageAngle);
        return Sign(angle) * float.Max(MathF.Abs(angle), 1);
    }

    Vector2 SlopeForce(float angle)
    {
        bool toLeft = slideParam.alwaysLeftForce || angle >= 0 && !slideParam.alwaysRightForce;
        var step = controller.GroundStep(toLeft ? -1 : 1);
        var way = Vector2.UnitX;
        MovementUtility.HandleSlopes(ref way, LayerGround, ref step);
        return way * ((toLeft ? slideParam.forceLeft : slideParam.forceRight) * FullForce * MathF.Abs(angle) / controller.maxSlopeAngle);
    }

    // Along the same way only its strength adapts; against the slope it must be turned round first.
    void ApplySlideForce(Vector2 force)
    {
        controller.SlideForceSign = Sign(slideLastForce.X);
        bool same = controller.SlideForceSign == Sign(force.X);
        force.Y += (same ? -Pressing : Pressing) * MathF.Abs(force.Y);
        float share = (fisrtTimeSlideGrounded ? 0.25f : 0.5f) / slideParam.speedConservation * Clock.Step;
        slideLastForce = same ? Unit(force) * Blend(slideLastForce.Length(), force.Length(), share) : new(Blend(slideLastForce.X, force.X, share), force.Y);
        Push(same ? slideLastForce : new(slideLastForce.X, -Unit(force).Y * MathF.Abs(slideLastForce.X)));
    }

    void ApplySlideBoost(float angle)
    {
        if (currentBoost.boostDuration <= 0) return;
        currentBoost.boostDuration -= Clock.Step;
        if (!currentBoost.followGround) Push(currentBoost.absoluteForceIfNotFollowingGround);
        else if (controller.IsGrounded) Push(Angles.ToDirection(angle) * (currentBoost.boostForceAndDirection * FullForce));
    }

    void Push(Vector2 force) => controller.AddForceToRigidBody(force * forceMultiplier, false);
}
