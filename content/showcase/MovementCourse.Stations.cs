/*
 * Holds the ground of the course and the methods that furnish it, one or more stations each. Walk
 * lays the ground from land; the others put up signs through Station and add solids, zones and art
 * at fixed x positions. Those numbers repeat the corners in land by hand, so whoever changes a
 * stretch must also move what stands on it. X, Y and World turn course units into the units for
 * drawing and for placing objects.
 */
namespace Brondelix.Content;

// The stations, from left to right.
public sealed partial class MovementCourse
{
    const float Length = 1040;

    /// <summary>
    /// Dividing a height by a slope gives the run it needs: 10 up at 30 degrees takes 10 / 0.577 =
    /// 17.3 along. These must stay above land, because static fields are set in the order of the
    /// text; below it they would still be 0 and the corners would be infinite.
    /// </summary>
    static readonly float Slope30 = MathF.Tan(30 * Angles.ToRadians), Slope59 = MathF.Tan(59 * Angles.ToRadians), Slope61 = MathF.Tan(61 * Angles.ToRadians);

    // Each stretch begins at the x where the last one ended. If their heights differ there, a wall joins them.
    static readonly (float x, float y)[][] land =
    [
        [(-120, 0), (40, 0), (40 + 10 / Slope30, 10), (72, 10), (72 + 10 / Slope30, 0), (108, 0), (108 + 10 / Slope59, 10), (128, 10),
            (128 + 10 / Slope30, 0), (160, 0),
            (160 + 9 / Slope61, 9), (178, 9), (178 + 9 / Slope30, 0), (220, 0)],
        [(220, 3), (236, 3)], [(236, 6), (252, 6)], [(252, 10), (278, 10)],
        [(278, 0), (316, 0)], [(316, 9), (332, 9)], [(332, 0), (420, 0)],
        [(420, -9), (462, -9)],
        [(462, 0), (640, 0), (640 + 15 / Slope30, 15), (674, 15), (674 + 15 / 0.5f, 0), (890, 0), (890 + 10 / Slope30, 10), (924, 10),
            (924 + 10 / Slope30, 0), (Length + 80, 0)],
    ];

    void Walk()
    {
        Lawn(land);
        Fence(-46, 0);
        Fence(Length, 0);
        foreach (float x in new[] { 14f, 150, 206, 300, 408, 560, 710, 840, 960 }) Lantern(x, 14);
    }

    void Slopes()
    {
        Station(0, 0, "Run and jump", "twice, and hold");
        Station(38, 0, "30 degrees", "up and down");
        Station(104, 0, "59 degrees", "still ground");
        Station(156, 0, "61 degrees", "jump over it");
    }

    void Steps()
    {
        Station(212, 0, "Steps", "and a ledge");
        Station(306, 0, "A wall", "jump over it");
    }

    void Shelves()
    {
        Station(346, 0, "Shelves", "down + jump drops");
        // Each shelf is 12 wide, so the one at 364 covers 358 to 370 and the one at 380 covers 374
        // to 386. Going to and fro between them climbs 8 at a time, up to the star at 28.
        foreach (var (x, y) in new[] { (364f, 8f), (380f, 16f), (364f, 24f), (396f, 8f) })
            WithArt(Shelf("Shelf", x, y, 12), "things/swing", x, y);
        things.Put("things/star-slice", X(364), Y(28), 0.36f).With<Sway>();
    }

    void Machines()
    {
        Station(412, 0, "A ferry", "it takes you along");
        // The pit runs from 420 to 462. The ferry, 12 wide, covers 422 to 434 at first and 448 to
        // 460 after moving 26, so it stops 2 short of either edge.
        WithArt(Ferry(428, 0, 12, new(26, 0), 3), "things/swing", 428, 0);
        back.Put("things/thorns", X(441), Y(-9));

        Station(474, 0, "Two belts", "with and against");
        Belt(492, 1);
        Belt(518, -1);
    }

    void Belt(float x, int side)
    {
        const float half = 10, high = 0.4f;
        Solid("Belt", x, high / 2, 2 * half, high).With<RegisterControllers>().With<ConveyorBelt>(b => (b.side, b.noMoveVel, b.moveForces) = (side, 12, 120));
        var band = things.Band("things/belt", $"M{X(x - half)} {Y(high)}H{X(x + half)}");
        // The band is drawn at its place in the world, so a scale of -1 also throws it across the
        // world's origin. Moving it by twice the belt's x brings it back: a point at x + 5 goes to
        // -x - 5, then to x - 5. Z is kept so that it stays in its plane.
        if (side < 0) band.At(2 * World(x, 0).X, 0, band.Transform.LocalPosition.Z).Scaled(-1, 1);
    }

