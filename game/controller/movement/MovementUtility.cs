/// Moves characters for their states. Each method turns the stick into a force, bends it along the ground
/// and keeps the body within its speed limits.
public static partial class MovementUtility
{
    public struct MouvementParameters
    {
        public float horizontal;                            // of the stick, -1 to 1
        public bool run;                                    // else it walks
        public Custom2DController controller;
        public RigidBody rigidB2D;
        public List<Transform> slopeChecks;
        public float maxSlopeAngle;                         // degrees; steeper ground isn't followed
        public float direction;                             // where it goes: -1 or 1
        public float compensateSlopeRatio;
        public Curve slopeRatioPerAngle;                    // multiplies `compensateSlopeRatio`; the curve's input is the ground's angle as a share of `maxSlopeAngle`
        public float compensateSlopeYRatio;
        public bool isJumping;
        public float xDirectionChangeMalusRatioInJump;      // share of the force that is left for turning back in the air
        public float runSpeed, maxRunSpeedX, maxSpeedY, maxWalkSpeedX, walkSpeed;
        public bool useRaycast;                             // follows the slope that the ground probe feels
        public float raycastDist;                           // units; used as the distance to the ground when no ground is found
        public bool shouldNotMove;                          // computes the force but doesn't apply it
        public Vector2 overrideDir;                         // direction to use instead of the ground's, unless zero

        internal readonly float MaxSpeedX => run ? maxRunSpeedX : maxWalkSpeedX;
        internal readonly float Speed => run ? runSpeed : walkSpeed;
    }

    public struct FlyingMovementParameters
    {
        public float horizontal, vertical;                  // of the stick, -1 to 1
        public bool run;
        public Custom2DController controller;
        public RigidBody rigidB2D;
        public float runSpeed, maxRunSpeedX, maxSpeedY, maxWalkSpeedX, walkSpeed;
    }

    const float PlatformSpeedShare = 0.4f;

    /// Moves a character on the ground, and steers it in the air. Returns the force along x.
    public static float AddForceX(ref MouvementParameters p, bool debugDraws, LayerMask layerGround, bool isGrounded)
    {
        var dir = Vector2.UnitX;
        if (p.useRaycast) HandleSlopes(ref dir, layerGround, ref p);
        else if (!p.controller.WallFront) dir = new Vector2(p.controller.GetSpriteDirection(), 0).Rotate(p.controller.GetRigidBody2DRotation());
        if (!Same(p.overrideDir, Vector2.Zero)) dir = p.overrideDir;

        var force = Vector2.Zero;
        if (p.horizontal != 0 && MathF.Abs(p.rigidB2D.Velocity.X) < MathF.Abs(p.MaxSpeedX) && !IsAtSteepGround(p.controller, p.horizontal))
        {
            force = dir * MathF.Abs(p.horizontal) * p.Speed * (isGrounded ? 1 : SteeringShare(p, p.controller.WalkOnRoof() ? -p.horizontal : p.horizontal));
            if (Sign(force.X) != Sign(p.horizontal)) force.X = -force.X;
            if (p.controller.WalkOnRoof()) force.X = -force.X;
            if (!p.controller.GetIsGrounded() || force.Y > 0 && WallAhead(p.controller, p.horizontal) != null) force.Y = 0;
            if (p.run) CompensateGroundMovement(p.controller, ref force);
            if (!p.shouldNotMove) p.controller.AddForceToRigidBody(force, false);
        }
        ClampSpeed(p.rigidB2D, p.MaxSpeedX, p.maxSpeedY);
        return force.X;
    }

    /// Whether the ground ahead is too steep to walk on, but no upright wall.
    /// There a character must not push on, or it would creep up and slip down again and again.
    static bool IsAtSteepGround(Custom2DController controller, float horizontal) => controller.IsGrounded && WallAhead(controller, horizontal).Is(out var wall) && !wall.IsUpright;

    /// Returns the probe that feels a wall in the direction of the stick, or null if there is no wall.
    static WallCheck WallAhead(Custom2DController controller, float horizontal)
    {
        if (Sign(horizontal) == controller.GetSpriteDirection()) return controller.WallFront ? controller.WallFrontComp : null;
        return controller.WallBack ? controller.WallBackComp : null;
    }

