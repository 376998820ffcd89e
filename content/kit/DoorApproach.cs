namespace Brondelix.Content;

/// A door that opens when players solve a riddle, perhaps far away from it. Between the riddle and the door, a hint tells them what to do,
/// and the screen shows all of that stretch until the door is open. Otherwise, a hero at one end could get off screen, and be moved to the other end.
/// Example: `new DoorApproach(from: 502, door: 610, ground: 13, isOpen).ShowsHint(Hints.InOneBreath)`. Places are level coordinates, as in `LevelPart`;
/// `from` is on the side from which heroes come.
public sealed class DoorApproach
{
    const float UsualViewWidth = 60, MaxViewWidth = 116;    // units that every view shows; length in units of the longest riddle that fits on screen
    const float LeadInLength = 30;                          // units added in front of a riddle that is wider than any view: there, the camera follows the heroes
    const float VisibleLengthPastDoor = 6;                  // units behind the door that are on screen
    const float ZoneHeight = 70, ZoneDepth = 14;            // units that the riddle's zone reaches above and below the ground at the door: most riddles have a hollow
    const float PastDoorLength = 100;                       // units behind the door: heroes who are there need the riddle no more

    readonly SwitchCondition isOpen, isPast;
    readonly SceneObject zone;
    readonly Func<SwitchCondition> isSomebodyRiding;

    /// `tall` is the height of the storey, if the level has storeys.
    /// If the door shuts again before a hero has got through, the camera shows the way to the door again.
    public DoorApproach(float from, float door, float ground, SwitchCondition isOpen, float tall = ZoneHeight)
    {
        float side = Sign(door - from), sunk = tall < ZoneHeight ? 0 : ZoneDepth;
        SceneObject Stretch(string name, float near, float far) =>
            LevelPart.Zone(name, (near + far) / 2, ground + (tall - sunk) / 2, MathF.Abs(far - near), tall + sunk);
        this.isOpen = isOpen;
        isPast = Reached(Stretch("Past the door", door + side * VisibleLengthPastDoor, door + side * PastDoorLength));
        zone = Stretch("Before the door", from, door + side);
        isSomebodyRiding = () => IsInZone(CustomControllerType.Controlled, Stretch("On the way to the door", from - side * UsualViewWidth, door + side));
        float width = MathF.Abs(door - from);
        if (width < UsualViewWidth) return;

        float begin = width > MaxViewWidth ? from - side * LeadInLength : from, end = door + side * VisibleLengthPastDoor;
        var size = new Vector2(MathF.Abs(end - begin), tall + sunk);
        var riddle = LevelPart.At("Riddle", (begin + end) / 2, ground + (tall - sunk) / 2);
        if (width > MaxViewWidth) riddle.With<RiddleZone>(r => r.size = size with { Y = size.Y + 4 }); // a little taller, because feet sink into the ground
        else
            riddle.With<CameraFrame>(f =>
            {
                (f.width, f.height) = (size.X, size.Y);
                (f.blockUp, f.blockDown, f.blockLeft, f.blockRight) = (false, false, side < 0, side > 0);
            });
        WhenAny(isOpen, isPast).ThenOff(Place("Riddle is solved").Add<EnableActivable>(e => (e.references, e.startActive) = ([riddle], true)));
    }

    /// Shows a hint now and then while a hero is in front of the door. Players who have already learned it are shown it only if they hesitate.
    /// The banner never hides the thing that the hint is `about`.
    public DoorApproach ShowsHint(string hint, float patience = Hints.Patience, Transform about = null) => ShowsHint(hint, AnybodyIn(zone), patience, about);

    /// Shows a hint only to riders, or only to heroes on foot while no friend is riding.
    /// A foe may push a hero out of the zone. With `stays`, the hero still counts as inside for this many seconds.
    public DoorApproach ShowsHint(string hint, CustomControllerType whom, float patience = Hints.Patience, Transform about = null, float stays = 0) =>
        ShowsHint(hint, stays > 0 ? Prolonged(IsInZone(whom, zone), stays) : IsInZone(whom, zone), patience, about,
            unless: whom == CustomControllerType.Player ? isSomebodyRiding() : null);

    static SwitchCondition IsInZone(CustomControllerType whom, SceneObject zone) =>
        zone.Add<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).controllerType = whom);

    DoorApproach ShowsHint(string hint, SwitchCondition isThere, float patience, Transform about, SwitchCondition unless = null)
    {
        var told = Hints.Until(isOpen, hint, isThere, patience, about).Unless(isPast);
        if (unless != null) told.Unless(unless);
        return this;
    }

    /// Shows a hint until the way is open, for the very first lessons.
    public DoorApproach Teaches(string hint) => Teaches(hint, AnybodyIn(zone));

    /// Teaches only riders, or only heroes on foot.
    public DoorApproach Teaches(string hint, CustomControllerType whom) => Teaches(hint, IsInZone(whom, zone));

    DoorApproach Teaches(string hint, SwitchCondition isThere)
    {
        When(isThere).Unless(isOpen).Unless(isPast).Then(Hints.Show(hint).Tuned(static a => a.duration = 0));
        return this;
    }

    /// Shows a hint only to players who hesitate for this many seconds.
    public DoorApproach Reminds(string hint, float after = Hints.Patience, SwitchCondition unless = null)
    {
        var reminds = Hints.Remind(isOpen, hint, zone, after).Unless(isPast);
        if (unless != null) reminds.Unless(unless);
        return this;
    }

    /// Turns on for a moment each time heroes have spent another `after` seconds before the closed door. Time away from the door doesn't count.
    public SwitchCondition IsStuck(float after)
    {
        var timer = Place("Patience").Add<TimedSwitchCondition>(t => (t.timer, t.continuesCounting) = (new(after, after), true));
        When(AnybodyIn(zone)).Unless(isOpen).Then(timer.Object.SwitchedOn());
        return timer;
    }
}
