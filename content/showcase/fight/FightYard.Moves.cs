using Brondelix.Content.Puppets;
using static ObstacleSize_AnimType;

namespace Brondelix.Content;

// The stations of dashes, vaults and slides.
public sealed partial class FightYard
{
    const float ProbeReach = 0.4f;                  // units that a hero's probes reach ahead of his body: the probes enter a zone before he does
    const float DrawingUnit = 1 / 80f;
    const float CrateSize = 0.125f;                 // scale of the crate's drawing for each unit of its side

    void Dashes()
    {
        float x = Station(90, "Dash", "through it all");
        things.Put("things/thorns", X(x + 16), Y(-0.2f), 0.3f);
        Trap("Brambles", x + 16, 7, t => (t.damage, t.forceApplied, t.forceDependsOnDir) = (4, new(260, 0), true));
        foreach (float shelf in new[] { x + 34, x + 68 })
        {
            WithArt(Shelf("Shelf", shelf, 9, 10), "things/swing", shelf, 9);
            foreach (float end in new[] { shelf - 4.8f, shelf + 4.8f }) back.Band("things/rope", $"M{X(end)} {Y(70)}V{Y(9)}", 0.25f);
        }
        things.Put("things/star-slice", X(x + 68), Y(13), 0.36f).With<Sway>();
    }

    void Vaults()
    {
        float x = Station(120, "Vaults", "just run");
        Crates(Little, x + 16, side: 1.6f, rows: 1);
        Crates(Medium, x + 40, side: 3, rows: 1);
        Crates(Big, x + 66, side: 2.6f, rows: 2);
        Obstacle(ObstacleSize_AnimType.Gap, x + 96);
        things.Put("things/thorns", X(x + 96), Y(-0.6f), 0.3f);
    }

    void Crates(ObstacleSize_AnimType kind, float x, float side, int rows)
    {
        Solid("Crates", x, side * rows / 2, side, side * rows).Transform.SetParent(Obstacle(kind, x).Transform);
        for (int row = 0; row < rows; row++) things.Put("things/crate", X(x), Y(side * (row + 0.5f)), side * CrateSize);
    }

    // A hero takes off at the edge of this zone, and is at his highest above its middle, where the obstacle is.
    static SceneObject Obstacle(ObstacleSize_AnimType kind, float x) =>
        Zone("Obstacle", x, 1.5f, SharedMotions.Obstacles[(int)kind].far * DrawingUnit - 2 * ProbeReach, 3).With<ObstacleTrigger>(o => o.obstacleType = kind);

    void Slide()
    {
        float x = Station(190, "Slide", "up, and let go");
        land[^1].AddRange([(x + 6, 0), (x + 46, 24), (x + 56, 24), (x + 96, 8), (x + 110, 7), (x + 130, 0)]);
        Zone("Slide", x + 98, 30, 80, 64).OnLayer(Layers.SlideZone).Tagged("SlideTrigger")
            .With<SlideTrigger>(s => (s.alwaysRightForce, s.forceRight, s.speedConserv) = (true, 2.4f, 0.14f));
        Put(Dummy.Make(EnemySizeType.little), x + 104, 8);
        Put(Dummy.Make(), x + 136);
    }
}
