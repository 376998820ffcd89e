/// Where a player got and the level's map knows no way, friends go as he did: what he pressed since he last stood on known ground is kept as a way.
/// It holds whatever the level did to him meanwhile: draughts, tubes, bubbles, what swings and what lifts.
public sealed class Footsteps
{
    /// A physics step of his way.
    public record struct Mark(Vector2 Place, bool Stands, Held Held, bool Dashes);

    const float RunUp = 0.5f, Longest = 9;          // seconds that are kept of the ground before, and of the way from it
    const float Reach = 16, Step = 3;               // units aside and up from a point on whose floor he stands
    const float Thrown = 3;                         // units in a physics step: he was set down elsewhere

    readonly Mark[] marks = new Mark[(int)((RunUp + Longest) / Clock.Step)];
    int count, leaves;                              // and the last one on known ground
    float life;
    bool isOff, heldJump;

    public void Forget() => (count, isOff) = (0, false);

    /// Each physics step of somebody who is played by a person.
    public void Watch(Custom2DController hero, WayMap map)
    {
        var place = hero.GetRigidPosition();
        float now = hero.HealthManager.CurrentLife;
        bool isHurt = now < life;
        life = now;
        if (isHurt || hero.IsDead || hero.isControlled || hero.isTransformation || hero.stateMachine.IsStateActive(StateNames.FlyMode) || count > 0 && Vector2.Distance(place, marks[count - 1].Place) > Thrown) Forget();
        if (hero.isControlled || hero.IsDead) return;

        bool stands = hero.IsGrounded && !hero.IsJumping, isKnown = stands && IsOn(map, place);
        if (isKnown && isOff)
        {
            Add(hero, place, stands);
            if (Tell(map) is { } way) map.Learn(way);
            Forget();
        }
        else if (!isKnown && !isOff)
        {
            if (count == 0) return;                 // nobody knows where he came from
            (isOff, leaves) = (true, count - 1);
        }
        if (!isOff && count >= RunUp / Clock.Step) Array.Copy(marks, 1, marks, 0, --count);
        if (count == marks.Length) Forget();
        else Add(hero, place, stands);
    }

    void Add(Custom2DController hero, Vector2 place, bool stands)
    {
        if (count == marks.Length) return;
        var input = hero.inputHandler;
        bool holds = input.GetInputValue(InputType.jumpHold, DisabledType.none);
        float stick = input.GetAxisInputValue(InputType.horizontal, DisabledType.none);
        bool dashes = input.GetAxisInputValue(InputType.dash, DisabledType.none) != 0 || input.GetInputValue(InputType.dashButton, DisabledType.none);
        marks[count++] = new(place, stands, new(stick, input.GetAxisInputValue(InputType.vertical, DisabledType.none) < -0.5f, holds && !heldJump, holds), dashes);
        heldJump = holds;
    }

    static bool IsOn(WayMap map, Vector2 place) => map.Count > 0 && Vector2.Abs(map.PlaceOf(map.ClosestTo(place)) - place) is { X: < Reach, Y: < Step };

    // Null where the map leads too.
    Way Tell(WayMap map)
    {
        int from = map.ClosestTo(marks[0].Place), to = map.ClosestTo(marks[count - 1].Place);
        return from == to || map.NextWay(from, to) is not null ? null : new() { from = from, to = to, seconds = count * Clock.Step, trail = marks[..count], leaves = leaves };
    }
}