    void Ice()
    {
        Station(544, 0, "Ice", "hard to stop");
        // Half of the slab is sunk into the ground, which leaves its top at 0.25, where the band
        // is drawn.
        Solid("Ice", 585, 0, 60, 0.5f).With<GroundSlipperyInfo>().With<GroundFXInfo>(g => g.type = "Ice");
        things.Band("ground/ice", $"M{X(555)} {Y(0.25f)}H{X(615)}");
    }

    void Slide()
    {
        Station(634, 0, "A slide", "sit down and go");
        // The zone covers 679 to 705, nearly the whole descent, which falls from 15 at x = 674 to
        // 0 at 704.
        Zone("Slide", 692, 8, 26, 18).OnLayer(Layers.SlideZone).Tagged("SlideTrigger").With<SlideTrigger>();
    }

    void Breeze()
    {
        Station(722, 0, "Wind", "up, and against you");
        WindBox(744, 12, 12, 24, new(0, 1), 460);
        WindBox(776, 6, 20, 12, new(-1, 0), 110);
        WithArt(Shelf("Shelf", 758, 20, 12), "things/swing", 758, 20);
        things.Put("things/star-slice", X(758), Y(24), 0.36f).With<Sway>();
    }

    void Press()
    {
        Station(800, 0, "The press", "don't get caught");
        // Side 1 is the left jaw. The inner faces start at 816.5 and 831.5, 15 apart, and each jaw
        // moves in by 6.6, which leaves 1.8 between them.
        foreach (int side in new[] { 1, -1 })
            WithArt(Moving(Solid("Jaw", 824 - side * 10, 5, 5, 10), new(side * 6.6f, 0), 0.9f, 1.6f, 1), "things/press", 824 - side * 10, 5, flip: side < 0);
        // The lid's underside starts at 14 and comes down 12.5, to 1.5 above the ground.
        WithArt(Moving(Solid("Lid", 856, 16, 12, 4), new(0, -12.5f), 1.2f, 1.4f), "things/weight", 856, 16);
        back.Band("things/rope", $"M{X(852)} {Y(60)}V{Y(18)}", 0.3f);
        back.Band("things/rope", $"M{X(860)} {Y(60)}V{Y(18)}", 0.3f);
    }

    void SecondGround()
    {
        Station(874, 0, "Two grounds", "touch the blue light");
        Gate(884, true);
        Gate(947, false);
        // This floor covers 877 to 953 with its top at 0, level beneath the hill on the first
        // ground. It reaches past both gates, at 884 and 947, so there is a floor to stand on
        // wherever the ground changes.
        Solid("Second ground", 915, -1, 76, 2, Layers.SecondaryGround).With<GroundFXInfo>(g => g.type = "Stone");
        things.Band("ground/top", $"M{X(888)} {Y(0)}H{X(943)}", 0.35f);
    }

    void Gate(float x, bool second)
    {
        // The way in is a small box between heights 7 and 11, which one can walk beneath. The way
        // back reaches from 0 to 40, across the path.
        var gate = Zone("Light", x, second ? 9 : 20, second ? 3 : 2, second ? 4 : 40).With<SendsToOtherGround>(g => g.second = second);
        if (!second) return;
        back.Put("things/glow", X(x), Y(8), 0.9f).Get<SpriteRenderer>().color = Color.Hex("#7ab8ff");
        front.Put("things/lantern", X(x), Y(11), 0.4f).With<Sway>().Get<SpriteRenderer>().color = Color.Hex("#9fd0ff");
    }

    void UpsideDown()
    {
        Station(958, 0, "Upside down", "the other way up");
        Solid("Roof", 980, 26, 36, 4).With<GroundFXInfo>(g => g.type = "Wood");
        things.Fill("ground/fill", things.Area($"M{X(962)} {Y(28)}H{X(998)}V{Y(24)}H{X(962)}Z"));
        things.Band("ground/top", $"M{X(998)} {Y(24)}H{X(962)}");
        Zone("Upside down", 980, 12, 26, 24).With<UpsideDownZone>();
    }

    void Exceptions()
    {
        Station(1006, 0, "Exceptions", "no ground, no wall");
        Crate(1018, GroundTags.NoGround);
        Crate(1030, GroundTags.NotWall);
    }

    void Crate(float x, string tag) => WithArt(Solid("Crate", x, 2, 4, 4).Tagged(tag), "things/crate", x, 2);
}
