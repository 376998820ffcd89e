// The push of the slope. It carries over from step to step, so that the hero keeps his speed through dips and over hops.
public partial class PlayerState_Slide
{
    const float ForceFactor = 1000;                             // force of a slide with strength 1 on the steepest slope
    const float GroundPressure = 0.75f;                         // share of the vertical force that presses the hero to the ground
    const float MinTurnSpeed = 1.5f;                            // units a second: a hero who slides backwards faster than this turns round
    const float NoAngle = -1;

    bool fisrtTimeSlideGrounded;                                // until his first hop, the hero speeds up slowly
    SlideBoostValues currentBoost;

    public Vector2 slideLastForce { get; set; }

    /// The force that is passed on when the player changes to another hero.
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

    bool GoesBackward(float way) => way != 0 && Sign(way) != controller.Facing && controller.RigidB2D.Velocity.X * Sign(way) >= MinTurnSpeed;

    /// Degrees, above 0 where the ground rises to the right. Flat ground counts as a slope of one degree.
    float SlopeAngle()
    {
        if (controller.GroundCheckComp.ColCount == 0) return 0;
        float angle = controller.LastAverageAngle == NoAngle ? 0 : Angles.ShortestTurn(0, controller.LastAverageAngle);
        return Sign(angle) * float.Max(MathF.Abs(angle), 1);
    }

    Vector2 SlopeForce(float angle)
    {
        bool toLeft = slideParam.alwaysLeftForce || angle >= 0 && !slideParam.alwaysRightForce;
        var step = controller.GroundMovementParameters(toLeft ? -1 : 1);
        var way = Vector2.UnitX;
        MovementUtility.HandleSlopes(ref way, LayerGround, ref step);
        return way * ((toLeft ? slideParam.forceLeft : slideParam.forceRight) * ForceFactor * MathF.Abs(angle) / controller.maxSlopeAngle);
    }

    // If the new push has the direction of the last one, only the strength changes. If it has the opposite direction, the last push must fade first.
    void ApplySlideForce(Vector2 force)
    {
        controller.SlideForceSign = Sign(slideLastForce.X);
        bool same = controller.SlideForceSign == Sign(force.X);
        force.Y += (same ? -GroundPressure : GroundPressure) * MathF.Abs(force.Y);
        float share = (fisrtTimeSlideGrounded ? 0.25f : 0.5f) / slideParam.speedConservation * Clock.Step;
        slideLastForce = same ? Unit(force) * Blend(slideLastForce.Length(), force.Length(), share) : new(Blend(slideLastForce.X, force.X, share), force.Y);
        Push(same ? slideLastForce : new(slideLastForce.X, -Unit(force).Y * MathF.Abs(slideLastForce.X)));
    }

    void ApplySlideBoost(float angle)
    {
        if (currentBoost.boostDuration <= 0) return;
        currentBoost.boostDuration -= Clock.Step;
        if (!currentBoost.followGround) Push(currentBoost.absoluteForceIfNotFollowingGround);
        else if (controller.IsGrounded) Push(Angles.ToDirection(angle) * (currentBoost.boostForceAndDirection * ForceFactor));
    }

    void Push(Vector2 force) => controller.AddForceToRigidBody(force * forceMultiplier, false);
}
