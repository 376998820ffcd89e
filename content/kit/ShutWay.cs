namespace Brondelix.Content;

/// A door that opens when something is done for it, perhaps far before it. From there up to the door itself players are told what,
/// and the picture holds all of it until it is open, so that nobody is fetched from one half of the riddle to the other:
/// `new ShutWay(from: 502, door: 610, ground: 13, isOpen).Tells(Hints.InOneBreath)`. Places are those of `LevelPart`; `from` lies on the side from
/// which one comes.
public sealed class ShutWay
{
    const float Usual = 60, Widest = 116;           // units that any picture holds, and the widest one, with room around those at its ends
    const float Before = 30;                        // units in which one comes to a wider one, where the picture follows who goes about
    const float Beyond = 6;                         // units behind the door that are seen
    const float Tall = 70, Sunk = 14;               // units over the ground at the door, and under it: most riddles have a hollow
    const float Past = 100;                         // units behind it in which one needs no riddle any more

    readonly SwitchCondition isOpen, isPast;
    readonly SceneObject zone;
    readonly Func<SwitchCondition> somebodyRides;

    /// `tall` is the room over its ground, where a level has storeys. A door that shuts again is a riddle again, until somebody is through.
    public ShutWay(float from, float door, float ground, SwitchCondition isOpen, float tall = Tall)
    {
        float side = Sign(door - from), sunk = tall < Tall ? 0 : Sunk;
        SceneObject Stretch(string name, float near, float far) =>
            LevelPart.Zone(name, (near + far) / 2, ground + (tall - sunk) / 2, MathF.Abs(far - near), tall + sunk);
        this.isOpen = isOpen;
        isPast = Reached(Stretch("Past the door", door + side * Beyond, door + side * Past));
        zone = Stretch("Before the door", from, door + side);
        somebodyRides = () => Of(CustomControllerType.Controlled, Stretch("On the way to the door", from - side * Usual, door + side));
        float width = MathF.Abs(door - from);
        if (width < Usual) return;

        float begin = width > Widest ? from - side * Before : from, end = door + side * Beyond;
        var size = new Vector2(MathF.Abs(end - begin), tall + sunk);
        var riddle = LevelPart.At("Riddle", (begin + end) / 2, ground + (tall - sunk) / 2);
        if (width > Widest) riddle.With<RiddleZone>(r => r.size = size with { Y = size.Y + 4 });       // feet sink in a little
        else
            riddle.With<CameraFrame>(f =>
            {
                (f.width, f.height) = (size.X, size.Y);
                (f.blockUp, f.blockDown, f.blockLeft, f.blockRight) = (false, false, side < 0, side > 0);
            });
        WhenAny(isOpen, isPast).ThenOff(Place("Riddle is solved").Put<EnableActivable>(e => (e.references, e.startActive) = ([riddle], true)));
    }

    /// Now and then while somebody is there. Where players know it already, only if they hesitate. The banner never hides what it is about.
    public ShutWay Tells(string hint, float patience = Hints.Patience, Transform about = null) => Tells(hint, AnybodyIn(zone), patience, about);

    /// Only who rides, or only who comes on his own feet, unless a friend comes riding. Where a foe may push him out and in again, it `stays` for seconds.
    public ShutWay Tells(string hint, CustomControllerType whom, float patience = Hints.Patience, Transform about = null, float stays = 0) =>
        Tells(hint, stays > 0 ? Outlasts(Of(whom, zone), stays) : Of(whom, zone), patience, about,
            unless: whom == CustomControllerType.Player ? somebodyRides() : null);

    static SwitchCondition Of(CustomControllerType whom, SceneObject zone) =>
        zone.Put<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).controllerType = whom);

    ShutWay Tells(string hint, SwitchCondition isThere, float patience, Transform about, SwitchCondition unless = null)
    {
        var told = Hints.Until(isOpen, hint, isThere, patience, about).Unless(isPast);
        if (unless != null) told.Unless(unless);
        return this;
    }

    /// For the first things that anybody learns: it stays until they are done.
    public ShutWay Teaches(string hint) => Teaches(hint, AnybodyIn(zone));

    /// Only who rides, or only who is there on his own feet.
    public ShutWay Teaches(string hint, CustomControllerType whom) => Teaches(hint, Of(whom, zone));

    ShutWay Teaches(string hint, SwitchCondition isThere)
    {
        When(isThere).Unless(isOpen).Unless(isPast).Then(Hints.Shown(hint).Tuned(static a => a.duration = 0));
        return this;
    }

    /// Only who hesitates for so many seconds.
    public ShutWay Reminds(string hint, float after = Hints.Patience, SwitchCondition unless = null)
    {
        var reminds = Hints.Again(isOpen, hint, zone, after).Unless(isPast);
        if (unless != null) reminds.Unless(unless);
        return this;
    }

    /// Pulses when somebody has tried for so many seconds in all, however often he left.
    public SwitchCondition GivesIn(float after)
    {
        var timer = Place("Patience").Put<TimedSwitchCondition>(t => (t.timer, t.addsUp) = (new(after, after), true));
        When(AnybodyIn(zone)).Unless(isOpen).Then(timer.Object.Switched());
        return timer;
    }
}