    /// Moves a rolling character, whose body is spun too.
    public static float AddForceXRoll(ref MouvementParameters p, bool debugDraws, LayerMask layerGround, bool isGrounded)
    {
        var dir = Vector2.UnitX;
        if (p.useRaycast) HandleSlopes(ref dir, layerGround, ref p);
        else HandleSlopesNoRaycast(ref dir, layerGround, ref p);

        var force = Vector2.Zero;
        if (p.horizontal != 0 && MathF.Abs(p.rigidB2D.Velocity.X) < MathF.Abs(p.MaxSpeedX))
        {
            force = dir * MathF.Abs(p.horizontal) * p.Speed * (isGrounded || !p.isJumping ? 1 : SteeringShare(p, p.horizontal));
            if (Sign(force.X) != Sign(p.horizontal)) force.X = -force.X;
            if (!p.controller.GetIsGrounded()) force.Y = 0;
            p.rigidB2D.AddTorque(-force.Length() * Sign(p.horizontal));
            p.controller.AddForceToRigidBody(force, false);
        }
        ClampSpeed(p.rigidB2D, p.MaxSpeedX, p.maxSpeedY);
        return force.X;
    }

    /// Share of the force for steering: in the air, a character turns back only slowly.
    static float SteeringShare(in MouvementParameters p, float way)
    {
        bool isElastic = p.controller.PlayerController.Is(out var hero) && hero.underworldSoul != null && hero.underworldSoul.isElasticJumping;
        return isElastic || Sign(way) == Sign(p.rigidB2D.Velocity.X) ? 1 : p.xDirectionChangeMalusRatioInJump;
    }

    /// Moves a flying character, in the same way along both axes.
    public static Vector2 AddForceXY(ref FlyingMovementParameters p, bool debugDraws)
    {
        var force = new Vector2(p.horizontal, p.vertical) * (p.run ? p.runSpeed : p.walkSpeed);
        if (p.horizontal != 0 || p.vertical != 0) p.controller.AddForceToRigidBody(force, false);
        ClampSpeed(p.rigidB2D, p.run ? p.maxRunSpeedX : p.maxWalkSpeedX, p.maxSpeedY);
        return force;
    }

    public static void AddForceX(float forceX, Custom2DController controller, float maxSpeedX, float maxSpeedY)
    {
        if (forceX != 0 && MathF.Abs(controller.RigidB2D.Velocity.X) < MathF.Abs(maxSpeedX)) controller.AddForceToRigidBody(new(forceX, 0), false);
        ClampSpeed(controller.RigidB2D, maxSpeedX, maxSpeedY);
    }

    public static void AddForceXY(Vector2 force, Custom2DController controller, float maxSpeedX, float maxSpeedY)
    {
        if (!Same(force, Vector2.Zero)) controller.AddForceToRigidBody(force, false);
        ClampSpeed(controller.RigidB2D, maxSpeedX, maxSpeedY);
    }

    static void ClampSpeed(RigidBody body, float maxX, float maxY)
    {
        var most = new Vector2(MathF.Abs(maxX), MathF.Abs(maxY));
        var speed = body.Velocity;
        var clamped = Vector2.Clamp(speed, -most, most);
        if (!Same(speed, clamped)) body.Velocity = clamped;
    }

    /// Gives a running character an extra push on a platform that moves up, down or against the run.
    public static void CompensateGroundMovement(Custom2DController controller, ref Vector2 force)
    {
        if (force.X == 0 || controller.GroundCheckComp == null || !controller.GroundCheckComp.isOnPlatformMover || !IsCarried(controller)) return;
        var ground = controller.GroundMovement;
        float extra = 0;
        if (ground.X != 0 && Sign(force.X) != Sign(ground.X))
        {
            float beyond = Math.Max(MathF.Abs(ground.X) / MathF.Abs(force.X) - 1, 0);
            extra = (MathF.Abs(ground.X) - beyond * MathF.Abs(force.X)) * PlatformSpeedShare;
        }
        force += Unit(force) * (MathF.Abs(ground.Y) * PlatformSpeedShare + extra);
    }

    static bool IsCarried(Custom2DController controller)
    {
        foreach (var ground in controller.GroundCheckComp.GetAllColliders())
            if (ground.similarForceComp != null) return true;
        return false;
    }
}
