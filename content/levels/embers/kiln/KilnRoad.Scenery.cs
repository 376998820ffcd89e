namespace Brondelix.Content;

// Scenery: kilns like fat hens along the road, and their roofs. Players only see the windows up there when they run along the roofs.
public sealed partial class KilnRoad
{
    const float JourneyLength = 1000 * PixelsPerUnit;

    static readonly GroundKit clay = GroundKit.Embers with { Jokes = [] };

    void Scenery(Ground ground)
    {
        FourthWorld.Background(JourneyLength, kilnX: 1300);
        FourthWorld.SetLight(-110, 1100);
        new Terrain(clay, deepest: 1300).Lay(ground);
        FourthWorld.GlazedWall(700, 0, RoofHeight);
        FourthWorld.Sparkle(-60, 1040, 26, 80);
        Hens();
        Walls();
        RoadSide();
        BehindTheLastRoof();
        Foreground();
    }

    // Kilns in the shape of hens stand beside the road. In every third kiln no fire burns, and the hen's eyes are shut.
    static void Hens()
    {
        Plane embers = new("Beds", 10, true, "kiln"), hens = new("Hens", 9, true, "kiln");
        hens.AddRimLight("#ffb070", 0.5f, -3, 2);
        foreach (var (i, x) in new[] { 690f, 596, 548, 492, 436, 346, 232, 178, 118 }.Index())
        {
            embers.Put("things/embers", X(x), Y(0.5f), 0.5f, i % 2 == 0);
            hens.Put(i % 3 == 2 ? "things/kiln-hen-asleep" : "things/kiln-hen", X(x), Y(0), 0.4f + 0.05f * (i % 3), i % 2 == 0);
        }
    }

    // The doors stand in towers that reach up to the roofs. Heroes who run up there see the walls below them.
    void Walls()
    {
        Plane towers = new("Towers", 0.7f, true, "kiln"), edges = new("Edges of the towers", 0.65f, true, "kiln");
        const float half = Kilns.DoorWidth / 2 + 2;            // units: half the width of a tower
        float[] towerXs = [FirstKilnX, SecondKilnX, ThirdKilnX];
        foreach (float x in towerXs)
        {
            float top = Array.Find(roofTops, board => x > board.from && x < board.to).y - 1;
            towers.Fill("things/kiln-wall", towers.Area($"M{X(x - half)} {Y(top)}H{X(x + half)}V{Y(0)}H{X(x - half)}Z"));
            edges.Band("things/tower-edge", $"M{X(x - half)} {Y(0)}V{Y(top)}", 0.6f, step: 100);
            edges.Band("things/tower-edge", $"M{X(x + half)} {Y(top)}V{Y(0)}", 0.6f, step: 100);
        }
        var roofs = new Plane("Roofs", 0.4f, true, "kiln");
        Plane fronts = new("Fronts", 2, true, "kiln"), windows = new("Windows", 1.2f, true, "kiln");
        var chance = new Random(3);
        foreach (var (from, to, y) in roofTops)
        {
            roofs.Band("things/roof", $"M{X(from)} {Y(y)}H{X(to)}", step: 100);
            roofs.Put("things/roof-end", X(to), Y(y));
            roofs.Put("things/roof-end", X(from), Y(y), flip: true);
            fronts.Fill("things/kiln-wall", fronts.Area($"M{X(from + 1)} {Y(y - 2)}H{X(to - 1)}V{Y(0)}H{X(from + 1)}Z"));
            for (float x = from + 12; x < to - 8; x += 18 + 12 * chance.NextSingle())
                if (towerXs.All(tower => MathF.Abs(x - tower) > half + 4)) windows.Put("things/window-round", X(x), Y(y - 12), 0.5f);       // or a tower would cover half a window
        }
        var appears = new ObjectClip("Appears", 0.8f).Tint("", (0, Color.White.WithAlpha(0)), (0.8f, Color.White));     // or the walls would suddenly cover the road, which the first hero still sees from up there
        foreach (var plane in new[] { fronts, windows })
        {
            foreach (var piece in plane.Root.Transform) piece.Object.With<ClipPlayer>(p => p.clip = appears);
            onRoofs.Then(plane.Root.SwitchedOn());
        }
    }

