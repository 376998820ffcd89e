/// Leads one hero along the ways of a level. It remembers the leap that he is in the middle of.
public sealed class Guide(WayMap map)
{
    const float TakeOff = 1.5f, Near = 3;           // units from a point at which a leap may begin, and from the goal
    const float Astray = 12;                        // units from the end of a leap that still count
    const float Stopping = 0.11f;                   // seconds that he slides on
    const float Patience = 0.5f;                    // seconds without getting on until he hops
    const float LongestLeap = 8;                    // seconds: then it has come to nothing
    const float Late = 2;                           // seconds that he may be slower than the player was

    Way leap;
    float pushes, pushesAt, leapsFor;
    int mark;                                       // of the trail that he is at
    bool isOff, isThrown;

    public WayMap Map => map;

    /// The way that he is on; null before the first, and where there is none.
    public Way Way { get; private set; }

    /// Where he steers to now.
    public Vector2 Next { get; private set; }

    /// The way on which the player whom he follows is carried, though nobody knows yet where to.
    public Way Ahead { get; set; }

    /// Whether he is at the point of his goal, and goes straight for it.
    public bool IsThere { get; private set; }

    public bool IsLeaping => leap is not null;

    /// Whether the player dashed here, in whose footsteps he goes.
    public bool Dashes { get; private set; }

    /// Whether he is where he can't get on, and nothing that he waits for will come.
    public bool IsLost => !IsThere && Way is null;

    /// Whether what he would step onto is somewhere else.
    public bool Waits => !IsThere && !IsLeaping && Way is { IsReady: false };

    /// How far he can run before he must leap or turn; 0 while he leaps.
    public float Clear(Vector2 goal, Vector2 from)
    {
        const int most = 6;                         // points
        if (IsLeaping || Way is not { isWalk: true }) return 0;
        int there = map.Ends(from, goal).There;
        float side = Sign(Next.X - from.X), end = from.X;
        var way = Way;
        for (int i = 0; i < most && way is { isWalk: true } && (map.PlaceOf(way.to).X - end) * side > 0; i++)
        {
            end = map.PlaceOf(way.to).X;
            way = map.NextWay(way.to, there);
        }
        return MathF.Abs(end - from.X);
    }

    /// Each physics step.
    public Held Toward(Vector2 goal, in Bearing me, float speed)
    {
        var held = Choose(goal, me, speed);
        if (held.Stick == 0 || MathF.Abs(me.place.X - pushesAt) > 1) (pushes, pushesAt) = (0, me.place.X);
        pushes += Clock.Step;
        return me.stands && pushes > Patience ? held with { Jump = true, Hold = true } : held;
    }

    /// He stands where he wants to: that he doesn't get on is no reason to hop.
    public void Rest() => pushes = 0;

    /// He was set down elsewhere.
    public void Forget() => leap = null;

    Held Choose(Vector2 goal, in Bearing me, float speed)
    {
        Dashes = false;
        if (leap is { trail: not null } && (leapsFor += Clock.Step) < leap.trail.count * Clock.Step + Late && !(isOff && me.stands && HasArrived(me))) return Retrace(me);
        if (leap is { trail: null } && leap.spring != null && !isThrown && GoesOnLeaping(me)) return OntoTheSpring(me);
        if (leap is { trail: null } && GoesOnLeaping(me)) return Fly(map.PlaceOf(leap.to), isOff && me.stands ? 0 : leap.jumps, me);
        if (leap is { trail: null, isShut: true } && !me.stands) (Way, IsThere) = (null, false);        // what he would land on has gone
        else if (leap is not null && (me.stands || leap.trail is not null) && !HasArrived(me)) map.Doubt(leap);
        leap = null;
        if (!me.stands) return Fly(Way is null || IsThere ? goal : map.PlaceOf(Way.to), 0, me);

        if (Ahead is { } ahead)
        {
            goal = ahead.trail.marks[0].Place;
            if (Vector2.Abs(goal - me.place) is { X: < TakeOff, Y: < Near })
            {
                (leap, Way, IsThere, isOff, isThrown, leapsFor, mark) = (ahead, null, false, false, false, 0, 0);
                return Retrace(me);
            }
        }
        var (here, there) = map.Ends(me.place, goal);
        Way = (IsThere = here == there) ? null : map.NextWay(here, there);
        Next = IsThere ? goal : Way is null ? me.place : map.PlaceOf(Way.to);
        if (IsThere) return goal.Y - me.place.Y > 2 * me.centre ? Steering.Toward(goal, 0, me) : Beside(goal.X, me, speed);
        if (Way is null) return default;
        if (Way.isWalk) return new(Sign(Next.X - me.place.X), false, false, false);
        float x = Way.trail is { } steps ? steps.marks[0].Place.X : map.PlaceOf(here).X;
        if (MathF.Abs(x - me.place.X) > TakeOff || !Way.IsReady)
        {
            float side = Sign(x - me.place.X);
            return Way.alsoRunning && side == Sign(Next.X - x) ? new(side, false, false, false) : Beside(x, me, speed);
        }
        map.Refresh();                              // a gate may have opened this moment, and then nobody goes round it
        if (map.NextWay(here, there) != Way) return default;
        (leap, isOff, isThrown, leapsFor, mark) = (Way, false, false, 0, 0);
        return leap.trail is not null ? Retrace(me) : leap.spring != null ? OntoTheSpring(me) : Steering.Toward(Next, Way.jumps, me);
    }

