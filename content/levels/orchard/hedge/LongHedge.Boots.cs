namespace Brondelix.Content;

// 99 boots, in pairs but for one. A boot hops when somebody strikes it.
public sealed partial class LongHedge
{
    const float PairGap = 4.6f;                     // units from one boot to its twin
    const float EndlessHealth = 1e9f;               // health of a boot: too much for any blow to break it (an unbreakable boot would throw heroes back)

    static readonly (float x, string kind)[] bootPairs =
    [
        (-102, "welly"), (-93, "clog"), (-75, "duck"), (-66, "skate"), (-44, "flipper"), (-26, "knight"), (-18, "bunny"),
        (3, "ballet"), (11, "laced"), (19, "duck"), (27, "clog"), (35, "skate"), (43, "welly"), (51, "bunny"),
        (101, "laced"), (127, "skate"), (143, "ballet"), (163, "bunny"),
    ];

    // The x of each pair of boards: three pairs of boots stand on the upper one, two on the lower.
    static readonly float[] shelves = [-88, -52, 20, 56, 92];

    static readonly string[] shelvedKinds = ["ballet", "knight", "bunny", "flipper", "clog", "duck", "skate"];

    void Boots()
    {
        foreach (var (x, kind) in bootPairs) Pair(x, kind);
        Shelves();

        // Strike twelve boots in ten seconds, and the dewdrop bursts.
        var dance = Place("They all hop").Add<InOneGoSwitchCondition>(c => (c.parts, c.neededPartCount, c.timeLimit, c.lights) = ([.. struckBoots], 12, 10, Dial(38, 20)));
        When(dance).Then(Put(Hoards.Dewdrop(Pickups.Key(4)), 38, 17).Get<ClipActivable>());

        FoeInABoot(-84);
        Biter(-57);
        Biter(111);                                 // at the end of the polished ground: heroes slide right into this boot
        OnParade(67, "welly", begins: 1);
        OnParade(86, "knight", begins: -1);
        Put(Boot("welly"), -122, FloorAt(-122));
        Put(Pickups.Playbill(1), -121.6f, FloorAt(-122) + 6.4f);
        Thickets.Grow(-121, FloorAt(-121));
        var (smallest, _) = Pair(90, "baby", apart: 3);
        When(smallest).Then(Put(Pickups.Key(2), 92, 6).SwitchedOn(), stays: true);
        Put(Hoards.Shoebox(Pickups.Key(3)), 60, FloorAt(60));

        pips.Arc(3, (-98, 0), (-88, 0)).Arc(3, (-46, 3), (-34, 3), rise: 4).Arc(3, (12, 3), (24, 3), rise: 4).Arc(3, (104, 2), (118, 9), rise: 3);
        pips.Large(19 - PairGap / 2, 7.2f);         // above a boot that looks like a duck
    }

    readonly List<SwitchCondition> struckBoots = new();

    // Twelve small boots around the dewdrop, like the hours of a clock. As many of them light up as boots were struck in the last ten seconds.
    static SceneObject[] Dial(float x, float y)
    {
        const int hours = 12;
        const float across = 7.6f, size = 0.3f;     // units from the dewdrop; scale of the drawings
        var lit = new SceneObject[hours];
        for (int i = 0; i < hours; i++)
        {
            var (side, up) = MathF.SinCos(MathF.Tau * (i + 0.5f) / hours);
            var hour = At("Hour", x + across * side, y + across * up - 1.2f, 0.4f).Scaled(size, size).Drawn("hedge/boots/welly")
                .Tuned<SpriteRenderer>(s => s.color = Color.Hex("#8c80e088"));
            hour.Child("Lit", o => lit[i] = o.At(0, 0, -0.05f).Scaled(1.3f, 1.3f).Drawn("hedge/boots/welly").Off());
        }
        return lit;
    }

    (SwitchCondition left, SwitchCondition right) Pair(float x, string kind, float apart = PairGap)
    {
        foreach (float side in new[] { -0.5f, 0.5f }) struckBoots.Add(Put(Boot(kind), x + side * apart, FloorAt(x)).Get<CollisionSwitchCondition>());
        return (struckBoots[^2], struckBoots[^1]);
    }

    static void Shelves()
    {
        var shelving = new Plane("Shelves", 4, true, "hedge");
        shelving.AddMist("#154b56", 0, 1, 0.5f, 0.5f);          // nobody can stand on the shelves, so they recede into the hedge
        foreach (var (i, x) in shelves.Index())
            foreach (var (y, count, first) in new[] { (16.5f, 6, 2 * i), (10.5f, 4, 2 * i + 3) })
            {
                shelving.Put("things/shelf", X(x), Y(y), 0.4f);
                for (int boot = 0; boot < count; boot++)
                    shelving.Put("boots/" + shelvedKinds[(first + boot / 2) % shelvedKinds.Length], X(x + 3.4f * (boot - (count - 1) / 2f)), Y(y), 0.25f);
            }
    }

