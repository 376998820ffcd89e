using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The potting bench, on a late morning after rain. Drawers slide in turns out of the cabinets at both ends, and a basket hangs over the middle.
public sealed partial class PottingArena() : BossArena("Potman")
{
    const string ArtWorld = "potting";
    const float DrawerWidth = 20, DrawerTop = 10, DrawerOutTime = 5;       // units; units above the bench; seconds that a drawer stays out
    const float SeedlingX = 16;                                            // where the seedling stands: units from the middle
    const float BasketWidth = 18, BasketTop = 25;

    /// The level's pips, or null. The first two times that the Potman's pots fall off his body, twelve small pips and four large ones lie in the pots.
    public PipTrail Pips { get; init; }

    public override string Music => "Potman";
    protected override GroundKit Kit => GroundKit.Glasshouse;
    protected override bool HasWalls => false;

    protected override void Distance()
    {
        var sky = FarPlane("Sky", 3000);
        sky.Put("sky", 0, 0, 1);
        sky.Put("rainbow", 0, 0, 1);
        FarPlane("Garden", 1200).Put("garden", 0, 0, 1);
        FarPlane("Panes", 300).Put("glass", 0, 0, 1);
        var shelves = FarPlane("Shelves", 120);
        shelves.AddMist("#d8f4dc", 0, 1080, 0.3f, 0.3f);
        shelves.Put("shelf", -40, 600, 0.8f);
        shelves.Put("shelf", 1980, 560, 0.8f, flip: true);
        DrawBench(-Half - 2, Half + 2);
    }

    static Plane FarPlane(string name, float z) => new(name, z, world: ArtWorld);

    protected override void Furnish()
    {
        Plants();
        Basket();
        var (left, right) = (Drawer(-1, 1), Drawer(1, 1 + DrawerOutTime + 2));
        SceneObject[] pots = [.. Potware.Bones.Select((bone, i) => Put(PotPieces.Piece(bone), -6 + 9 * i, 9))];
        for (int i = 0; i < pots.Length; i++) pots[i].Get<PotFilling>().contentsByFall = [Filling(i), Filling(i)];
        Fight.opening = Opening(pots);
        At("In view", 0).Add<StaysInView>(v => v.fight = Fight);
        At("Run off", 0).Add<LittleOnesRunOff>(r => r.fight = Fight);
        Ending(Seedling(), pots);
        (Fight.endsWhenBeaten, Fight.fullBarEachStep) = (false, true);
        AddStep(Put(Creatures.Make(nameof(Potman)), 24));
        AddStep(layers: 1, kept: true, comes: Becomes(nameof(PotmanOnHands)));
        DuringFight.Then(left.SwitchedOn(), after: 2, stays: true).Then(right.SwitchedOn(), stays: true);       // after two seconds, the places where the drawers appear are off screen
        var onHead = Becomes(nameof(PotmanOnHead), left, right);
        AddStep(layers: 2, kept: true, comes: onHead);
        Won.ThenOff(onHead);
        Cabinet([left, right]);
    }

    PotFilling.Contents Filling(int piece)
    {
        List<SceneObject> finds = [];
        if (piece is 1 or 3) finds.Add(Refills.PowerLight().Dropped("PotLight"));
        if (Pips is not null)
        {
            for (int i = 0; i < 2; i++) finds.Add(Pickups.SpilledPip("Pip").Tuned<CoinCollectible>(c => c.index = Pips.TakePipNumber()));
            if (piece < 4) finds.Add(Pickups.LargePip(Pips.TakeLargePipNumber()));
        }
        return new() { pickups = [.. finds.Select(find => Put(find, 0, -60).Off())] };
    }

    // Once the pots have fallen off for the last time, they stay down. The seedling that wore them stands among them, and a pane is open on the left.
    SceneObject Seedling()
    {
        var seedling = At("Seedling", SeedlingX, 0, -0.3f).Off().Child("Art", o => o.Scaled(0.9f, 0.9f).Drawn("creatures/potman/shy"))
            .Child("Saucer", o => o.At(-3.4f, 4, -0.02f).Turned(-80).Scaled(0.9f, 0.9f).Drawn(ArtWorld + "/saucer"));
        var wind = Gusts("Wind");
        wind.Child("Wish", wish => wish.At(SeedlingX + 22, -5, -0.5f).Child("Cloud", cloud => cloud.Off().Drawn(ArtWorld + "/thought")
                .Child("Gust", o => o.At(1.4f, 4.9f, -0.02f).Scaled(0.36f, 0.8f).Drawn(ArtWorld + "/gust", Color.Hex("#4f9fb8")))
                .Child("Hero", o => o.At(5.4f, 4.7f, -0.03f).Scaled(1.9f, 1.9f).Drawn("hud/faces/rasko")))
            .With<ClipPlayer>(p => p.clip = new ObjectClip("Wishes", 7, loops: true).Switch("Cloud", (0, false), (2.5f, true), (6.6f, false))));
        At("Draught", SeedlingX).Add<SeedlingInDraught>(d => (d.fight, d.seedling, d.wind, d.opening) = (Fight, seedling, wind, SeedlingShivers()));
        return seedling;
    }

