namespace Brondelix.Content;

/// Computes how a hero moves through the air, with the values of his template: as in the game, but without anything to see.
public sealed class JumpSimulator
{
    const float Step = Clock.Step, LongestFlight = 7;               // seconds
    const float GravityGrowth = 0.015f;                             // gravity grows during a fall: each step adds this share of the difference to its maximum
    const float ClimbSpeed = 13, HighestWall = 220;                 // units a second, units
    const float LateJumpSpeed = -5;                                 // units a second: in a faster fall, no jump is planned, because near the ground the game delays it until the hero lands
    const float ClingDelay = 0.54f;                                 // seconds after a jump in which a hero can't cling to a wall
    const float CoyoteTime = 0.2f;                                  // seconds after leaving a ledge in which a hero can still jump as if from the ground

    readonly float run, airInertia, drag, mass, gravity, maxGravity, maxVerticalSpeed, centreHeight;
    readonly JumpValues[] jumps;
    readonly int springJumpIndex;                                   // the jump that a springboard gives a hero who holds the button
    readonly Surroundings surroundings;

    public JumpSimulator(Surroundings around, PlayerControllerCustom hero)
    {
        this.surroundings = around;
        (run, airInertia, drag, mass) = (hero.maxRunSpeedX, hero.fallingInertiaRatio, hero.Get<RigidBody>().Drag, hero.Get<RigidBody>().Mass);
        (gravity, maxVerticalSpeed, jumps, centreHeight) = (hero.customGravity, hero.maxSpeedY, hero.jumpValues, hero.visualCenterOffset.Y);
        springJumpIndex = Array.FindIndex(jumps, static jump => jump.name == BouncingPlatform.HighJump);
        maxGravity = hero.maxSpeedY * hero.maxSpeedRatio_GravityInertia;
    }

    public Vector2 End { get; private set; }

    /// Steers a hero from one place towards another. Returns the floor on which he lands, or null, and gives the seconds that it takes.
    /// If a springboard throws him, he begins in the air above it.
    /// `runUp` is his speed at the start, as a share of his full speed.
    public Floor FindLanding(Floor from, Vector2 start, Floor to, Vector2 target, int asked, List<Collider> doors, out float seconds,
        List<Vector2> trail = null, bool isThrown = false, float runUp = 0)
    {
        var me =
            new SteeringState { place = start, centreHeight = centreHeight, jumpsLeft = 2, jumpsInAll = 2, isOnGround = !isThrown, standsOnOneWay = from.IsOneWay, isJumping = isThrown };
        float push = 0, falls = gravity, inAir = 0, sinceJump = 1, looks = Sign(target.X - start.X);
        var speed = new Vector2(looks * runUp * run, 0);
        bool atWall = false;
        int jump = isThrown ? springJumpIndex : 0;
        Floor dropped = null;
        for (seconds = 0; seconds < LongestFlight; seconds += Step)
        {
            (me.riseSpeed, me.nearLedge) = (speed.Y, surroundings.IsNearLedge(me.place, looks));
            var held = Steering.Toward(target, asked, me);
            if (held.Jump)
            {
                if (!me.isOnGround && inAir >= CoyoteTime && speed.Y < LateJumpSpeed && !atWall) return null;
                (jump, push, falls, me.isJumping) = (me.isOnGround || inAir < CoyoteTime ? 0 : 1, 0, gravity, true);
                (speed.Y, sinceJump) = (MathF.Max(speed.Y, 0), 0);
                me.jumpsLeft--;
            }
            if (held.Down && me.isOnGround) dropped = from;
            bool wasStanding = me.isOnGround;
            me.isOnGround = me.isOnGround && !held.Jump && !held.Down;
            inAir = me.isOnGround ? 0 : inAir + Step;
            sinceJump += Step;
            if (held.Stick != 0) looks = held.Stick;

            // How the body moves.
            float force = 0;
            if (me.isJumping)
            {
                if (push < jumps[jump].jumpMaximumDuration + Step / 2)
                    force = jumps[jump].jumpYForce * jumps[jump].jumpForceDuringTime.At(push / jumps[jump].jumpMaximumDuration);
                me.isJumping = (push += Step) < jumps[jump].jumpMaximumDuration + 1.5f * Step;
            }
            bool glides = held.Hold && !me.isJumping && jumps[jump].canGlide;
            falls = speed.Y >= 0 || glides ? gravity : falls + (maxGravity - falls) * GravityGrowth;
            float down = me.isOnGround || push > 0 && push < (jump == 1 ? 1.5f : 2.5f) * Step ? 0 : glides ? gravity * jumps[jump].gravityRatioDuringGliding : falls;
            speed.X = (speed.X + Step * drag * (held.Stick != 0 ? held.Stick * run : me.isOnGround ? 0 : speed.X * airInertia)) / (1 + Step * drag);
            speed.Y = me.isOnGround ? 0 : Math.Clamp((speed.Y + Step * force / mass - down) / (1 + Step * drag), -maxVerticalSpeed, maxVerticalSpeed);

            // What is in the hero's way.
            var before = me.place;
            var sideways = me.place + new Vector2(speed.X * Step, 0);
            atWall = surroundings.HitsSolid(sideways, out bool givesHold, doors);
            if (atWall)
            {
                if (me.isOnGround) return from;                     // pushes against a wall
                if (givesHold && held.Stick * speed.X > 0 && target.Y > me.place.Y && !me.isJumping && speed.Y < 0 && sinceJump > ClingDelay)
                {
                    if (!Climb(ref me.place, held.Stick, doors, ref seconds)) return null;
                    (speed, me.jumpsLeft) = (default, 1);
                    before = me.place + new Vector2(0, 0.5f);
                }
                speed.X = 0;
            }
            else me.place = sideways;
            if (me.isOnGround)
            {
                if (me.place.X > from.From - 0.5f && me.place.X < from.To + 0.5f) me.place.Y = from.HeightAt(me.place.X);
                else (me.isOnGround, me.standsOnOneWay) = (false, false);
                if (MathF.Abs(target.X - me.place.X) < 3) return null;
                trail?.Add(me.place);
                continue;
            }
            var upright = me.place + new Vector2(0, speed.Y * Step);
            if (speed.Y > 0 && surroundings.HitsSolid(upright, out _, doors)) speed.Y = 0;
            else me.place = upright;
            trail?.Add(me.place);
            if (surroundings.Hurts(me.place)) return null;
            if (speed.Y <= 0 && surroundings.FindLandingFloor(before, me.place, dropped, to) is { } floor)
            {
                End = me.place;
                return floor;
            }
            if (!wasStanding && me.place.Y < target.Y - 80) return null;
        }
        return null;
    }

    // Climbs from where the hero clings until he can step over the top.
    bool Climb(ref Vector2 place, float side, List<Collider> doors, ref float seconds)
    {
        for (float up = 0; up < HighestWall; up += 0.5f)
        {
            var at = place + new Vector2(0, up);
            if (surroundings.HitsSolid(at, out _, doors)) return false;
            if (surroundings.HitsSolid(at + new Vector2(side, 0), out bool givesHold, doors))
            {
                if (!givesHold) return false;
                continue;
            }
            place = at + new Vector2(side * 2 * Surroundings.HalfBodyWidth, 0);
            seconds += up / ClimbSpeed;
            return true;
        }
        return false;
    }
}
