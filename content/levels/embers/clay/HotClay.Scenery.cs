/*
 * Draws the level's backdrop, terrain art, kiln interior and tower windows. Scenery calls the
 * other builders, and it alone switches between the ember background and the night seen from the
 * roofs. Positions build on constants shared with the rest of the class, such as ChimneyX,
 * KilnWallX and RoofHeight, so the art follows when these change. Planes take coordinates
 * converted by X and Y, while At and Put take plain level units.
 */
namespace Brondelix.Content;

// Scenery: the night, the inside of the kiln, its rooms, and its towers under the stars.
public sealed partial class HotClay
{
    const float JourneyLength = (End - Start) * PixelsPerUnit;

    /// <summary>
    /// A changed copy made by `with`, so GroundKit.Embers itself keeps its rim, plants and jokes
    /// for the ordinary ground.
    /// </summary>
    static readonly GroundKit tower = GroundKit.Embers with { World = "clay/tower", DepthColor = "#120a24", RimColor = null, Plants = [], Jokes = [], DeepThings = [] };

    void Scenery()
    {
        FourthWorld.SetLight(Start, End);
        FourthWorld.Background(JourneyLength, kilnX: 1260, towards: (Start, 700));
        var above = FourthWorld.BackgroundFromRoofs(JourneyLength);
        // Zones are centred on their point: this one covers heights 150 to 450, the next one 68 to
        // 124. In the gap between them the present background stays, so a hero hovering at one
        // height can't make it flicker.
        When(Reached(Zone("High up", 880, 300, 300, 300))).Then(above, stays: true);
        When(Reached(Zone("Down again", 740, 96, 60, 56))).ThenOff(above, stays: true);
        new Terrain(GroundKit.Embers).Lay(ground);
        TowersUnderTheStars();
        FourthWorld.Sparkle(Start - 50, End + 50, 60, 200);
        InsideTheKiln();
        OldPier();
        new Plane("Sign", 1.1f, true, "clay").Put("sign-cold", X(383.5f), Y(67), 0.5f);        // before the first guards
        var racks = new Plane("Drying racks", 1.1f, true, "clay");
        racks.AddMist("#52282c", 0, 1, 0.5f, 0.5f);             // nobody can stand on the racks, so they recede into the dusk
        foreach (float x in new[] { 405f, 438 }) racks.Put("drying-rack", X(x), Y(66.8f));
        foreach (float x in new[] { 798f, 866, 1022 }) At("dormer", x, RoofHeight - 0.2f, 1.1f).Drawn("clay/dormer");
    }

    // The towers whose roofs heroes cross. In some of their windows, neighbours sleep or look out.
    void TowersUnderTheStars()
    {
        var towers = new Terrain(tower);
        towers.Earth.AddMist(tower.DepthColor, Y(RoofHeight - 6), Y(RoofHeight - 60), 0.1f, 0.9f);
        towers.Lay(roofs);
        var windows = new Plane("Tower windows", 0.33f, true, "clay");
        foreach (var (x, y, who) in new[]
        {
            (797f, 181f, ""), (829, 183, "folk/owl-woken"), (868, 182, "folk/gooseberry-asleep"), (879, 174, ""), (948, 182, ""),
            (976, 180, "folk/peas"), (1004, 182, ""),
        })
        {
            windows.Put("tower-window", X(x), Y(y));
            // Depth 0.2 puts the tenant in front of the window plane at 0.33.
            if (who != "") At("Tenant", x, y - 1.9f, 0.2f).Scaled(0.5f, 0.5f).Drawn(who);
        }
    }

