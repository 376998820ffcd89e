namespace Brondelix.Content;

// Four bells sleep in the last hall. When all have sung together for a while, the great lantern wakes.
public sealed partial class LightsBelow
{
    const float SongTime = 8;                   // seconds for which all bells must sing together to wake the great lantern
    const float HintDelay = 6;                  // seconds in the hall until the hint is shown, or less if somebody wakes a bell
    const float GreatLanternX = 1154, LanternTop = 54, ExitX = 1190; // the way out is far enough from the lantern that heroes see the cave turn gold, and gather their finds, before they leave

    void FourSleepingBells()
    {
        Heroes.Lantern(3, 1114, FloorAt(1114));
        Put(Refills.Heart(), 1120, FloorAt(1120) + 5);
        ToggleActivable asks = Place("Somebody asks what to do").Add<ToggleActivable>(), isCapped = Place("One was capped").Add<ToggleActivable>();
        SwitchCondition[] sing = [.. new[] { (1126f, 26f), (1144, 42), (1164, 42), (1182, 26) }.Select(place => Bell(place.Item1, place.Item2, isCapped))];
        var choir = Place("All sing").Add<ToggleActivable>();
        When(sing).Then(choir);
        var isAwake = Place("The great lantern is awake").Add<ToggleActivable>();
        When(LanternWarmsUp(choir.IsOn())).Then(isAwake, stays: true);

        // The first hint tells the rule, the second one what to do about fry that pull nightcaps over the bells.
        var upperBells = At("Upper bells", GreatLanternX, 42).Transform;
        var areInTheWay = Place("Sleepyheads are in the way").Add<ToggleActivable>();
        When(isCapped.IsOn(), AnyAlertFoeIn(Zone("Sleepyheads", 1156, 30, 80, 70))).Then(areInTheWay);
        Hints.Until(isAwake.IsOn(), Hints.AllFour, asks.IsOn(), about: upperBells).Unless(choir.IsOn()).Unless(areInTheWay.IsOn());
        Hints.Until(isAwake.IsOn(), Hints.Sleepyheads, areInTheWay.IsOn(), about: upperBells).Unless(choir.IsOn());

        // Some fry come at once, and more as long as the great lantern sleeps.
        var hall = AnybodyIn(Zone("Hall", 1156, 30, 50, 70));
        WhenAny([HeldFor(When(hall), HintDelay), .. sing]).Then(asks, stays: true);
        var isInside = Reached(Zone("In the hall", 1140, 30, 6, 70));
        When(isInside).Then(FightRing.RespawnInside(GreatLanternX, ExitX, FloorAt(GreatLanternX)), stays: true);      // beaten heroes needn't go back to the shore
        When(isInside).Unless(isAwake.IsOn())
            .Then(Fight.Spawner((1180, 50), (1172, 14), players => [.. Enumerable.Repeat("Fry", 2 + players)]));
        When(hall).Unless(isAwake.IsOn())
            .Then(Fight.Spawner((1130, 50), (1138, 14), _ => ["FryStriped", "FryDotted"])
                .Tuned(s => (s.repeat, s.restartsTimerOnLoss, s.timeBetweenSpawn) = (true, true, new(4, 4))));

        GreatLantern(isAwake.IsOn());
        When(isAwake.IsOn()).Then(Ambience.Zone(Ambience.WokenRoots, GreatLanternX, 20, reach: 260).SwitchedOn(), after: 0.9f, stays: true);
        CameraMarks.Shift(GreatLanternX, 30, 110, new(0, 12, -16));       // keeps the great lantern clear of the heroes' panels, even with four players
        pips.Arc(5, (1130, 10), (1146, 10)).Arc(4, (1160, 10), (1174, 10)).Large(1136, 22).Large(1150, 24).Large(1160, 24).Large(1172, 22)
            .Web(1154, 32.5f, shotsTake: true);             // heroes here shoot with the lights over their heads; if the web hung lower, it would stop all their shots
        var door = Put(Template("Door").Child("Art", o => o.At(0, 0, 0.7f).Drawn("roots/things/exit")), ExitX + 2.5f, FloorAt(ExitX));
        When(isAwake.IsOn()).Then(door.SwitchedOn(), after: 1.5f, stays: true).Then(Heroes.Exit(ExitX, FloorAt(ExitX)).SwitchedOn(), after: 1, stays: true);
    }

