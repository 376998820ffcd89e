namespace Brondelix.Content;

// The backdrop: the street of the sleepers, its houses from behind, and the wide lake.
public sealed partial class LightsBelow
{
    const float JourneyLength = (End - Start) * PixelsPerUnit;

    void Scenery()
    {
        ThirdWorld.SetLight(Start, End);
        var watch = ThirdWorld.AddBackground(JourneyLength, watchX: 900);
        ThirdWorld.AddRoots(Start - 60, 590, FloorAt);
        ThirdWorld.AddRoots(1120, End + 60, FloorAt);
        FarScenery.Pollen(Start - 60, End + 60, 20, 140);
        ThirdWorld.AddRoof((-140, 60), (60, 66), (140, 110), (200, 140), (432, 134), (600, 112), (700, 60), (1060, 60), (1300, 80));
        new Terrain(GroundKit.Roots, deepest: 1500).Lay(ground);
        Houses();
        Backstage();
        RootCurtains();
        Shore();
        // The town in the pocket watch keeps its own time: it strikes thirteen.
        watch.Child("Thirteen", o => o.At(0, 0, -0.01f).Scaled(0.9f, 0.9f).Drawn("lights/watch-strikes").Off());
        When(HeroPassed(470)).Then(watch.Transform.Find("Thirteen").Object.SwitchedOn(), stays: true);
    }

    static readonly (string house, float x, float size)[] houses =
        [("bottle", 318, 0.56f), ("acorn", 337, 0.6f), ("cap", 353, 0.6f), ("thimble", 369, 0.6f), ("shell", 386, 0.66f), ("bottle", 404, 0.6f),
            ("thimble", 420, 0.5f)];

    void Houses()
    {
        Plane street = new("Houses", 3.2f, true, "lights"), signs = new("Signs", 1.6f, true, "lights");
        street.AddMist("#2a4a9a", 0, 1, 0.14f, 0.14f);
        foreach (var (house, x, size) in houses) street.Put("houses/" + house, X(x), Y(FloorAt(x) - 0.5f), size);
        signs.Put("quiet-sign", X(323), Y(FloorAt(323)));
        signs.Put("washing", X(394), Y(FloorAt(394) + 13)).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 4));
        foreach (float x in new[] { 318f, 404 }) signs.Put("smoke", X(x + 3), Y(FloorAt(x) + 26)).With<Sway>(s => (s.degrees, s.seconds) = (4, 5));
    }

    // The way down a hatch in the bank, and through a hall under the black water. It is all cardboard and paper, and somebody lives there.
    static void Backstage()
    {
        const float roof = 21, floor = -48, left = 421, bank = 613, hatch = 583, hatchEnd = 603, exit = -6;
        Plane paper = new("Backstage", 0.362f, true, "lights"), edges = new("Backstage edges", 0.36f, true, ThirdWorld.World), boards = new("Stage boards", 0.345f, true, "theatre"), flats = new("Flats", 0.335f, true, "lights");
        paper.AddMist("#1f2a66", 0, 1, 0.3f, 0.3f);
        edges.AddMist("#2a669e", 0, 1, 0.56f, 0.56f);
        string edge = $"M{X(hatch)} {Y(48)}V{Y(roof + 4)}Q{X(hatch)} {Y(roof)} {X(hatch - 5)} {Y(roof)}H{X(left + 8)}Q{X(left)} {Y(roof)} {X(left)} {Y(roof - 8)}"
            + $"V{Y(floor + 8)}Q{X(left)} {Y(floor)} {X(left + 8)} {Y(floor)}H{X(bank)}";
        string back = $"M{X(bank)} {Y(exit)}H{X(hatchEnd + 5)}Q{X(hatchEnd)} {Y(exit)} {X(hatchEnd)} {Y(exit + 5)}V{Y(48)}";
        paper.Fill("backstage-paper", paper.Area(edge + "L" + back[1..] + "Z"));
        foreach (string side in new[] { edge, back }) edges.Band("ground/side", side);
        boards.AddMist("#2a4a9a", 0, 1, 0.45f, 0.45f);
        boards.Band("boards", $"M{X(454)} {Y(-13)}H{X(hatch)}", 0.5f);
        flats.AddMist("#1a1f5c", 0, 1, 0.25f, 0.25f);
        foreach (var (x, y) in new[] { (466f, -13f), (486, -13), (530, -13), (572, -13), (470, -47), (520, -47), (585, -47) })
            flats.Put("flat-back", X(x), Y(y), 0.5f, flip: x % 4 == 0);
        new Plane("Way out", 0.3f, true, "lights").Put("root-curtain", X(bank), Y(exit + 2), 1.2f).With<Sway>(s => (s.degrees, s.seconds) = (2, 4));
    }

    // Curtains of roots hang down at both ends of the level.
    void RootCurtains()
    {
        var curtain = new Plane("Ends", 0.2f, true, "lights");
        foreach (var (x, way) in new[] { (Start - 36, -1), (End + 20, 1) })
            for (int i = 0; i < 3; i++)
                curtain.Put("root-curtain", X(x + way * (3 + 4 * i)), Y(FloorAt(x) + 45 + 2 * i), 1.55f, flip: i == 1).With<Sway>(s => (s.degrees, s.seconds) = (1, 5));
    }

    static void Shore()
    {
        Plane posts = new("Rail posts", 0.9f, true, "lights"), lake = new("On the lake", 0.8f, true, "lights");
        posts.AddRimLight("#9ff3dc", 0.5f, -3, 2);
        foreach (float x in new[] { 704f, 808, 900, 970, 1050 })
        {
            float tall = RailAt(x) - LakeY + 1;
            posts.Put("rail-post", X(x), Y(RailAt(x)), 0.5f).Transform.LocalScale *= new Vector3(1, tall / 18.5f, 1);
        }
        foreach (float x in new[] { 770f, 940 }) lake.Put("nutshell-boat", X(x), Y(LakeY)).With<Sway>(s => (s.degrees, s.bobHeight, s.seconds) = (3, 0.3f, 4));
    }
}
