namespace Brondelix.Content;

/// The ground of all four worlds, one after the other: the same line of points in each, with a slope, a pit, an overhang and islands.
public sealed class GroundWalk() : Showground("GroundWalk")
{
    const float Length = 250, Gap = 8;                  // units of a world, and from one to the next

    static readonly (string name, GroundKit kit)[] worlds = [("Orchard", GroundKit.Orchard), ("Glasshouse", GroundKit.Glasshouse), ("Roots", GroundKit.Roots), ("Embers", GroundKit.Embers)];

    static readonly (float x, float y)[] land =
    [
        (0, 0), (34, 0), (46, 12), (60, 12), (76, 4), (94, 4),                          // up at 45 degrees
        (94, -12), (112, -12), (112, 4),                                                // the pit
        (160, 4), (160, 20), (142, 20), (142, 28), (186, 28), (186, 0), (Length, 0),    // the overhang
    ];

    static readonly (float x, float y)[][] islands =
    [
        [(118, 20), (132, 20), (132, 13), (118, 13), (118, 20)],
        [(193, 25), (198, 25), (198, 19), (193, 19), (193, 25)],
        [(205, 20), (216, 20), (226, 26), (240, 26), (236, 18), (222, 12), (209, 13), (205, 20)],
    ];

    protected override void Make()
    {
        Managers.Make();
        foreach (var (i, (name, kit)) in worlds.Index())
        {
            float start = i * (Length + Gap);
            Backdrop(kit, start);
            Land(kit, From(land));
            foreach (var island in islands) Land(kit, From(island));
            Bough(kit, start + 103, -3, 8);
            Bough(kit, start + 103, 12, 10);
            Station(start + 8, 0, name, "a line of points");

            (float x, float y)[] From((float x, float y)[] line) => Array.ConvertAll(line, point => (start + point.x, point.y));
        }
        for (int i = 1; i < worlds.Length; i++)
        {
            Bough(worlds[i].kit, i * (Length + Gap) - Gap / 2, 0, Gap);
            Solid("Under the bridge", i * (Length + Gap) - Gap / 2, -1, Gap, 1);
        }
        float end = worlds.Length * (Length + Gap) - Gap;
        foreach (float x in new[] { 1, end - 1 }) Solid("End", x, 200, 3, 600).Tagged(GroundTags.NotWall);
        Guide();
        LevelCamera.Place(0, LevelCamera.HeadRoom, "Orchard", (0, 0), (end, 0));
    }

    // A painted sheet behind each world.
    static void Backdrop(GroundKit kit, float start)
    {
        var air = new Plane("Air", 40, true);
        air.Put("sky/sheet", X(start + Length / 2), Y(0), 1).Tuned<SpriteRenderer>(s => s.color = Color.Hex(kit.World switch { "orchard" => "#e8a48c", "glasshouse" => "#a9d8cc", "roots" => "#235f86", _ => "#7a4436" }))
            .Transform.LocalScale = new(Length * 20 / 64 * 2.2f, 200, 1);
    }
}
