/// Where a player got and the level's map knows no way, friends go as he did: what he pressed since he last stood on known ground is kept as a way.
/// It holds whatever the level did to him meanwhile: draughts, tubes, bubbles, what swings and what lifts.
public sealed class Footsteps
{
    /// A physics step of his way.
    public record struct Mark(Vector2 Place, Held Held, bool Dashes);

    /// What he has done so far, from a little before he left the ground.
    public sealed class Trail
    {
        public readonly Mark[] marks = new Mark[(int)((RunUp + Longest) / Clock.Step)];
        public int count, leaves;                   // and the last one on known ground

        public ref readonly Mark Last => ref marks[count - 1];
        public bool IsFull => count == marks.Length;
    }

    const float RunUp = 0.5f, Longest = 9;          // seconds that are kept of the ground before, and of the way from it
    const float Reach = 16, Step = 3;               // units aside and up from a point on whose floor he stands
    const float Thrown = 3;                         // units in a physics step: he was set down elsewhere
    const float Jumps = 22;                         // units up: who is higher is carried

    Trail trail = new();
    float life;
    bool isOff, heldJump;

    /// The way on which something carries him right now, though nobody knows yet where to; null when he stands, or only jumps.
    public Way Ahead { get; private set; }

    // Somebody may still go by the old one.
    void Forget()
    {
        if (Ahead is not null) trail = new();
        (trail.count, isOff, Ahead) = (0, false, null);
    }

    /// Each physics step of somebody who is played by a person.
    public void Watch(Custom2DController hero, WayMap map)
    {
        var place = hero.GetRigidPosition();
        float now = hero.HealthManager.CurrentLife;
        bool isHurt = now < life, isHimself = !hero.IsDead && !hero.isControlled && !hero.isTransformation && !hero.stateMachine.IsStateActive(StateNames.FlyMode);
        life = now;
        if (isHurt || !isHimself || trail.IsFull || trail.count > 0 && Vector2.Distance(place, trail.Last.Place) > Thrown) Forget();
        if (!isHimself) return;

        bool isKnown = hero.IsGrounded && !hero.IsJumping && IsOn(map, place);
        if (!isKnown && !isOff)
        {
            if (trail.count == 0) return;           // nobody knows where he came from
            (isOff, trail.leaves) = (true, trail.count - 1);
        }
        if (!isOff && trail.count >= RunUp / Clock.Step) Array.Copy(trail.marks, 1, trail.marks, 0, --trail.count);
        Add(hero, place);
        if (isOff && Ahead is null && place.Y > trail.marks[trail.leaves].Place.Y + Jumps) Ahead = new() { from = map.ClosestTo(trail.marks[0].Place), to = -1, trail = trail };
        if (isKnown && isOff) Arrive(map);
    }

    void Add(Custom2DController hero, Vector2 place)
    {
        var input = hero.inputHandler;
        bool holds = input.GetInputValue(InputType.jumpHold, DisabledType.none);
        float stick = input.GetAxisInputValue(InputType.horizontal, DisabledType.none);
        bool dashes = input.GetAxisInputValue(InputType.dash, DisabledType.none) != 0 || input.GetInputValue(InputType.dashButton, DisabledType.none);
        trail.marks[trail.count++] = new(place, new(stick, input.GetAxisInputValue(InputType.vertical, DisabledType.none) < -0.5f, holds && !heldJump, holds), dashes);
        heldJump = holds;
    }

    static bool IsOn(WayMap map, Vector2 place) => map.Count > 0 && Vector2.Abs(map.PlaceOf(map.ClosestTo(place)) - place) is { X: < Reach, Y: < Step };

    // The map learns only what it has no way for.
    void Arrive(WayMap map)
    {
        int from = map.ClosestTo(trail.marks[0].Place), to = map.ClosestTo(trail.Last.Place);
        bool isNew = from != to && map.NextWay(from, to) is null;
        if (isNew || Ahead is not null)
        {
            var way = Ahead ?? new() { from = from, trail = trail };
            (way.to, way.seconds) = (to, trail.count * Clock.Step);
            if (isNew) map.Learn(way);
            Ahead = way;
        }
        Forget();
    }
}
