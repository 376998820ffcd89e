namespace Brondelix.Content;

/// A coat hook for levels in which a light floats above each hero on a thread. When a hero who stands near shoots the hook, it rings for a second.
/// Then the hook moves off and takes all lights along, with the heroes below them. A shot from afar only makes the hook swing.
public static class CoatHooks
{
    const float NearDistance = 7, RingingTime = 1;  // units; seconds
    const float HintDelay = 5;                      // seconds until a hero who stands under the hook is shown the hint

    /// Returns the hook, whether it has rung, and whether it has arrived.
    /// After ringing, the hook carries the lights of all heroes, with the heroes below them, until the hook is switched off.
    public static (SceneObject hook, SwitchCondition rings, SwitchCondition arrived) At(float x, float y, float speed, params (float x, float y)[] way)
    {
        var hook =
            LevelPart.Put(Template("CoatHook").OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(5, 9), true))
                .Child("Art", o => o.At(0, 3, -0.4f).Drawn("lights/hook"))
                .Child("Ringing", o => o.At(0, 3, -0.4f).Drawn("lights/hook-ringing").Sways(degrees: 12, seconds: 0.25f).Off()), x, y);
        var holds = hook.Add<SetSoulPosOn>(s => s.spacing = 3);
        var struck = hook.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        LevelPart.Zone("Beside the hook", x, y, 8, 12).With<TouchedByLights>(t => t.shotCondition = struck);
        When(struck).Then(hook.Transform.Find("Art").Object.WithOnOffClips(Swinging, "Thing_Struck", new ObjectClip("Off", 0.1f), ""));
        var isNear = AnybodyIn(LevelPart.Zone("Near the hook", x, y - 12, 2 * NearDistance, 24));
        ToggleActivable rings = Place("Hook rings").Add<ToggleActivable>(), isAsked = Place("Hook waits").Add<ToggleActivable>();
        When(struck, isNear).Then(rings, stays: true);
        When(HeldFor(When(AnybodyIn(LevelPart.Zone("Under the hook, or past it", x + NearDistance, y - 12, 4 * NearDistance, 24))), HintDelay)).Then(isAsked, stays: true);
        Hints.Until(rings.IsOn(), Hints.HookRings, isAsked.IsOn(), about: hook.Transform);
        var rides = When(rings.IsOn()).ThenOff(Place("Feels shots").Add<EnableActivable>(e => (e.references, e.startActive) = ([hook.Get<BoxCollider>()], true)));      // so no more shots hit the hook
        rides.Then(Enabler(hook.Transform.Find("Ringing").Object)).ThenOff(Enabler(hook.Transform.Find("Art").Object, starts: true))
            .Then(LevelPart.At("Ring", x, y).With<SoundOnEnable>(s => s.sound = "Bluebell_Ring").SwitchedOn())
            .Then(Place("Hook takes all").Add<EnableActivable>(e => e.references = [holds]), after: RingingTime);
        var (from, wait) = ((x, y), 0f);
        foreach (var to in way)
        {
            rides.Then(Place("Hook goes on").Add<MovingObjectActivable>(m =>
            {
                (m.references, m.destination) = ([hook.Transform], LevelPart.At("Bend", to.x, to.y).Transform);
                (m.instantMove, m.shouldMoveFromCurrentPos, m.activationMoveSpeed) = (false, true, speed);
            }), after: wait);
            wait = Vector2.Distance(new(from.Item1, from.Item2), new(to.x, to.y)) / speed;
            from = to;
        }
        var isThere = Place("Hook is there").Add<ToggleActivable>();
        rides.Then(isThere, after: wait);
        return (hook, rings.IsOn(), isThere.IsOn());
    }

    static ObjectClip Swinging => new ObjectClip("On", 0.7f).Turn("", (0, 0), (0.12f, 14), (0.35f, -9), (0.55f, 4), (0.7f, 0));

    static EnableActivable Enabler(SceneObject o, bool starts = false) => Place("Enabler")
        .Add<EnableActivable>(e => (e.references, e.startActive) = ([o], starts));
}
