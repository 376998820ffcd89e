using RaskoToTavikLib;

// How an ember moves: it steers toward its target, and turns to where it is heading.
public partial class LavaMonsterBehavior
{
    public enum MovementMode { Forces = 0, Translates = 1 }

    /// What its body points at: nothing, the way it moves, or its target.
    public enum RotationMode { None = 0, FollowVelocity = 1, FollowTarget = 2 }

    const float FacingSpeedThreshold = 1;                       // units a second: it faces right if it moves to the right faster than this
    const float ClingRate = 0.25f;                              // while it clings to something: share of the gap that it closes in each step
    const float SwimmingDepth = 1.5f, EmergingDepth = 0.5f;     // it swims if there is ground this many units above its foot; while it comes out, the second value counts
    const float RiseSpeed = 20;                                 // units a second at which it comes out
    const float EntrySpeedRatio = 0.25f;                        // share of its speed that is left when it dives in
    const float UnitsPerForce = 0.01f;                          // in the mode `Translates`: units that a force of 1 moves it in a step

    public float maxVisibility = 20;                            // units within which it goes after its target
    public float maxSpeed = 5, acceleration = 50;
    public Vector2 targetOffset;
    public float changeDirectionSpeed = 2;                      // radians a second, or degrees with `absoluteDirection`
    public MovementMode movementMode;
    public float maxTranslateSpeed = 10;                        // units in a step
    public bool scaleFlip = true, animFlip, horizontalUturn;
    public float flipCD = 0.5f;                                 // seconds from one turn to the next
    public bool looksAtTarget;                                  // on: at rest, it faces its target; off: at rest, it faces left
    public RotationMode lookAtTargetMode;
    public float rotationSpeed = 2;
    public float maxAngularVelocity = 7, goBackToZeroRotationSpeed = 0.5f;          // both for an ember without a target: its highest turning speed; how strongly it turns upright
    public bool absoluteDirection;

    public float clingRange;                                    // units: if its target is nearer than this, the ember clings to the target; at 0, the ember only hovers about

    // Random wavering on its way.
    public bool addRandomMovement;
    public float sameDirectionDuration = 1;                     // seconds
    public float forceRandomMovement = 30;
    public float randomMovementChance;                          // chance per second

