namespace Brondelix.Content;

/// A coat hook at the height of a light. Whoever comes near makes it ring for a second; then it takes all lights at once along its way, also of those
/// who lag behind.
public static class CoatHooks
{
    const float Near = 7, Rings = 1;                // units, seconds

    /// Answers what holds when it has arrived. Until it is switched off, they hang there.
    public static (SceneObject hook, SwitchCondition arrived) At(float x, float y, float speed, params (float x, float y)[] way)
    {
        var hook =
            LevelPart.Put(Template("CoatHook").Child("Art", o => o.At(0, 3, -0.4f).Drawn("lights/hook"))
                .Child("Ringing", o => o.At(0, 3, -0.4f).Drawn("lights/hook-ringing").Rocks(degrees: 12, seconds: 0.25f).Off()), x, y);
        var holds = hook.Put<SetSoulPosOn>(s => s.apart = 3);
        var near = LevelPart.Zone("Near the hook", x, y - 12, 2 * Near, 24);
        var rides = When(Reached(near));
        rides.Then(Enabler(hook.Transform.Find("Ringing").Object)).ThenOff(Enabler(hook.Transform.Find("Art").Object, starts: true))
            .Then(LevelPart.At("Ring", x, y).With<SoundOnEnable>(s => s.sound = "Bluebell_Ring").Switched())
            .Then(Place("Hook takes all").Put<EnableActivable>(e => e.references = [holds]), after: Rings);
        var (from, wait) = ((x, y), 0f);
        foreach (var to in way)
        {
            rides.Then(Place("Hook goes on").Put<MovingObjectActivable>(m =>
            {
                (m.references, m.destination) = ([hook.Transform], LevelPart.At("Bend", to.x, to.y).Transform);
                (m.instantMove, m.shouldMoveFromCurrentPos, m.activationMoveSpeed) = (false, true, speed);
            }), after: wait);
            wait = Vector2.Distance(new(from.Item1, from.Item2), new(to.x, to.y)) / speed;
            from = to;
        }
        var isThere = Place("Hook is there").Put<ToggleActivable>();
        rides.Then(isThere, after: wait);
        return (hook, isThere.IsOn());
    }

    static EnableActivable Enabler(SceneObject o, bool starts = false) => Place("Enabler")
        .Put<EnableActivable>(e => (e.references, e.startActive) = ([o], starts));
}
