namespace Brondelix.Content;

/// The bells of a level in which up and down change places. Each hangs halfway between a floor and a ceiling. Any blow of a player rings it, and
/// all the others ring with it.
/// Places are given as in `LevelPart`.
public sealed class MushroomBells
{
    const string ArtPath = "supper/";
    const float CordLength = 6.4f;                  // units: the length of the drawn cord
    const float FallTime = 0.9f;                    // seconds in which a loose thing falls from the floor to the ceiling, or back

    readonly Switch isCoolingDown, isWarning, isUpsideDown;
    readonly List<BoxCollider> holeZones = [];

    public TopsyTurvy All { get; }

    /// Rings all bells when activated.
    public Activable RingAll => All;

    public ToggleActivable UpsideDownToggle => All.upsideDownToggle;

    /// On while things fall up.
    public SwitchCondition IsGravityUp { get; }

    public MushroomBells()
    {
        ToggleActivable Toggle(string name) => Place(name).Add<ToggleActivable>();
        All = Place("Bells").Add<TopsyTurvy>(t =>
        {
            (t.upsideDownToggle, t.cooldownToggle, t.warningToggle, t.floatingToggle, t.battleToggle) =
                (Toggle("Up is down"), Toggle("Bells are deaf"), Toggle("Bells have rung"), Toggle("Nothing falls"),
                    Toggle("Blows fly under the bells"));
            (t.sound, t.fallSound) = ("Bluebell_Ring", "Moon_Turn");
        });
        IsGravityUp = All.upsideDownToggle.IsOn();
        (isCoolingDown, isWarning, isUpsideDown) = (When(All.cooldownToggle.IsOn()), When(All.warningToggle.IsOn()), When(IsGravityUp));
    }

    /// When activated, it keeps everything from falling for `seconds`, even heroes whom a bell has just sent up or down.
    public Activable SuspendGravity(float seconds)
    {
        var begins = Place("Two bells").Add<ToggleActivable>();
        When(begins.IsOn()).Then(All.floatingToggle).ThenOff(All.floatingToggle, after: seconds).ThenOff(begins);
        return begins;
    }

