namespace Brondelix.Content;

// Sleepers' Street. Everybody here needs a seed to fall asleep, but fry have stolen some of the seeds.
public sealed partial class LightsBelow
{
    const float LeftGateX = 330, RightGateX = 390, ShelfHeight = 14;    // x of the gates; units from the street up to the shelves, which are as high as a light floats

    static readonly (float from, float to)[] shelves = [(333, 354), (366, 387)];

    Fight streetFight;

    void SleepersStreet()
    {
        Heroes.Lantern(1, 312, FloorAt(312));
        Put(Refills.Heart(), 318, FloorAt(318) + 5);
        foreach (var (from, to) in shelves) StreetShelf(from, to);
        streetFight =
            new Fight(LeftGateX, RightGateX,
                x => FloorAt(x) + (shelves.Any(shelf => x > shelf.from && x < shelf.to) ? ShelfHeight : 0))
            { ExtraFoes = ["FryOverhead"] }
            .Wave("FryOverhead", "FryOverhead", "FryOverhead")
            .Wave("LurkerOverhead", "LurkerOverhead", "FryOverhead", "FryOverhead", "FryOverhead", "FryOverhead").Rains(pips, small: 6, large: 1)
            .WinsKey();
        Dews();
        SeedThieves();
        GlassBells();
        StreetShelf(412, 426, rims: false);
        Put(Hoards.Nutshell(Pickups.Key(3)), 419, FloorAt(419) + ShelfHeight);
    }

