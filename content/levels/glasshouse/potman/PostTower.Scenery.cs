namespace Brondelix.Content;

// Scenery: a post office whose wall is full of letters, and a bench in the sun.
public sealed partial class PostTower
{
    const string ArtWorld = "glasshouse";
    const float Left = -76;                     // x of the tower's left wall

    void Scenery()
    {
        SecondWorld.Outside((Start, 0), (End, BenchHeight));
        Pigeonholes();
        Lamps();
        Clerks();
        PottingArena.DrawBench(WallX + 1, End + 90, BenchHeight);
        SecondWorld.Girders(WallX + 2, 236, BenchHeight + 47);
        SecondWorld.Girders(332, End + 70, BenchHeight + 47);
        SecondWorld.WetFloor(214, End + 60, BenchHeight);
        OldPots();
        WayOut();
    }

    static void Pigeonholes()
    {
        var wall = new Plane("Pigeonholes", 9, true, ArtWorld);
        wall.AddMist("#a8645c", Y(BenchHeight + 60), Y(-10), 0.55f, 0.64f);
        wall.Fill("post/pigeonholes", wall.Area($"M{X(Left - 60)} {Y(BenchHeight + 70)}H{X(WallX)}V{Y(-60)}H{X(Left - 60)}Z"), 1);
        var floor = new Plane("Lowest shelf", 0.6f, true, ArtWorld);
        floor.Band("post/mail-shelf", $"M{X(Left - 60)} {Y(0)}H{X(WallX)}", step: 100);
    }

    static void Lamps()
    {
        Plane lamps = new("Lamps", 3, true, ArtWorld), light = new("Lamplight", 2.8f, true, ArtWorld);
        var shine = FarScenery.Shine(0.55f);
        foreach (var (x, y) in new[] { (-30f, 38f), (66, 38), (66, 80), (60, 126) })
        {
            lamps.Put("post/lamp", X(x), Y(y));
            light.Put("post/lamp-cone", X(x), Y(y), 0.62f, own: shine);
        }
    }

    // The clerks' office: a counter, a sign and letters, but no clerks.
    static void Clerks()
    {
        var office = new Plane("Office", 2, true, ArtWorld);
        office.Put("post/post-counter", X(-42), Y(0));
        office.Put("post/sign-returns", X(-64), Y(17)).WithWords("Returns", 0, -2.1f, 5.6f, 1.2f, "#fffbe6");
        office.Put("post/dead-letters", X(-26), Y(40), 0.6f);
        office.Put("post/dead-letters", X(92), Y(SecondShelfHeight), 0.5f, flip: true);
        foreach (var (x, size, flip) in new[] { (33f, 0.62f, false), (46, 0.44f, true), (78, 0.7f, true) })
            office.Put("post/dead-letters", X(x), Y(0), size, flip);
        office.Put("post/letter", X(12), Y(0), 0.5f).With<Sway>(s => (s.degrees, s.seconds) = (4, 1.6f));
        office.Put("post/letter", X(18), Y(0), 0.44f, flip: true).With<Sway>(s => (s.degrees, s.seconds) = (5, 1.9f));
        office.Put("post/letter-out", X(60), Y(SecondShelfHeight), 0.5f);
    }

    // Through the glass, players see a far bench, and six pots on it that don't stir.
    static void OldPots()
    {
        Plane far = new("Far bench", 14, true, "potting"), pots = new("Far pots", 13, true, ArtWorld);
        foreach (var plane in new[] { far, pots }) plane.AddMist("#d8f4dc", 0, 1, 0.3f, 0.3f);
        far.Band("bench-top", $"M{X(WallX + 2)} {Y(88)}H{X(210)}", 0.4f, step: 100);
        pots.Put("post/six-pots", X(144), Y(88), 0.6f);
    }

    // The door in the glass wall at the end of the bench, between pots that are still for sale.
    static void WayOut()
    {
        var end = new Plane("Door", 0.8f, true, ArtWorld);
        end.Band("things/glass-post", $"M{X(End + 3)} {Y(BenchHeight + 60)}V{Y(BenchHeight)}", 2.2f, step: 100);
        end.Put("post/cupboard-door", X(End + 3), Y(BenchHeight));
        new Plane("Pots around the door", 0.2f, true, ArtWorld).Put("post/door-of-pots", X(End + 3), Y(BenchHeight));
    }
}