    /// A bell that sings once it is shot. A fry that stands under it for a while silences it with a nightcap, unless a hero is there too.
    static SwitchCondition Bell(float x, float y, ToggleActivable isCapped)
    {
        const float sings = 40, caps = 2.5f;    // seconds that a bell sings; seconds until a fry under it pulls the nightcap over it
        var bell =
            Put(Template("HallBell").OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(7, 8), new(0, -3.5f), true))
            .Child("Cord", o => o.At(0, 0, 0.31f).Scaled(0.5f, 1).Rope(60)).Child("Asleep", o => o.At(0, 0, 0.3f).Drawn("lights/hall-bell-asleep"))
            .Child("Sings", o => o.At(0, 0, 0.29f).Drawn("lights/hall-bell-sings").Sways(degrees: 8, seconds: 0.8f).Off())
            .Child("Glow", o => o.At(0, -3, 0.32f).Glows().Off())
            .Child("Capped", o => o.At(0, 0, 0.28f).Drawn("lights/hall-bell-capped").Off()), x, y);
        var struck = bell.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        var isSinging = TimerAfter(struck, sings);
        var under = Zone("Under a bell", x, 14, 8, 14);
        When(HeldFor(When(AnyAlertFoeIn(under), isSinging.IsOn()).Unless(AnybodyIn(under)), caps)).ThenOff(isSinging).Then(isCapped, stays: true);
        // A singing bell needs no shot: shots fly past it, to the foes below.
        When(isSinging.IsOn()).ThenOff(Place("Feels shots").Add<EnableActivable>(e => (e.references, e.startActive) = ([bell.Get<BoxCollider>()], true)));
        var wakes = new ObjectClip("On", 0.5f).Switch("Asleep", (0, false)).Switch("Capped", (0, false)).Switch("Sings", (0, true))
            .Switch("Glow", (0, true)).Scale("Sings", (0, 1.2f, 0.7f), (0.2f, 0.9f, 1.15f), (0.5f, 1, 1));
        var nods = new ObjectClip("Off", 0.5f).Switch("Sings", (0, false)).Switch("Glow", (0, false)).Switch("Capped", (0, true))
            .Scale("Capped", (0, 1, 1.3f), (0.2f, 1.1f, 0.8f), (0.5f, 1, 1));
        When(isSinging.IsOn()).Then(bell.WithOnOffClips(wakes, "Bluebell_Ring", nods, "Lantern_Out"));
        return isSinging.IsOn();
    }

    static SwitchCondition AnyAlertFoeIn(SceneObject zone) => zone.Add<ObjectCountInZoneSwitchCondition>(c =>
    {
        (c.options.layers, c.ignoresDizzy) = (LayerMask.Of(Layers.Enemy), true);
        (c.conditionType, c.valueToCompare) = (TavikMath.FloatConditionType.SuperiorOrEquals, 1);
    });

    // The sleeping lantern grows brighter while all bells sing, and paler when one is silent, so that players see that it listens.
    static SwitchCondition LanternWarmsUp(SwitchCondition hearsAll)
    {
        var warm = Put(Template("GrowsWarm").Child("Light", o => o.At(0, 0, 1.98f).Drawn("lights/great-lantern-warm", Color.White.WithAlpha(0)))
            .Child("Dawn", o => o.At(0, -11, 2.1f).Scaled(0, 0).Glows()), GreatLanternX, LanternTop);
        When(hearsAll).Then(At("It stirs", GreatLanternX, LanternTop).With<SoundOnEnable>(s => s.sound = "Lantern_Light").SwitchedOn());
        return warm.Add<FillingSwitchCondition>(f => (f.source, f.fillTime, f.drainTime, f.glowSprite, f.growingPart) =
            (hearsAll, SongTime, SongTime, warm.Transform.Find("Light").Object.Get<SpriteRenderer>(), warm.Transform.Find("Dawn")));
    }

    // The great lantern. When it wakes, the cave turns gold and the door appears.
    static void GreatLantern(SwitchCondition isAwake)
    {
        var lantern =
            Put(Template("GreatLantern").Child("Cord", o => o.At(0, 0, 2.02f).Rope(40))
                .Child("Asleep", o => o.At(0, 0, 2).Drawn("lights/great-lantern").With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 6)))
            .Child("Awake", o => o.At(0, 0, 1.97f).Drawn("lights/great-lantern-awake").Off())
            .Child("Glow", o => o.At(0, -11, 2.1f).Scaled(0, 0).Glows()), GreatLanternX, LanternTop);
        var wakes = new ObjectClip("On", 3).Switch("Asleep", (0, true), (0.9f, false)).Switch("Awake", (0, false), (0.9f, true))
            .Scale("Awake", (0.9f, 1.15f, 0.85f), (1.2f, 0.94f, 1.1f), (1.6f, 1, 1)).Scale("Glow", (0.9f, 0, 0), (3, 14, 14));
        When(isAwake).Then(lantern.WithOnOffClips(wakes, "Lantern_Light", new ObjectClip("Off", 0.1f), ""), stays: true);
    }
}