    void InsideTheKiln()
    {
        const float piece = 28;
        Plane shaft = new("Shaft", 1.6f, true, "clay"), glow = new("Glow in the kiln", 1.5f, true), wall = new("Kiln wall", 0.33f, true, "clay"),
            rooms = new("Rooms", 0.2f, true, "clay");
        for (float y = RoofHeight; y > 60; y -= piece) shaft.Put("shaft", X(ChimneyX - 15), Y(y));
        glow.Put("things/glow", X(ChimneyX), Y(66), 5, own: FarScenery.Shine(0.5f));
        // Pieces sit every 14 units, at 93, 107 and so on up to 219.
        for (float y = 79 + piece / 2; y < 220; y += piece / 2) wall.Put("shaft-wall", X(ChimneyX - 20), Y(y));
        // The bricks begin one unit right of KilnWallX, where the two units wide solid of the
        // glazed wall ends.
        wall.Fill("wall-brick", wall.Area($"M{X(KilnWallX + 1)} {Y(163)}H{X(1100)}V{Y(-60)}H{X(KilnWallX + 1)}Z"));
        foreach (var (x, y, who, size) in new[]
        {
            (787f, 84f, "cook", 0.38f), (800, 84, "", 0), (787, 112, "folk/peas", 0.4f), (800, 112, "folk/gooseberry-asleep", 0.4f),
            (787, 140, "folk/owl-woken", 0.36f), (800, 140, "cook", 0.38f),
        }) Room(rooms, x, y, who, size);
        // Pipes run halfway between the rows of rooms: 98 lies between 84 and 112.
        foreach (float y in new[] { 98f, 126, 154 }) rooms.Band("pipework", $"M{X(KilnWallX + 2)} {Y(y + 1)}H{X(KilnWallX + 60)}", 0.4f, step: 100);
        rooms.Put("valve", X(793.5f), Y(98));
        Put(Template("Bath house").Child("Window", o => o.At(0, 0, 0.25f).Drawn("clay/window-wide"))
            .Child(MrWorm.In("towel"), o => o.At(-3, -1.6f, 0.2f)).Child("Cup", o => o.At(-3, -3.6f, 0.15f).Drawn("orchard/worm/tub"))
            .Child("Sill", o => o.At(0, 0, 0.1f).Drawn("clay/window-sill-wide")), 793.5f, 165);
    }

    // A room in the thick wall. Its tenant minds the noise.
    static void Room(Plane rooms, float x, float y, string who, float size)
    {
        rooms.Put("window-round", X(x), Y(y));
        if (who == "cook") rooms.Put(who, X(x), Y(y - 0.4f), size);
        else if (who != "") At("Tenant", x, y - 2.6f, 0.15f).Scaled(2 * size, 2 * size).Drawn(who);
        // A tenant other than the cook is an object at depth 0.15, in front of the rooms' plane at
        // 0.2. Its sill must be nearer still, at 0.12, to cover it.
        if (who == "cook" || who == "") rooms.Put("window-sill", X(x), Y(y));
        else At("Sill", x, y, 0.12f).Drawn("clay/window-sill");
    }

    void OldPier()
    {
        // Only the drawing: the solid pier is made in SidewaysColumns with the same middle and
        // width, so move both together.
        Brickwork("Pier", 230, 4, from: 47, to: 130);
        new Plane("Pier's foot", 0.34f, true, "clay").Put("pier-foot", X(230), Y(45));
    }

    // A brick wall that hangs in the air. Both its sides are coated with glaze.
    static void Brickwork(string name, float x, float width, float from, float to)
    {
        float left = x - width / 2, right = x + width / 2;
        var bricks = new Plane(name, 0.36f, true, "clay");
        bricks.Fill("wall-brick", bricks.Area($"M{X(left)} {Y(to)}H{X(right)}V{Y(from)}H{X(left)}Z"), 0.25f);
        var glaze = new Plane(name + "'s glaze", 0.35f, true, FourthWorld.World);
        // The path's direction decides which way the glaze faces, as in GlazedWall: upwards for
        // the left side, downwards for the right.
        glaze.Band("works/glaze", $"M{X(left)} {Y(from)}V{Y(to)}", 0.3f);
        glaze.Band("works/glaze", $"M{X(right)} {Y(to)}V{Y(from)}", 0.3f);
    }
}