    // Wet footprints, heaps of ash that came out of the slide, and lanterns over a long table.
    static void RoadSide()
    {
        Plane prints = new("Prints", 0.12f, true, "kiln"), behind = new("Beside the road", 1.1f, true, "kiln"), lights = new("Tea lights", 3, true, "kiln");
        behind.AddRimLight("#ffd890", 0.4f, -2, 2);
        for (int i = 0; i < 26; i++) prints.Put("things/footprint", X(688 - 2.6f * i), Y(0.3f + 0.4f * (i % 2)), 0.5f, flip: true);
        behind.Put("things/ash-heap", X(674), Y(0), 0.9f);
        behind.Put("things/ash-heap", X(PotmanX + 9), Y(0), 0.8f, flip: true);

        foreach (float x in new[] { 556f, 520, 486 }) MudBath(x);
        Guests();
        var cords = new Plane("Cords", 3.1f, true);
        cords.Band("things/rope", $"M{X(430)} {Y(31)}Q{X(452)} {Y(22)} {X(474)} {Y(31)}", 0.2f);
        foreach (float x in new[] { 434f, 443, 452, 461, 470 })
            lights.Put("things/saddle-lantern", X(x), Y(26 - MathF.Abs(x - 452) / -6), 0.6f).With<Sway>(s => (s.degrees, s.seconds) = (4, 3 + x % 2));

        foreach (float x in new[] { -22f, -13, 24, 33 }) behind.Put("things/foot-bath", X(x), Y(0), 0.5f, x > 30);
        behind.Put("things/curtain-door", X(End + 2), Y(RoofHeight), 0.9f);
        behind.Put("things/shoe-shelf", X(946), Y(RoofHeight + 4), 0.6f);
    }

    // Two hens look over the last roof. The line between them is hung with socks, none of which the Centipede owns.
    static void BehindTheLastRoof()
    {
        Plane hens = new("Hens behind the last roof", 12, true, "kiln"), line = new("Line between hens", 9, true),
            socks = new("Socks", 8.8f, true, "kiln"), back = new("At the back of the last roof", 5, true, "kiln");
        hens.AddRimLight("#ffb070", 0.5f, -3, 2);
        foreach (var plane in new[] { hens, back }) plane.AddMist("#4a2436", 0, 1, 0.4f, 0.4f);
        foreach (var (art, x, size, flip) in new[]
        {
            ("kiln-hen", LastRoofX - 44, 0.5f, true), ("kiln-hen-asleep", LastRoofX + 44, 0.54f, false), ("kiln-hen", 996f, 0.46f, false),
        }) hens.Put("things/" + art, X(x), Y(RoofHeight - 4), size, flip);
        line.Band("things/rope", $"M{X(LastRoofX - 45)} {Y(RoofHeight + 28)}Q{X(LastRoofX)} {Y(RoofHeight + 21)} {X(LastRoofX + 45)} {Y(RoofHeight + 28)}", 0.2f);
        for (int i = -3; i <= 3; i++)
            socks.Put(i % 3 == 0 ? "things/washing-vest"
                : "things/washing-socks", X(LastRoofX + 9 * i), Y(RoofHeight + 24.5f + 0.14f * i * i), 0.42f, i % 2 == 0)
                .With<Sway>(w => (w.degrees, w.seconds) = (4, 2.4f + 0.3f * (i + 3)));
        foreach (var (art, x, size) in new[]
        {
            ("chimney", 738f, 0.54f), ("shelf-pot", 746, 0.5f), ("weathercock", 772, 0.5f), ("chimney", 788, 0.46f), ("stool", 796, 0.5f),
            ("chimney", 829, 0.44f), ("shelf-pot", 836, 0.5f), ("chimney", 927, 0.5f), ("weathercock", 936, 0.5f), ("stool", 970, 0.5f),
            ("chimney", 992, 0.6f),
        }) back.Put("things/" + art, X(x), Y(RoofHeight - 1), size);
    }

    static void Foreground()
    {
        var near = new Plane("Foreground", -20, true, "embers");
        var chance = new Random(8);
        for (float x = 0; x < 700; x += 60 + 50 * chance.NextSingle())
        {
            bool flip = chance.Next(2) == 0;
            float y = -15 - 2 * chance.NextSingle();
            // grass would hide heroes in the ditch
            if (x is < 240 or > 320) near.Put("plants/front-blades", X(x), Y(y), 0.5f, flip).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5));
        }
    }
}
