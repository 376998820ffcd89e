/// Leads a computer-controlled hero along the ways of a level, and remembers the leap that the hero is in the middle of.
public sealed class WayGuide(WayMap map)
{
    const float TakeOffRange = 1.5f, ArrivalDistance = 3;   // units beside the start of a leap from which the hero takes off; units above or below a place that still count as arrived
    const float LandingTolerance = 12;                      // units beside the end of a leap that still count as arrived
    const float SlideTime = 0.11f;                          // seconds that the hero slides on after the stick is released
    const float StuckTime = 0.5f;                           // seconds without progress until the hero hops
    const float MaxLeapTime = 8;                            // seconds after which a leap counts as failed
    const float DelayTolerance = 2;                         // seconds by which the hero may be slower than the player whose recorded leap the hero repeats

    Way leap;
    float pushTime, pushX, leapTime;
    int trailIndex;                                 // the hero's current step of the trail
    bool hasTakenOff, isThrown;

    public WayMap Map => map;

    /// The way that the hero is on; null at the start, or if there is none.
    public Way Way { get; private set; }

    /// The place to which the hero steers now.
    public Vector2 Next { get; private set; }

    /// The way on which something is carrying the followed player right now, or null. Where this way ends isn't known yet.
    public Way WayAhead { get; set; }

    /// Whether the hero is at the map point nearest to the goal, and goes straight for the goal.
    public bool GoesStraightToGoal { get; private set; }

    public bool IsLeaping => leap is not null;

    /// Whether the hero should dash now. He repeats the way of a player, who dashed here.
    public bool ShouldDash { get; private set; }

    /// Whether no way leads on from here, and waiting won't help.
    public bool IsLost => !GoesStraightToGoal && Way is null;

    /// Returns how far the hero can run before the next leap or turn; 0 during a leap.
    public float Clear(Vector2 goal, Vector2 from)
    {
        const int most = 6;                         // how many points of the way to look ahead
        if (IsLeaping || Way is not { isWalk: true }) return 0;
        int there = map.FindEnds(from, goal).There;
        float side = Sign(Next.X - from.X), end = from.X;
        var way = Way;
        for (int i = 0; i < most && way is { isWalk: true } && (map.PlaceOf(way.to).X - end) * side > 0; i++)
        {
            end = map.PlaceOf(way.to).X;
            way = map.NextWay(way.to, there);
        }
        return MathF.Abs(end - from.X);
    }

    /// Returns the inputs for this physics step.
    public HeldInputs Toward(Vector2 goal, in SteeringState me, float speed)
    {
        var held = ChooseInputs(goal, me, speed);
        if (held.Stick == 0 || MathF.Abs(me.place.X - pushX) > 1) (pushTime, pushX) = (0, me.place.X);
        pushTime += Clock.Step;
        return me.isOnGround && pushTime > StuckTime ? held with { Jump = true, Hold = true } : held;
    }

    /// Call it while the hero stands still on purpose, or the hero soon hops as if stuck.
    public void ResetPushTime() => pushTime = 0;

    /// Drops the current leap: the hero was moved elsewhere.
    public void ForgetLeap() => leap = null;

    HeldInputs ChooseInputs(Vector2 goal, in SteeringState me, float speed)
    {
        ShouldDash = false;
        if (leap is { trail: not null } && (leapTime += Clock.Step) < leap.trail.count * Clock.Step + DelayTolerance && !(hasTakenOff && me.isOnGround && HasArrived(me))) return Retrace(me);
        if (leap is { trail: null } && leap.spring != null && !isThrown && GoesOnLeaping(me)) return JumpOnSpring(me);
        if (leap is { trail: null } && GoesOnLeaping(me)) return SteerThroughAir(map.PlaceOf(leap.to), hasTakenOff && me.isOnGround ? 0 : leap.jumps, me);
        if (leap is { trail: null, isShut: true } && !me.isOnGround) (Way, GoesStraightToGoal) = (null, false); // the platform on which the hero would land has gone
        else if (leap is not null && (me.isOnGround || leap.trail is not null) && !HasArrived(me)) map.ReportFailure(leap);
        leap = null;
        if (!me.isOnGround) return SteerThroughAir(Way is null || GoesStraightToGoal ? goal : map.PlaceOf(Way.to), 0, me);

        if (WayAhead is { } ahead)
        {
            goal = ahead.trail.points[0].Place;
            if (Vector2.Abs(goal - me.place) is { X: < TakeOffRange, Y: < ArrivalDistance })
            {
                (leap, Way, GoesStraightToGoal, hasTakenOff, isThrown, leapTime, trailIndex) = (ahead, null, false, false, false, 0, 0);
                return Retrace(me);
            }
        }
        var (here, there) = map.FindEnds(me.place, goal);
        Way = (GoesStraightToGoal = here == there) ? null : map.NextWay(here, there);
        Next = GoesStraightToGoal ? goal : Way is null ? me.place : map.PlaceOf(Way.to);
        if (GoesStraightToGoal) return goal.Y - me.place.Y > 2 * me.centreHeight ? Steering.Toward(goal, 0, me) : StopAt(goal.X, me, speed);
        if (Way is null) return default;
        if (Way.isWalk) return new(Sign(Next.X - me.place.X), false, false, false);
        float x = Way.trail is { } steps ? steps.points[0].Place.X : map.PlaceOf(here).X;
        if (MathF.Abs(x - me.place.X) > TakeOffRange || !Way.IsReady)
        {
            float side = Sign(x - me.place.X);
            return Way.allowsRunningLeap && side == Sign(Next.X - x) ? new(side, false, false, false) : StopAt(x, me, speed);
        }
        map.Refresh();                              // a gate may have opened just now, and with it a shorter way
        if (map.NextWay(here, there) != Way) return default;
        (leap, hasTakenOff, isThrown, leapTime, trailIndex) = (Way, false, false, 0, 0);
        return leap.trail is not null ? Retrace(me) : leap.spring != null ? JumpOnSpring(me) : Steering.Toward(Next, Way.jumps, me);
    }