    /// Hangs up a bell. Returns a condition that reports each blow at this bell, even during the pause after a ring, when no bell can ring.
    public SwitchCondition At(float x, float floor, float ceiling)
    {
        float half = (ceiling - floor) / 2;
        var bell = LevelPart.Put(Template("MushroomBell").OnLayer(Layers.EnemyDamageReceiver).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(9, 13), true))
            .Child("Cord", o => o.At(0, half, 0.42f).Scaled(1, 2 * half / CordLength).Drawn(ArtPath + "bell-cord"))
            .Child("Still", o => o.At(0, 0, 0.4f).Drawn(ArtPath + "bell").Sways(degrees: 3, seconds: 2.4f))
            .Child("Rings", o => o.At(0, 0, 0.39f).Drawn(ArtPath + "bell-ringing").Sways(degrees: 12, seconds: 0.3f).Off())
            .Child("Deaf", o => o.At(0, 0, 0.4f).Drawn(ArtPath + "bell-deaf").Off()).Child("Glow", o => o.At(0, 0, 0.41f).Scaled(1.6f, 1.6f).Glows()), x,
            floor + half);
        // players ring it, but friends played by the computer don't
        var struck =
            bell.Add<CollisionSwitchCondition>(c => ((c.options = CollisionOptions.Heroes).layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        When(struck).Then(All);
        var ringing = new ObjectClip("On", 0.6f).Switch("Still", (0, false)).Switch("Rings", (0, true), (0.5f, false))
            .Switch("Deaf", (0, false), (0.5f, true)).Switch("Glow", (0.5f, false));
        isCoolingDown.Then(bell.WithOnOffClips(ringing, "", new ObjectClip("Off", 0.1f).Switch("Still", (0, true)).Switch("Rings", (0, false))
            .Switch("Deaf", (0, false)).Switch("Glow", (0, true)), ""));
        return struck;
    }

    /// Helps players who fight below the bell without ringing it: after a while, a hint says what it does to foes on foot, and an arrow points at it.
    /// Both come back when the players can't hurt any of the foes that are left.
    public void HintWhenForgotten(Fight fight, SwitchCondition bell, float x, float floor, float ceiling)
    {
        const float patience = 6, remembered = 25, stuck = 8;      // seconds of fighting until the hint comes; seconds without a hint after a ring; the same if only shielded foes are left
        var rages = Place("Fight below the bell").Add<ToggleActivable>();
        fight.DuringFight.Then(rages);
        var arrow = Arrow(x, floor, ceiling);
        // ringing the bell removes the hint and the arrow
        var rang = TimerAfter(bell, remembered).IsOn();
        var forgotten = Place("The bell is forgotten").Add<ToggleActivable>();
        When(rages.IsOn()).Unless(rang).Then(forgotten, after: patience);
        When(rages.IsOn(), forgotten.IsOn()).Unless(rang).Unless(IsGravityUp).Then(arrow).Then(Hints.Show(Hints.BellTips));
        Hints.Whenever(fight.OnlyShieldsLeft, Hints.BellTips, patience: 0).Unless(IsGravityUp).Unless(TimerAfter(bell, stuck).IsOn()).Then(arrow);
    }

    /// An arrow that, while activated, hops below the bell at this place and points at it.
    public static Activable Arrow(float x, float floor, float ceiling)
    {
        const float below = 7.5f;                       // units from the bell's middle
        var arrow = LevelPart.Put(Template("Ring it").Child("Hops", o => o.Off().Turned(180).DrawnAsArrow()), x,
            (floor + ceiling) / 2 - below);
        var hops = new ObjectClip("On", 0.5f, loops: true).Switch("Hops", (0, true)).Place("Hops", (0, 0, -1.5f), (0.25f, 0, 0), (0.5f, 0, -1.5f));
        return arrow.WithOnOffClips(hops, "", new ObjectClip("Off", 0.1f).Switch("Hops", (0, false)), "");
    }

    /// Makes all bells deaf while anybody is above or below a hole: if they rang, that hero would fall out of the level.
    public void DeafenOverHole(float from, float to, float floor, float ceiling)
    {
        holeZones.Add(LevelPart.Zone("Over the dark", (from + to) / 2, (floor + ceiling) / 2, to - from - 1, ceiling - floor + 16).Get<BoxCollider>());
        All.pitZones = [.. holeZones];
    }

    /// A lamp that swings as a warning before everybody falls. It is glued to its ceiling, and stays there when that becomes the floor.
    public void Lamp(float x, float ceiling)
    {
        var lamp =
            LevelPart.Put(Template("BellLamp").Child("Still", o => o.At(0, 0, 0.6f).Drawn(ArtPath + "lamp"))
                .Child("Swings", o => o.At(0, 0, 0.6f).Drawn(ArtPath + "lamp").Sways(degrees: 24, seconds: 0.35f).Off())
                .Child("Glow", o => o.At(0, -4, 0.61f).Scaled(1.4f, 1.4f).Glows()), x, ceiling);
        isWarning.Then(lamp.WithOnOffClips(new ObjectClip("On", 0.1f).Switch("Still", (0, false)).Switch("Swings", (0, true)), "",
            new ObjectClip("Off", 0.1f).Switch("Still", (0, true)).Switch("Swings", (0, false)), ""));
    }

    /// Adds a thing that falls to the other side whenever up and down change places, `late` seconds after the heroes.
    /// `x` and `floor` say where it stands at first.
    public SceneObject AddFalling(SceneObject thing, float x, float floor, float ceiling, float tall = 0, float late = 0.1f) =>
        Falling(LevelPart.Put(Template("Loose").Child("Thing", o => o.Child(thing)), x, floor), ceiling - floor - tall, late);

    /// Adds things that lie `over` units above a floor and fall whenever up and down change places. Then they lie `over` units below the ceiling.
    public void AddFalling(IEnumerable<SceneObject> things, float floor, float ceiling, float over)
    {
        var all = Falling(LevelPart.Put(Template("Loose things").Child("Thing", _ => { }), 0, floor), ceiling - floor - 2 * over, late: 0.15f);
        foreach (var thing in things) thing.Transform.SetParent(all.Transform.Find("Thing"));
    }

    SceneObject Falling(SceneObject loose, float way, float late)
    {
        ObjectClip Falls(string name, float from, float to) => new ObjectClip(name, FallTime + late + 0.3f)
            .Place("Thing", (0, 0, from), (late, 0, from), (0.6f * FallTime + late, 0, Blend(from, to, 0.4f)), (FallTime + late, 0, to),
                (FallTime + late + 0.12f, 0, Blend(to, from, 0.04f)), (FallTime + late + 0.3f, 0, to));
        isUpsideDown.Then(loose.WithOnOffClips(Falls("On", 0, way), "", Falls("Off", way, 0), ""));
        return loose;
    }

    /// Hangs a thing on a wall. It stands on its head while things fall up.
    public void AddFlipping(SceneObject thing, float x, float y)
    {
        var hung = LevelPart.Put(Template("Hung").Child("Thing", o => o.At(0, 0, 1.5f).Child(thing)), x, y);
        ObjectClip Turns(string name, float from, float to) => new ObjectClip(name, 1.4f)
            .Turn("Thing", (0, from), (0.7f, to + 0.08f * (to - from)), (1, to - 0.04f * (to - from)), (1.4f, to));
        isUpsideDown.Then(hung.WithOnOffClips(Turns("On", 0, 180), "", Turns("Off", 180, 360), ""));
    }
}
