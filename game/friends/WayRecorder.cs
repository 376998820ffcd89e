/// If a player gets somewhere to which the level's map knows no way, friends follow in the player's footsteps:
/// the player's inputs since the last known ground are recorded and become a new way.
/// This works whatever moved the player meanwhile: draughts, tubes, bubbles, swings or lifts.
public sealed class WayRecorder
{
    /// The player's place and inputs in one physics step.
    public record struct TrailPoint(Vector2 Place, HeldInputs Held, bool Dashes);

    /// The recorded steps, from a little before the player left the ground.
    public sealed class Trail
    {
        public readonly TrailPoint[] points = new TrailPoint[(int)((RunUpTime + MaxWayTime) / Clock.Step)];
        public int count, takeOffIndex;             // steps recorded; index of the last one on known ground

        public ref readonly TrailPoint Last => ref points[count - 1];
        public bool IsFull => count == points.Length;
    }

    const float RunUpTime = 0.5f, MaxWayTime = 9;               // seconds recorded before the player leaves the ground; seconds recorded after that
    const float SameFloorDistance = 16, SameFloorHeight = 3;    // units to the nearest point of the `WayMap`, sideways and in height: within both, the player is on known ground
    const float TeleportDistance = 3;                           // units in a physics step; more means that the player was moved elsewhere
    const float HighestJump = 22;                               // units of height; above that, something must be carrying the player

    Trail trail = new();
    float life;
    bool hasTakenOff, heldJump;

    /// The way on which something is carrying the player right now. Where this way ends isn't known yet. Null if the player stands or only jumps.
    public Way WayAhead { get; private set; }

    // A friend may still be following the old trail, so don't reuse it.
    void ForgetTrail()
    {
        if (WayAhead is not null) trail = new();
        (trail.count, hasTakenOff, WayAhead) = (0, false, null);
    }

    /// Call it in each physics step for every hero that a person plays.
    public void RecordStep(Custom2DController hero, WayMap map)
    {
        var place = hero.GetRigidPosition();
        float now = hero.HealthManager.CurrentLife;
        bool isHurt = now < life, isHimself = !hero.IsDead && !hero.isControlled && !hero.isTransformation && !hero.stateMachine.IsStateActive(StateNames.FlyMode);
        life = now;
        if (isHurt || !isHimself || trail.IsFull || trail.count > 0 && Vector2.Distance(place, trail.Last.Place) > TeleportDistance) ForgetTrail();
        if (!isHimself) return;

        bool isKnown = hero.IsGrounded && !hero.IsJumping && IsOn(map, place);
        if (!isKnown && !hasTakenOff)
        {
            if (trail.count == 0) return;           // unknown where the player came from
            (hasTakenOff, trail.takeOffIndex) = (true, trail.count - 1);
        }
        if (!hasTakenOff && trail.count >= RunUpTime / Clock.Step) Array.Copy(trail.points, 1, trail.points, 0, --trail.count);
        Add(hero, place);
        if (hasTakenOff && WayAhead is null && place.Y > trail.points[trail.takeOffIndex].Place.Y + HighestJump) WayAhead = new() { from = map.ClosestTo(trail.points[0].Place), to = -1, trail = trail };
        if (isKnown && hasTakenOff) LearnWay(map);
    }

    void Add(Custom2DController hero, Vector2 place)
    {
        var input = hero.inputHandler;
        bool holds = input.GetInputValue(InputType.jumpHold, DisabledType.none);
        float stick = input.GetAxisInputValue(InputType.horizontal, DisabledType.none);
        bool dashes = input.GetAxisInputValue(InputType.dash, DisabledType.none) != 0 || input.GetInputValue(InputType.dashButton, DisabledType.none);
        trail.points[trail.count++] = new(place, new(stick, input.GetAxisInputValue(InputType.vertical, DisabledType.none) < -0.5f, holds && !heldJump, holds), dashes);
        heldJump = holds;
    }

    static bool IsOn(WayMap map, Vector2 place) => map.Count > 0 && Vector2.Abs(map.PlaceOf(map.ClosestTo(place)) - place) is { X: < SameFloorDistance, Y: < SameFloorHeight };

    // Adds the way to the map, unless the map already knows one.
    void LearnWay(WayMap map)
    {
        int from = map.ClosestTo(trail.points[0].Place), to = map.ClosestTo(trail.Last.Place);
        bool isNew = from != to && map.NextWay(from, to) is null;
        if (isNew || WayAhead is not null)
        {
            var way = WayAhead ?? new() { from = from, trail = trail };
            (way.to, way.seconds) = (to, trail.count * Clock.Step);
            if (isNew) map.AddWay(way);
            WayAhead = way;
        }
        ForgetTrail();
    }
}