    SceneObject Gusts(string name)
    {
        var wind = At(name, -20, 12).Off();
        foreach (var (i, y) in new[] { -7, -1, 4, 11 }.Index())
            wind.Child("Gust", o => o.Child("Line", line => line.Scaled(0.9f, 0.9f).Drawn(ArtWorld + "/gust"))
                .With<ClipPlayer>(p => p.clip = new ObjectClip("Blows", 1.6f + 0.2f * i, loops: true)
                    .Place("Line", (0, -26, y), (1.6f + 0.2f * i, 44, y))
                    .Tint("Line", (0, Color.White.WithAlpha(0)), (0.4f, Color.White), (1.2f, Color.White),
                        (1.6f + 0.2f * i, Color.White.WithAlpha(0)))));
        return wind;
    }

    PotmanShapeActivable Becomes(string name, params SceneObject[] drawersOut) => At("Becomes " + name, 0).Add<PotmanShapeActivable>(s =>
    {
        (s.fight, s.shape, s.transition, s.halfWidth) = (Fight, Creatures.Of(name), Hearts(), drawersOut.Length > 0 ? Half - DrawerWidth - 6 : Half - 8);
        (s.drawers, s.drawerFronts) =
            ([.. drawersOut.Select(drawer => drawer.Get<Shuttle>())], [.. drawersOut.Select(drawer => drawer.Transform.Find("Front").Object)]);
    });

    void Plants()
    {
        var plants = new Plane("Palms", 12, world: ArtWorld);
        plants.AddMist("#bfe8d0", 300, 900, 0.12f, 0.25f);
        plants.AddRimLight("#fffbe0", 0.4f, 3, 3);
        plants.Put("palm", 60, 860, 0.9f);
        plants.Put("palm", 1880, 860, 0.9f, flip: true);
        plants.Put("lily", 1690, 860, 0.9f);
        var top = new Plane("Girder", 6, world: ArtWorld);
        top.Put("girder", 0, -34, 1);
        foreach (var (x, size, flip) in new[]
        {
            (130, 0.8f, false), (250, 0.5f, true), (760, 0.5f, false), (1640, 0.6f, true), (1790, 0.9f, false), (1880, 0.6f, true),
        }) top.Put("vine", x, 40, size, flip);
    }

    /// Draws the bench between two places. It covers whatever stands just behind its front edge.
    public static void DrawBench(float from, float to, float ground = 0)
    {
        const float apart = 32;                     // units from one drawer to the next
        Plane below = new("Under the bench", -0.8f, atPlay: true, world: ArtWorld), bench = new("Bench", -0.9f, atPlay: true, world: ArtWorld);
        float left = X(from), right = X(to), top = Y(ground);
        below.AddMist("#3a1a34", 0, 1, 0.5f, 0.5f);
        for (int row = 1; row < 4; row++) below.Band("bench-front", $"M{left} {top + 240 * row}H{right}", 0.8f, step: 100);       // seen only when the game's window is tall
        bench.Band("bench-front", $"M{left} {top + 10}H{right}", 0.8f, step: 100);
        for (float x = from + apart / 2 + 2; x < to - apart / 4; x += apart) bench.Put("drawer", X(x), top + 42, 0.8f);
        bench.Band("bench-top", $"M{left} {top}H{right}", 0.7f, step: 100);
    }

    void Basket() => Shelf("Basket", 0, BasketTop, BasketWidth)
        .Child("Art", o => o.At(0, 0.6f, 0.4f).Scaled(1.6f, 1.6f).Drawn(ArtWorld + "/basket")
            .Child("Chains", chains => chains.At(0, 0, 0.01f).Drawn(ArtWorld + "/basket-chains")));

    // The right cabinet blocks the way on until it rolls away. The left one isn't drawn, because it would be off screen.
    void Cabinet(SceneObject[] drawers)
    {
        const float size = 0.7f, away = 90, after = 5.6f;          // scale; units that it rolls; seconds until the Potman's farewell is over
        var cabinet = At("Cabinet", Half, 0, 0.25f).Child("Art", o => o.Scaled(size, size).Drawn("glasshouse/bench/cabinet"));
        var rolling = new ObjectClip("On", 2.4f).Place("Art", (0, 0, 0), (0.3f, -1.5f, 0), (2.4f, away, 0))
            .Turn("Art", (0, 0), (0.3f, 1.5f), (0.5f, -1.5f), (2.4f, 0)).Switch("Art", (0, true), (2.4f, false));
        var rollsAway = When().Then(cabinet.WithOnOffClips(rolling, "Drawer_Run", new ObjectClip("Off", 0.1f), ""), after: after)
            .ThenOff(Place("Drawers").Add<EnableActivable>(e => (e.references, e.useStartActiveOnInit) = (drawers, false)));
        Won.Then(rollsAway, stays: true);
    }

    // A drawer that slides from its cabinet over the bench, and back.
    SceneObject Drawer(int side, float delay)
    {
        float x = side * (Half + DrawerWidth / 2);
        var drawer = Ferry(x, DrawerTop, DrawerWidth, new(-side * DrawerWidth, 0), seconds: 1);
        (drawer.Get<Shuttle>().waitAtEnd, drawer.Get<Shuttle>().waitAtStart, drawer.Get<Shuttle>().delay) = (DrawerOutTime, DrawerOutTime + 2, delay);
        drawer.Get<Shuttle>().beginsAsItWakes = true;
        return drawer.Child("Art", o => o.At(0, 0.4f, 0.3f).Scaled(1.93f, 2.1f).Drawn(ArtWorld + "/drawer"))
            .Child("Front", o => o.At(0, -DrawerTop / 2 + 0.2f).OnLayer(Layers.Ground).Tagged(GroundTags.NoCrushKill).Off().With<BoxCollider>(c => c.size = new(DrawerWidth, DrawerTop - 1)));
    }
}