    float effectiveAcceleration, currentSpeed, currentFlipCD, timeSinceRandomMovementThisSide;
    Vector2 currentDirection, randomMovementSide, translateOffset;
    bool noMovement, swims;

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground);
    static readonly Collider[] found = new Collider[1];

    public override void OnPhysicsStep()
    {
        if (IsDead || RigidB2D == null) return;
        Swim();
        if (noMovement) return;
        var aim = targetPlayer ? ChooseTarget() : Vector2.Zero;
        if (target == null) Rest();
        else if (!Steer(target.Position.Flat() + aim + targetOffset)) return;
        UpdateFacing();
        if (target != null && addRandomMovement) Waver();
        if (effectiveChangeEnemyTargetCD > 0) effectiveChangeEnemyTargetCD -= Clock.Step;
    }

    // An ember that can pass through the ground swims in it, leaps out and falls back. When it can no longer pass, it rises to the surface.
    void Swim()
    {
        bool canPass = Physics.AreLayersIgnored(Object.Layer, Layers.Ground);
        if (!canPass && !swims) return;
        bool isIn = Physics.OverlapPoint(GetRigidPosition() + new Vector2(0, canPass ? SwimmingDepth : EmergingDepth), ground, found, triggers: false) > 0;
        if (isIn && !swims) RigidB2D.Velocity *= EntrySpeedRatio;
        swims = isIn;
        RigidB2D.GravityScale = swims ? 0 : CurrentGravityScale;
        if (swims && !canPass) RigidB2D.Position += new Vector2(0, RiseSpeed * Clock.Step);
    }

    // Moves the ember towards the goal. Returns false if the target is too far away, or if the ember already clings to it.
    bool Steer(Vector2 goal)
    {
        var place = GetRigidPosition();
        if (Vector2.DistanceSquared(target.Position.Flat(), place) >= maxVisibility * maxVisibility) return false;
        if (!targetPlayer && Vector2.DistanceSquared(goal, place) < clingRange * clingRange)
        {
            (RigidB2D.Velocity, RigidB2D.Position) = (Vector2.Zero, Blend(place, goal, ClingRate));
            return false;
        }
        if (lookAtTargetMode == RotationMode.FollowVelocity) TurnTo(RigidB2D.Velocity);
        var wanted = Unit(goal - place);
        currentSpeed = Blend(float.Min(RigidB2D.Velocity.Length(), maxSpeed), maxSpeed, Clock.Step * effectiveAcceleration);
        currentDirection = Same(currentDirection, Vector2.Zero) ? wanted : TurnToward(wanted);
        if (lookAtTargetMode == RotationMode.FollowTarget) TurnTo(currentDirection);
        AddForceToRigidBody(currentDirection * currentSpeed, false);
        return true;
    }

    Vector2 TurnToward(Vector2 wanted)
    {
        float most = Clock.Step * changeDirectionSpeed * (absoluteDirection ? 1 : Angles.ToDegrees);
        float angle = Angles.OfDirection(currentDirection), turn = Angles.ShortestTurn(angle, Angles.OfDirection(wanted));
        return Angles.ToDirection(angle + Sign(turn) * float.Min(float.Abs(turn), most));
    }

    void TurnTo(Vector2 way)
    {
        float wanted = Angles.OfDirection(way) + (GetSpriteDirection() < 0 ? 180 : 0);
        RigidB2D.Angle += Angles.ShortestTurn(RigidB2D.Angle, wanted) * float.Min(Clock.Step * rotationSpeed, 1);
    }

    void UpdateFacing()
    {
        if (currentFlipCD > 0)
        {
            currentFlipCD -= Clock.Step;
            return;
        }
        float speed = RigidB2D.Velocity.X, side = speed > FacingSpeedThreshold ? 1 : -1;
        if (looksAtTarget && target != null && float.Abs(speed) <= FacingSpeedThreshold) side = Sign(target.Position.X - GetRigidPosition().X);
        bool isWrong = GetSpriteDirection() != side;
        if (!animFlip || Animator == null)
        {
            if (!scaleFlip || !isWrong) return;
            FlipCharacter(false);
            currentFlipCD = flipCD;
        }
        else if (horizontalUturn)
        {
            if (isWrong && !Animator.State().IsTag("Uturn")) AnimatorPlay("Uturn");        // the clip turns the ember
        }
        else if (Animator.GetBool("Flip") != side < 0)
        {
            Animator.SetBool("Flip", side < 0);
            currentFlipCD = flipCD;
        }
    }

    // Turns the ember upright.
    void Rest()
    {
        currentSpeed = 0;
        RigidB2D.AngularVelocity = Math.Clamp(RigidB2D.AngularVelocity, -maxAngularVelocity, maxAngularVelocity);
        AddTorqueToRigidBody(-goBackToZeroRotationSpeed * Angles.ShortestTurn(0, RigidB2D.Angle));
    }

    void Waver()
    {
        timeSinceRandomMovementThisSide += Clock.Step;
        if (timeSinceRandomMovementThisSide >= sameDirectionDuration)
        {
            randomMovementSide = Vector2.Zero;
            if (Dice.Shared.Chance(randomMovementChance * Clock.Step))
                (randomMovementSide, timeSinceRandomMovementThisSide) = (new Vector2(Dice.Shared.Float(), Dice.Shared.Float()) * forceRandomMovement, 0);
        }
        AddForceToRigidBody(randomMovementSide, false);
    }

    public override void AddForceToRigidBody(Vector2 force, bool fromExternal)
    {
        if (movementMode == MovementMode.Forces)
        {
            RigidB2D.AddForce(force);
            return;
        }
        translateOffset += UnitsPerForce * force;
        var step = translateOffset.Length() > maxTranslateSpeed ? Unit(translateOffset) * maxTranslateSpeed : translateOffset;
        RigidB2D.Position += step;
        translateOffset -= step;
    }

    public void AddTorqueToRigidBody(float torque)
    {
        if (movementMode == MovementMode.Forces) RigidB2D.AddTorque(torque);
        else RigidB2D.Angle += UnitsPerForce * torque;
    }
}
