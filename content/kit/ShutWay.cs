namespace Brondelix.Content;

/// A door that opens when players solve a riddle, perhaps far away from it. From there up to the door, a hint tells them what to do,
/// and the screen shows all of that stretch until the door is open, so that nobody is fetched from one half of the riddle to the other:
/// `new ShutWay(from: 502, door: 610, ground: 13, isOpen).Tells(Hints.InOneBreath)`. Places are level coordinates, as in `LevelPart`;
/// `from` is on the side from which heroes come.
public sealed class ShutWay
{
    const float Usual = 60, Widest = 116;           // units that every view shows; units that the widest view shows, with room around heroes at its ends
    const float Before = 30;                        // units added in front of a riddle that is wider than any view: there, the camera follows the heroes
    const float Beyond = 6;                         // units behind the door that are on screen
    const float Tall = 70, Sunk = 14;               // units above the ground at the door, and below it: most riddles have a hollow
    const float Past = 100;                         // units behind the door: heroes who are there need the riddle no more

    readonly SwitchCondition isOpen, isPast;
    readonly SceneObject zone;
    readonly Func<SwitchCondition> somebodyRides;

    /// `tall` is the height of the storey, if the level has storeys. If the door shuts again, the riddle is back, until a hero gets through.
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

    /// Shows a hint now and then while a hero is there. Players who know it already see it only if they hesitate. The banner never hides what it is `about`.
    public ShutWay Tells(string hint, float patience = Hints.Patience, Transform about = null) => Tells(hint, AnybodyIn(zone), patience, about);

    /// Shows a hint only to riders, or only to heroes on foot while no friend is riding.
    /// If a foe may push a hero out of the zone and back in, `stays` keeps the zone on for some seconds.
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

    /// For the very first lessons: the hint stays until the way is open.
    public ShutWay Teaches(string hint) => Teaches(hint, AnybodyIn(zone));

    /// Teaches only riders, or only heroes on foot.
    public ShutWay Teaches(string hint, CustomControllerType whom) => Teaches(hint, Of(whom, zone));

    ShutWay Teaches(string hint, SwitchCondition isThere)
    {
        When(isThere).Unless(isOpen).Unless(isPast).Then(Hints.Shown(hint).Tuned(static a => a.duration = 0));
        return this;
    }

    /// Shows a hint only to players who hesitate for this many seconds.
    public ShutWay Reminds(string hint, float after = Hints.Patience, SwitchCondition unless = null)
    {
        var reminds = Hints.Again(isOpen, hint, zone, after).Unless(isPast);
        if (unless != null) reminds.Unless(unless);
        return this;
    }

    /// Pulses once heroes have tried for this many seconds in all, however often they left.
    public SwitchCondition GivesIn(float after)
    {
        var timer = Place("Patience").Put<TimedSwitchCondition>(t => (t.timer, t.addsUp) = (new(after, after), true));
        When(AnybodyIn(zone)).Unless(isOpen).Then(timer.Object.Switched());
        return timer;
    }
}
