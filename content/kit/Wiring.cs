namespace Brondelix.Content;

/// The words in which a level's switches are written: `When(plate).Then(gate).Then(lamp, after: 1).ThenOff(trap)`.
public static class Wiring
{
    const float PastZoneSize = 4000;                // units

    /// A switch that goes on when all conditions are met. Without conditions, it only goes on when something activates it.
    public static Switch When(params SwitchCondition[] conditions)
    {
        var wired = Place(conditions is [var first, ..] ? "When " + first.Name : "Switch").Add<Switch>();
        wired.conditions = [.. conditions.Select(each => new Switch.Condition { trigger = each })];
        return wired;
    }

    public static Switch WhenAny(params SwitchCondition[] conditions) => When(conditions).Tuned(s => s.logicalConnector = Switch.LogicalConnector.OR);

    public static Switch Unless(this Switch wired, SwitchCondition condition) =>
        wired.Tuned(s => s.conditions = [.. s.conditions, new() { trigger = condition, not = true }]);

    /// `after` is in seconds from the activation before it in the chain. When the switch goes off, the activation is undone, unless it `stays`.
    public static Switch Then(this Switch wired, Activable activable, float after = 0, bool stays = false) => wired.Connect(activable, true, after, stays);

    public static Switch ThenOff(this Switch wired, Activable activable, float after = 0, bool stays = false) => wired.Connect(activable, false, after, stays);

    static Switch Connect(this Switch wired, Activable activable, bool activate, float after, bool stays)
    {
        var told = stays ? wired.Object.Add<LatchActivable>(s => (s.activable, s.activate) = (activable, activate)) : activable;
        wired.activations = [.. wired.activations, new() { activable = told, activate = activate || stays, timeBeforeActivation = after }];
        return wired;
    }

    /// On for good once a hero has been at this x or beyond, also if the level begins there.
    public static SwitchCondition HeroPassed(float x) => Reached(LevelPart.Zone($"Past {x}", x + PastZoneSize / 2, 0, PastZoneSize, PastZoneSize));

    /// On for good once a hero has touched the zone.
    public static SwitchCondition Reached(SceneObject zone) => zone.Add<CollisionSwitchCondition>(c => c.options = CollisionOptions.Heroes);

    /// Pulses once if the level begins at this lantern or a later one.
    public static SwitchCondition BegunAt(SceneObject lantern)
    {
        var pulse = Place("Begun at " + lantern.Name).Add<TimedSwitchCondition>(t => t.timer = new(0.02f, 0.02f));
        When(pulse).ThenOff(pulse.Object.SwitchedOn(), stays: true);
        lantern.Get<CheckPoint>().savablesLoadActions.Add(new() { toLoad = pulse.Object, onLoad = CheckPoint.LoadAction.Enable });
        return pulse;
    }

    /// On while a hero is in the zone.
    public static SwitchCondition AnybodyIn(SceneObject zone) => zone.Add<ContactSwitchCondition>(c => c.options = CollisionOptions.Heroes);

    /// On while a foe is in the zone.
    public static SwitchCondition AnyFoeIn(SceneObject zone) => zone.Add<ObjectCountInZoneSwitchCondition>(c =>
        (c.options.layers, c.conditionType, c.valueToCompare) = (LayerMask.Of(Layers.Enemy), TavikMath.FloatConditionType.SuperiorOrEquals, 1));

    /// On while a hero on foot is in the zone.
    public static SwitchCondition AnybodyOnFootIn(SceneObject zone) =>
        zone.Add<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).controllerType = CustomControllerType.Player);

    /// On while a hero who rides is in the zone.
    public static SwitchCondition AnybodyRidingIn(SceneObject zone) =>
        zone.Add<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).controllerType = CustomControllerType.Controlled);

    /// Pulses each time that the switch has been on for this many seconds.
    public static SwitchCondition HeldFor(Switch wired, float seconds)
    {
        var timer = Place("Timer").Add<TimedSwitchCondition>(t => t.timer = new(seconds, seconds));
        wired.Then(timer.Object.SwitchedOn());
        return timer;
    }

    /// On while the condition is on, and this many seconds longer.
    public static SwitchCondition Prolonged(SwitchCondition condition, float seconds)
    {
        var toggle = Place("Still " + condition.Name).Add<ToggleActivable>();
        When(condition).Then(toggle, stays: true);
        When().Unless(condition).ThenOff(toggle, after: seconds, stays: true);
        return toggle.IsOn();
    }

    /// On while the toggle is activated.
    public static SwitchCondition IsOn(this ToggleActivable toggle) => toggle.Object.Add<ToggleActivableSwitchCondition>(c => c.needToBeActivated = [toggle]);

    /// On for some seconds after each pulse.
    /// With several values in `seconds`, the first is for one player, the second for two, and so on. The last is also for more players.
    public static ToggleActivable TimerAfter(SwitchCondition pulse, params float[] seconds)
    {
        var toggle = Place("After " + pulse.Name).With<PlayersReference>().Add<ToggleActivable>();
        foreach (var (index, time) in seconds.Index())
        {
            var compared = index == seconds.Length - 1 ? TavikMath.FloatConditionType.SuperiorOrEquals : TavikMath.FloatConditionType.Equals;
            When(pulse, toggle.Object.Add<PlayerCountSwitchCondition>(c => (c.valueNeeded, c.conditionType) = (index + 1, compared)))
                .Then(toggle).ThenOff(toggle, after: time);
        }
        return toggle;
    }

    /// Like `With`, but returns the component, so that it can be wired.
    public static T Add<T>(this SceneObject o, Action<T> set = null) where T : Component, new() => o.Add<T>().Tuned(set);

    public static T Tuned<T>(this T component, Action<T> set) where T : Component
    {
        set?.Invoke(component);
        return component;
    }
}