    static SceneObject Boot(string kind, float size = 0.72f)
    {
        const float middle = 2;                     // units above the sole
        return Template("Boot").OnLayer(Layers.EnemyDamageReceiver).With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 5), new(0, 2.5f), true))
            .Child("Hop", hop => hop.At(0, middle).Child("Art", o => o.At(0, -middle - 0.1f, 0.35f).Scaled(size, size).Drawn("hedge/boots/" + kind)))
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([hopping], false))
            .With<Destructible>(d => (d.maxHealth, d.soundOnHit, d.toPlay.hit, d.animationComp) = (EndlessHealth, "Thing_Struck", hopping, d.Get<ClipPlayer>()))
            .With<DestroyOnCollision>(d =>
                (d.collisionType, d.collisionLayer, d.needFightColOrDamageTrigger) = (DestroyOnCollision.CollisionType.Trigger, Hoards.BlowLayers, false))
            .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
    }

    [KeepOnReset]
    static readonly Clip hopping = new ObjectClip("Hop", 0.75f)
        .Place("Hop", (0, 0, 2), (0.28f, 0, 5.4f), (0.56f, 0, 2), (0.65f, 0, 2.5f), (0.75f, 0, 2)).Turn("Hop", (0, 0), (0.56f, -360), (0.75f, -360));

    // A fry lives in this boot, and comes out when somebody strikes it.
    void FoeInABoot(float x)
    {
        Put(Boot("laced"), x + PairGap, FloorAt(x));
        var boot = Put(Boot("laced"), x, FloorAt(x)).Child("Eyes", o => o.At(0, -0.1f, 0.3f).Scaled(0.72f, 0.72f).Drawn("hedge/boots/laced-fry"));
        var isStruck = boot.Get<CollisionSwitchCondition>();
        When(isStruck).ThenOff(boot.Add<EnableActivable>(e => (e.references, e.startActive) = ([boot.Transform.Find("Eyes").Object], true)), stays: true);
        When(isStruck).Then(Fight.Spawner((x, FloorAt(x) + 4), (x + 9, FloorAt(x) + 1), _ => ["Fry"]), stays: true);
    }

    // A boot that snaps at the first hero who comes near, and is then ashamed.
    void Biter(float x)
    {
        Put(Boot("welly"), x + PairGap, FloorAt(x));
        var biter = Template("Biter")
            .Child("Teeth", o => o.At(0, -0.1f, 0.3f).Scaled(-0.8f, 0.8f).Drawn("hedge/boots/welly-bites").Sways(degrees: 3, seconds: 0.6f))
            .Child("Ashamed", o => o.At(0, -0.1f, 0.3f).Scaled(0.72f, 0.72f).Drawn("hedge/boots/welly").Off())
            .Child("Bite", o => o.Stings(new(7, 5), new(-1, 2.5f), damage: 3, force: new(160, 0)).Off());
        var snapping = new ObjectClip("On", 1.2f).Scale("Teeth", (0, -0.8f, 0.8f), (0.3f, -0.7f, 1), (0.38f, -1.15f, 0.75f), (0.6f, -0.8f, 0.8f))
            .Switch("Bite", (0, false), (0.36f, true), (0.5f, false))
            .Switch("Teeth", (0, true), (1, false)).Switch("Ashamed", (0, false), (1, true));
        var snaps = biter.WithOnOffClips(snapping, "Thing_Struck", new ObjectClip("Off", 0), "");
        When(Reached(Zone("Too near", x, 4, 9, 8))).Then(Put(biter, x, FloorAt(x)).Get<ClipActivable>());
    }

    // Two empty boots that march up and down past each other, and over anybody who stands in their way.
    static void OnParade(float from, string kind, int begins)
    {
        const int hops = 6;                         // hops of each boot: three one way, and three back
        const float stride = 5.4f, apart = 3.6f, beat = 0.5f, high = 4.5f, length = hops * 2 * beat;       // stride, apart and high in units; beat and length in seconds
        var march = new ObjectClip("March", length, loops: true);
        var pair = Template("On parade");
        foreach (int foot in new[] { 0, 1 })
        {
            List<PointKey> way = [], turn = [];
            List<SwitchKey> soles = [];
            float x = begins * foot * apart;
            for (int hop = 0; hop < hops; hop++)
            {
                float lifts = (2 * hop + foot) * beat, side = hop < hops / 2 ? begins : -begins;
                way.AddRange([(lifts, x, 0), (lifts + 0.45f * beat, x + side * stride / 2, high), (lifts + 0.85f * beat, x += side * stride, 0)]);
                if (hop > 0) turn.Add((lifts - 0.1f, hop == hops / 2 ? -side : side, 1));
                turn.AddRange([(lifts, side, 1), (lifts + 0.45f * beat, side, 1.08f), (lifts + 0.85f * beat, 1.12f * side, 0.86f), (lifts + beat, side, 1)]);
                soles.AddRange([(lifts, true), (lifts + beat, false)]);
            }
            string name = foot == 0 ? "Left" : "Right";
            march.Place(name, [.. way]).Scale(name, [.. turn]).Switch(name + "/Sole", [.. soles]);
            pair.Child(name, o => o.Child("Art", art => art.At(0, -0.1f, 0.25f - 0.02f * foot).Scaled(1.15f, 1.15f).Drawn("hedge/boots/" + kind))
                .Child("Sole", sole => sole.Stings(new(5, 2.5f), new(0, 1.3f), damage: 5, force: new(160, 0)).Off()));
        }
        At("Parade", from).Child(pair.With<ClipPlayer>(p => p.clip = march));
    }
}