    // As the player went it: on the ground by the place, in the air by the time, and back to his line where he leaves it.
    Held Retrace(in Bearing me)
    {
        const float aside = 0.6f;                   // units
        const int ahead = 12, push = 3;             // steps; a jump is pressed a little before he leaves the ground, or after
        var (marks, leaves, last) = (leap.trail.marks, leap.trail.leaves, leap.trail.count - 1);
        float side = Sign(marks[leaves].Place.X - marks[0].Place.X);
        bool hadLeft = isOff;
        isOff |= !me.stands;
        if (isOff) mark = hadLeft ? mark + 1 : leaves + 1;
        else
            while (mark < leaves && (marks[mark + 1].Place.X - me.place.X) * side < aside) mark++;
        mark = Math.Min(mark, last);
        Next = marks[Math.Min(mark + ahead, last)].Place;
        var held = marks[mark].Held;
        float left = marks[mark].Place.X - me.place.X;
        Dashes = isOff && marks[mark].Dashes;
        if (isOff) return held with { Stick = MathF.Abs(left) > aside ? Sign(left) : held.Stick, Jump = held.Jump && mark > leaves + push };
        if (mark < leaves) return new(side, false, false, false);
        bool jumps = false;
        for (int i = Math.Max(0, leaves - push); i <= Math.Min(last, leaves + push); i++) jumps |= marks[i].Held.Jump;
        return held with { Jump = jumps, Hold = jumps };
    }

    // With a small jump onto its middle, and the button held: so it throws highest.
    Held OntoTheSpring(in Bearing me)
    {
        const float near = 9, thrown = 45;          // units from its middle; units a second upward, beyond those of any jump
        Next = leap.spring.Position.Flat();
        float left = Next.X - me.place.X;
        isThrown = !me.stands && me.rise > thrown && MathF.Abs(left) < near;
        return new(MathF.Abs(left) < 0.7f ? 0 : Sign(left), false, me.stands && MathF.Abs(left) < near, true);
    }

    // Right below what he has missed gliding would only keep him there.
    Held Fly(Vector2 to, int jumps, in Bearing me)
    {
        var held = Steering.Toward(Next = to, jumps, me);
        bool isTooLow = held.Stick == 0 && !me.stands && !me.clings && me.jumpsLeft <= 0 && me.rise < 0 && me.place.Y < to.Y - Near;
        return isTooLow ? default : held;
    }

    // Until he has landed. Flush floors are walked over.
    bool GoesOnLeaping(in Bearing me)
    {
        isOff |= !me.stands || Vector2.Distance(me.place, map.PlaceOf(leap.to)) < Near + 1;
        if (isOff && leap.isShut) return false;
        return (!isOff || !me.stands) && (leapsFor += Clock.Step) < LongestLeap;
    }

    bool HasArrived(in Bearing me) => leap.to >= 0 && Vector2.Abs(map.PlaceOf(leap.to) - me.place) is { X: < Astray, Y: < Near };

    // To come to a stand there.
    static Held Beside(float x, in Bearing me, float speed)
    {
        float left = x - me.place.X - speed * Stopping;
        return new(MathF.Abs(left) < 0.7f ? 0 : MathF.Abs(left) < Near ? 0.4f * Sign(left) : Sign(left), false, false, false);
    }
}