    // Foes that chase lights run on this shelf, between rims that only they feel. Heroes can jump through it.
    void StreetShelf(float from, float to, bool rims = true)
    {
        const float rimHeight = 1.1f;           // units. Heroes' shots fly through a rim, but Yestin's beam must pass over it, even from lower parts of the street
        float middle = (from + to) / 2, y = FloorAt(middle) + ShelfHeight;
        Shelf("Street shelf", middle, y, to - from);
        foreach (float x in rims ? new[] { from, to } : [])
        {
            var rim = Zone("Rim", x, y + rimHeight / 2, 1.4f, rimHeight);
            rim.Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<BoxCollider>(c => c.size = new(0.6f, rimHeight)));
            rim.With<StopsBeasts>(s => s.wall = rim.Transform.Find("Wall").Object.Get<BoxCollider>());
        }
        new Plane("Street shelf", 0.5f, true, "lights").Put("street-shelf", X(middle), Y(y), 0.5f * (to - from) / 17);
    }

    // Dewdrops grow above the lurkers, which are foes shaped like jugs. A shot makes a drop fall, and its puddle sends the jug below it to sleep.
    void Dews()
    {
        const float Puddle = 3.2f;              // seconds until a puddle has dried: long enough to catch a jug that hid from the shot and comes up again
        foreach (float x in new[] { LeftGateX + 11, RightGateX - 11 })
        {
            float y = 103, fall = y - FloorAt(x) - ShelfHeight;
            var dew =
                Put(Template("Dew").OnLayer(Layers.EnemyDamageReceiver)
                    .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 7), new(0, -2), true))
                .Child("Small", o => o.Drawn("lights/dew-1")).Child("Ripe", o => o.Scaled(1.3f, 1.3f).Drawn("lights/dew-3").Sways(degrees: 6, seconds: 0.5f))
                .Child("Shine", o => o.At(0, -2, 0.1f).Scaled(0.7f, 0.7f).Drawn("finds/lantern-halo")
                    .With<ClipPlayer>(p => p.clip = DarkLantern.Breathing))
                .Child("Falls", o => o.Drawn("lights/dew-falling").Off())
                .Child("Splash", o => o.At(0, -fall, -0.3f).Drawn("lights/dew-splash").Off())
                .Child("Sleep", o => o.At(0, -fall).With<SleepyPuddle>().Off()), x, y);
            var struck =
                dew.Add<CollisionSwitchCondition>(c =>
                    (c.options.layers, c.onlyActivateFirstTime, c.cooldown, c.globalCooldown) = (Hoards.BlowLayers, false, 6, true));
            var falls = new ObjectClip("On", 6).Switch("Ripe", (0, false), (5, true)).Switch("Shine", (0, false), (5, true))
                .Switch("Small", (0, false), (1.5f, true), (5, false)).Scale("Small", (1.5f, 0.2f, 0.2f), (5, 1.3f, 1.3f))
                .Switch("Falls", (0, true), (0.45f, false)).Place("Falls", (0, 0, 0), (0.45f, 0, -fall))
                .Switch("Splash", (0, false), (0.45f, true), (Puddle, false)).Switch("Sleep", (0, false), (0.42f, true), (Puddle, false));
            When(TimerAfter(struck, 5.9f).IsOn()).Then(dew.WithOnOffClips(falls, "Dew_Burst", new ObjectClip("Off", 0.1f), ""));
        }
    }

    // Four fry carry off seeds that people need to fall asleep. A fry that is shot lets go: its seed flies home, and somebody there falls asleep.
    void SeedThieves()
    {
        var homes = new[] { (x: 337f, y: 84f, who: "onion"), (353, 82, "bean"), (369, 85, "onion"), (385, 82, "bean") };
        foreach (var (i, (x, y, who)) in homes.Index())
        {
            var window = Put(Template("Window").Child("Awake", o => o.At(0, 0, 1.5f).Scaled(0.8f, 0.8f).Drawn($"lights/windows/{who}-awake"))
                .Child("Asleep", o => o.At(0, 0, 1.49f).Scaled(0.8f, 0.8f).Drawn($"lights/windows/{who}-asleep").Off())
                .Child("Glow", o => o.At(0, 0, 1.48f).Glows().Off()), x, y);
            var shelf = shelves[i / 2];
            float stands = shelf.from + 3 + 6 * (i % 2), over = FloorAt(stands) + ShelfHeight;
            var thief = FryWithLoad.At(i, stands, over, runs: 7, load: "lights/sleep-seed");
            var gone = thief.Object.Transform;
            var letsGo = Place("Lets go").Add<DestructionSwitchCondition>(d => (d.references, d.triggerOnlyOnce) = ([thief], true));
            var seed = Put(Template("Seed").Child("Art", o => o.At(0, 0, -0.5f).Drawn("lights/sleep-seed-home").Off()), x, y);
            var home = new ObjectClip("On", 0.9f).Switch("Art", (0, true), (0.88f, false))
                .Place("Art", (0, stands - x, over - y + 4), (0.4f, (stands - x) / 2, 16), (0.9f, 0, 0));
            var sleeps = new ObjectClip("On", 0.5f).Switch("Awake", (0, false)).Switch("Asleep", (0, true)).Switch("Glow", (0, true))
                .Scale("Asleep", (0, 1.1f, 0.6f), (0.2f, 0.75f, 0.95f), (0.5f, 0.8f, 0.8f));
            When(letsGo).Then(seed.WithOnOffClips(home, "Dew_Burst", new ObjectClip("Off", 0.1f), ""), stays: true)
                .Then(window.WithOnOffClips(sleeps, "Lantern_Light", new ObjectClip("Off", 0.1f), ""), after: 0.9f, stays: true)
                .Then(Put(Fight.Falling(Pickups.LargePip(pips.TakeLargePipNumber())), x + 3, FloorAt(x) + 4).SwitchedOn(), after: 0.2f, stays: true);
        }
    }

    // One glass bell hangs in each gateway, and a key falls when both ring at once. From the middle, a hero can shoot at both with his light.
    void GlassBells()
    {
        SwitchCondition[] ring = [.. new[] { LeftGateX, RightGateX }.Select(x =>
        {
            var bell =
                Put(Template("GlassBell").OnLayer(Layers.EnemyDamageReceiver)
                    .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 7), new(0, -3), true))
                .Child("Cord", o => o.At(0, 0, 0.31f).Scaled(0.4f, 1).Rope(50)).Child("Still", o => o.At(0, 0, 0.3f).Drawn("lights/glass-bell"))
                .Child("Rings", o => o.At(0, 0, 0.3f).Drawn("lights/glass-bell-ringing").Sways(degrees: 14, seconds: 0.4f).Off()), x, 95);
            var struck = bell.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
            var sounds = TimerAfter(struck, 2, 1).IsOn();
            When(sounds)
                .Then(bell.WithOnOffClips(new ObjectClip("On", 1).Switch("Still", (0, false)).Switch("Rings", (0, true)), "Bluebell_Ring",
                    new ObjectClip("Off", 0.1f).Switch("Still", (0, true)).Switch("Rings", (0, false)), ""));
            return sounds;
        })];
        When(ring).Then(Put(Fight.Falling(Pickups.Key(5)), 360, FloorAt(360) + 6).SwitchedOn(), stays: true);
        Riddles.At(402, FloorAt(402) + 18, 0.8f, [Riddles.Bell], [Riddles.Bell]);
    }
}