    // Repeats the player's inputs: on the ground, those from the same place; in the air, those from the same moment of the leap.
    // If the hero strays from the player's line in the air, the stick steers back to it.
    HeldInputs Retrace(in SteeringState me)
    {
        const float aside = 0.6f;                   // units to the side within which the hero counts as being at a step of the trail
        const int ahead = 12, push = 3;             // steps of the trail: how far ahead the hero steers; how close to the take-off a press counts as the jump
        var (marks, leaves, last) = (leap.trail.points, leap.trail.takeOffIndex, leap.trail.count - 1);
        float side = Sign(marks[leaves].Place.X - marks[0].Place.X);
        bool hadLeft = hasTakenOff;
        hasTakenOff |= !me.isOnGround;
        if (hasTakenOff) trailIndex = hadLeft ? trailIndex + 1 : leaves + 1;
        else
            while (trailIndex < leaves && (marks[trailIndex + 1].Place.X - me.place.X) * side < aside) trailIndex++;
        trailIndex = Math.Min(trailIndex, last);
        Next = marks[Math.Min(trailIndex + ahead, last)].Place;
        var held = marks[trailIndex].Held;
        float left = marks[trailIndex].Place.X - me.place.X;
        ShouldDash = hasTakenOff && marks[trailIndex].Dashes;
        if (hasTakenOff) return held with { Stick = MathF.Abs(left) > aside ? Sign(left) : held.Stick, Jump = held.Jump && trailIndex > leaves + push };
        if (trailIndex < leaves) return new(side, false, false, false);
        bool jumps = false;
        for (int i = Math.Max(0, leaves - push); i <= Math.Min(last, leaves + push); i++) jumps |= marks[i].Held.Jump;
        return held with { Jump = jumps, Hold = jumps };
    }

    // Jumps onto the middle of the spring and keeps the button held: that throws the hero highest.
    HeldInputs JumpOnSpring(in SteeringState me)
    {
        const float near = 9, thrown = 45;          // units from the spring's middle; units a second upwards, faster than any jump
        Next = leap.spring.Position.Flat();
        float left = Next.X - me.place.X;
        isThrown = !me.isOnGround && me.riseSpeed > thrown && MathF.Abs(left) < near;
        return new(MathF.Abs(left) < 0.7f ? 0 : Sign(left), false, me.isOnGround && MathF.Abs(left) < near, true);
    }

    // Steers through the air. A hero who has missed the goal and is right below it lets go of all buttons,
    // because gliding would only keep the hero there.
    HeldInputs SteerThroughAir(Vector2 to, int jumps, in SteeringState me)
    {
        var held = Steering.Toward(Next = to, jumps, me);
        bool isTooLow = held.Stick == 0 && !me.isOnGround && !me.isOnWall && me.jumpsLeft <= 0 && me.riseSpeed < 0 && me.place.Y < to.Y - ArrivalDistance;
        return isTooLow ? default : held;
    }

    // Whether the leap is still going on: it ends when the hero lands.
    // If the ground is level, the hero may simply walk to the goal of the leap. Then the leap ends there.
    bool GoesOnLeaping(in SteeringState me)
    {
        hasTakenOff |= !me.isOnGround || Vector2.Distance(me.place, map.PlaceOf(leap.to)) < ArrivalDistance + 1;
        if (hasTakenOff && leap.isShut) return false;
        return (!hasTakenOff || !me.isOnGround) && (leapTime += Clock.Step) < MaxLeapTime;
    }

    bool HasArrived(in SteeringState me) => leap.to >= 0 && Vector2.Abs(map.PlaceOf(leap.to) - me.place) is { X: < LandingTolerance, Y: < ArrivalDistance };

    // Steers so that the hero stops at x.
    static HeldInputs StopAt(float x, in SteeringState me, float speed)
    {
        float left = x - me.place.X - speed * SlideTime;
        return new(MathF.Abs(left) < 0.7f ? 0 : MathF.Abs(left) < ArrivalDistance ? 0.4f * Sign(left) : Sign(left), false, false, false);
    }
}
