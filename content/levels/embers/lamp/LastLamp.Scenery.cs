using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Scenery: kilns at night outside; inside, a theatre seen from behind the stage.
public sealed partial class LastLamp
{
    const float StageDoorX = 50, WallTop = 180;     // x of the wall with the stage door; height up to which walls are drawn, beyond what players see

    static readonly Material paintMaterial = new("Painted") { Name = "Painted day" };

    void Scenery()
    {
        FourthWorld.Background(160 * PixelsPerUnit, kilnX: 560);
        HouseFront();
        BackWall();
        Cellar();
        PaintedDay();
        Floors();
        Walls();
        FarBelow();
        DressingRooms();
        HungFlats();
        FlyLoft();
        FalseStage();
        StageHands();
        MrWormSeeksHisSeat();
        SetAmbience();
    }

    // A rectangle of one colour between two corners.
    static SceneObject ColorSheet(Plane plane, string color, float left, float bottom, float right, float top)
    {
        const float drawn = 64 / 40f;           // units: the drawing's size
        return plane.Put("sky/sheet", X((left + right) / 2), Y((bottom + top) / 2), 1).Scaled((right - left) / drawn, (top - bottom) / drawn)
            .Tuned<SpriteRenderer>(s => s.color = Color.Hex(color));
    }

    // Outside: playbills of 28 shows, each pasted over the last. The doorman asks for tickets.
    void HouseFront()
    {
        var wall = new Plane("Front wall", 9, true, "embers");
        wall.AddMist("#1a1848", Y(50), Y(0), 0.86f, 0.45f);
        wall.Fill("bricks/inside", wall.Area($"M{X(-52)} {Y(-3)}H{X(StageDoorX)}V{Y(WallTop)}H{X(-52)}Z"));
        var post = new Plane("Post that ends the wall", 8.9f, true);
        ColorSheet(post, "#2a2262", StageDoorX - 1, -3, StageDoorX + 3, WallTop);
        ColorSheet(post, "#4a4092", StageDoorX - 1, -3, StageDoorX - 0.4f, WallTop);
        ColorSheet(post, "#241c4e", -56, -6, -51, WallTop);         // the wall's other end faces the kilns
        ColorSheet(post, "#a8584a", -56, -6, -55.2f, WallTop);
        var door = new Plane("Stage door", 1.6f, true, "lamp");
        door.AddRimLight("#ffe9a0", 0.4f, 2, -2);
        door.Put("playbills", X(-12), Y(3), 0.56f);
        door.Put("stage-door", X(45), Y(0), 0.62f);
        door.PutCharacter("Guard", "Idle", X(36), Y(0), 1, flip: true);
        door.Put("cap", X(36.2f), Y(6.6f), 0.3f);
    }

    static void BackWall()
    {
        var back = new Plane("Back wall", 14, true, "embers");
        back.AddMist("#1b174a", Y(GridironY + 30), Y(GridironY - 10), 0.94f, 0.7f);
        back.AddLight(X(332), Y(GridironY - 6), 1100, "#ff9a78", 0.5f);       // the Moth's footlights shine up to the roof
        back.AddLight(X(219), Y(GridironY - 4), 700, "#ff9a78", 0.4f);
        // the back wall's left end is hidden behind the front wall
        back.Fill("bricks/inside", back.Area($"M{X(StageDoorX - 24)} {Y(WallTop + 60)}H{X(580)}V{Y(-40)}H{X(StageDoorX - 24)}Z"));
        var ropes = new Plane("Ropes behind", 12, true, "lamp");
        ropes.AddMist("#1a1848", 0, 1, 0.72f, 0.72f);
        var chance = new Random(14);
        for (float x = StageDoorX + 8; x < 262; x += 9 + 9 * chance.NextSingle())
            ropes.Band("rope", $"M{X(x)} {Y(WallTop)}V{Y(30 + 20 * chance.NextSingle())}", 0.2f);
    }

    static void Cellar()
    {
        var wall = new Plane("Cellar", 10, true);
        wall.AddMist("#4a3a80", Y(34), Y(0), 0, 0.45f);
        ColorSheet(wall, "#1b1440", 256, -1, 402, StageY - 1);
        var boards = new Plane("Boards from below", 1.4f, true, "lamp");
        // The Moth's stage props, stored under his stage.
        Plane store = new("Props", 7.4f, true, "lamp"), ropes = new("Ropes of the props", 7.6f, true, "lamp");
        foreach (var plane in new[] { store, ropes }) plane.AddMist("#1f1a52", 0, 1, 0.5f, 0.5f);
        foreach (var (art, x, y, size) in new[]
        {
            ("hamper", 279f, 0f, 0.5f), ("hamper", 289.5f, 0, 0.5f), ("hamper", 284, 7.5f, 0.5f), ("hats", 284.5f, 15, 0.5f),
            ("card-borrak", 299, 0, 0.56f), ("card-yestin", 305, 0, 0.52f), ("fanfare", 322, 9, 0.5f),
            ("hamper-open", 330, 0, 0.5f), ("hamper", 341, 0, 0.5f), ("applause-tin", 341, 7.5f, 0.5f), ("card-rasko", 349, 0, 0.5f),
            ("hamper", 384, 0, 0.5f), ("hamper", 394, 0, 0.5f), ("hats", 389, 7.5f, 0.5f),
        }) store.Put(art, X(x), Y(y), size);
        foreach (var (art, x, y, size) in new[]
        {
            ("moon-back", 313f, 25f, 0.42f), ("flat-cow", 338, 26, 0.4f), ("flat-sea", 370, 24, 0.42f), ("sandbag", 292, 30, 0.3f),
        })
        {
            ropes.Band("rope", $"M{X(x)} {Y(StageY)}V{Y(y)}", 0.16f);
            store.Put(art, X(x), Y(y), size);
        }
        boards.Band("boards-below", $"M{X(262)} {Y(StageY - 0.5f)}H{X(398)}", 0.5f);
    }

    // A day painted by somebody who has never been outside. Its colours show only where there is light.
    static void PaintedDay()
    {
        Plane cloth = new("Cloth", 3.2f, true, "lamp"), lit = new("Lit cloth", 3, true, "lamp");
        cloth.AddMist("#1c2060", 0, 1, 0.82f, 0.82f);
        const float left = 54, width = 107, size = width / 96;
        foreach (float x in new[] { left, left + width })
        {
            cloth.Put("backdrop", X(x), Y(45 * size), size);
            cloth.Put("backdrop-dots", X(x), Y(45 * size), size, alpha: 0.55f);
            lit.Put("backdrop", X(x), Y(45 * size), size, own: paintMaterial).With<LitPainting>(p => p.paint = paintMaterial);
        }
        var frame = new Plane("Frame of the cloth", 2.9f, true);
        ColorSheet(frame, "#2a2262", left - 2, -3, left + 1.5f, WallTop);
        ColorSheet(frame, "#4a4092", left + 1, -3, left + 1.5f, WallTop);
    }

    static void Floors()
    {
        var floor = new Plane("Floor", 0.4f, true, "theatre");
        var deep = new Plane("Under the floor", 0.7f, true);
        foreach (var (from, to, y) in new[] { (-140f, 70f, 0f), (104, 430, 0), (430, 560, GridironY) })
        {
            ColorSheet(deep, "#241b4a", from, y - 90, to, y - 7);
            floor.Band("front", $"M{X(from)} {Y(y)}H{X(to)}", 0.75f);
        }
        ColorSheet(deep, "#241b4a", 66, SawdustY - 90, 108, SawdustY - 3);
        var rubble = new Plane("Bricks under the floor", 0.68f, true, "embers");
        rubble.AddMist("#241b4a", 0, 1, 0.72f, 0.72f);
        rubble.Fill("bricks/inside", rubble.Area($"M{X(433)} {Y(GridironY - 7)}H{X(560)}V{Y(-20)}H{X(433)}Z"));
        new Plane("Sawdust", 0.5f, true, "lamp").Band("sawdust", $"M{X(70)} {Y(SawdustY)}H{X(104)}", 0.5f);
        foreach (var (from, to, y) in new[] { (-20f, 70f, 0f), (104, 430, 0), (430, 560, GridironY), (262, 399, StageY) })
            floor.Band("boards", $"M{X(from)} {Y(y)}H{X(to)}", 0.7f);
        floor.Band("boards", $"M{X(-140)} {Y(8)}L{X(-80)} {Y(4)}L{X(-20)} {Y(0)}", 0.7f);
        var grid = new Plane("Grid", 0.5f, true, "lamp");
        grid.Band("grid", $"M{X(250)} {Y(GridironY)}H{X(408)}", 0.5f);
        grid.Put("grid-end", X(408), Y(GridironY));
        grid.Band("grid", $"M{X(419)} {Y(56)}H{X(429)}", 0.5f);
        foreach (var (from, to) in new[] { (184f, TrapX - TrapWidth / 2), (TrapX + TrapWidth / 2, 250) })
            grid.Band("cardboard-stage", $"M{X(from)} {Y(GridironY)}H{X(to)}", 0.5f);
    }

    // Piles of laundry baskets and the walls of the theatre, too smooth to climb.
    static void Walls()
    {
        var hampers = new Plane("Hampers", 0.9f, true, "lamp");
        hampers.AddRimLight("#fff0a8", 0.4f, 3, 0);
        string[] tints = ["#ffffff", "#e0c8f0", "#ffd8d0", "#d0e8e8"];
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 3; column++)
                hampers.Put(row == 3 && column == 2 ? "hamper-lidless" : "hamper", X(143 + 10 * column), Y(7.5f * row), 0.5f, (row + column) % 2 == 1)
                    .Tuned<SpriteRenderer>(s => s.color = Color.Hex(tints[(3 * row + column) % tints.Length]));
        hampers.Put("flap", X(163), Y(0), 0.56f);

        var walls = new Plane("House walls", 0.8f, true);
        walls.AddRimLight("#ffe9a0", 0.5f, 2, 0);
        foreach (var (x, from, to) in new[] { (184f, 18f, WallTop), (204, 36, GridironY - BoardThickness), (260, 62, GridironY - BoardThickness), (400, 18, GridironY - BoardThickness) })
            ColorSheet(walls, "#2c2458", x - 2, from, x + 2, to);
        ColorSheet(walls, "#2c2458", 429, -1, 433, GridironY - 6);
        ColorSheet(walls, "#2c2458", HouseEnd - 1, GridironY, HouseEnd + 8, WallTop);
        ColorSheet(walls, "#2c2458", 397, StageY, 399, GridironY - BoardThickness); // this wall stands so far to the right that it hides none of the stage curtain during the fight with the Moth
        ColorSheet(walls, "#3a2c60", 262, StageY - 4, 398, StageY - 1);

        var outside = new Plane("End of the house", -0.4f, true, "embers");           // hides the boards, which go on behind it
        outside.AddMist("#1b174a", 0, 1, 0.8f, 0.8f);
        outside.Fill("bricks/inside", outside.Area($"M{X(HouseEnd + 3)} {Y(WallTop)}H{X(580)}V{Y(GridironY - 11.3f)}H{X(HouseEnd + 3)}Z"));

        // the laundry chute, and the bricks between it and the room below, where the lamps hang
        var under = new Plane("Under the chute", 0.7f, true, "embers");
        under.AddMist("#2c2458", 0, 1, 0.84f, 0.84f);
        under.Fill("bricks/inside", under.Area($"M{X(206)} {Y(73)}L{X(262)} {Y(44)}V{Y(36)}H{X(206)}Z"));
        var chute = new Plane("Chute", 0.6f, true, "theatre");
        chute.Band("boards", $"M{X(206)} {Y(73)}L{X(262)} {Y(44)}", 0.7f);
    }

    // From the gridiron, a floor high above the stage, players look down on the Moth. He practises bowing, alone, and applauds himself.
    static void FarBelow()
    {
        const float middle = 332, height = 79;
        Plane backing = new("Behind it", 4.2f, true), below = new("Far below", 4, true, "lamp");
        backing.Root.Transform.SetParent(below.Root.Transform);
        ColorSheet(backing, "#17143f", 262, 58, 398, GridironY);
        below.Put("stage-below", X(middle), Y(height), 1.3f).Transform.LocalScale *= new Vector3(1.06f, 0.76f, 1);
        var beside = new Plane("Walls beside him", 3.8f, true);
        beside.Root.Transform.SetParent(below.Root.Transform);
        foreach (float x in new[] { 264f, 396 }) ColorSheet(beside, "#2c2458", x - 4, 58, x + 4, GridironY - 2);
        below.PutCharacter("Moth", "Stunned", X(middle), Y(height), 0.55f);
        foreach (var (x, y, angle) in new[] { (9f, 9f, 14f), (-9, 10, -16) })
            below.Put("clap", X(middle + x), Y(height + y), 0.5f, angle: angle).Sways(degrees: 12, seconds: 0.3f);
        When(AnybodyIn(Zone("On the gridiron", 338, GridironY + 25, 200, 56))).Then(below.Root.SwitchedOn());
        CameraMarks.Shift(326, GridironY + 20, 190, new(0, -20, 0)).Tuned(s =>
        {
            // the camera shifts fast, because heroes cross the gridiron in six seconds
            (s.setExteriorZoneOnCenter, s.speedType) = (true, DistanceInterpolate_CameraTrigger.SpeedType.Fast_ONLY_SPECIAL_CASES);
            foreach (var zone in s.Object.GetAllBelow<BoxCollider>()) zone.size = zone.size with { Y = 60 };
        });
        var shaft = new Plane("Behind the shaft", 4.4f, true, "embers");
        shaft.AddMist("#1b174a", Y(GridironY), Y(10), 0.8f, 0.66f);
        shaft.Fill("bricks/inside", shaft.Area($"M{X(400.5f)} {Y(GridironY + 4)}H{X(432)}V{Y(-1)}H{X(400.5f)}Z"));
    }

    // Four dressing rooms behind the shaft's wall, one above the other. A creature stands in each.
    static void DressingRooms()
    {
        const float left = 436.5f, right = 452, high = 15;
        Plane rooms = new("Dressing rooms", 0.6f, true), things = new("In the dressing rooms", 0.55f, true, "lamp");
        things.AddRimLight("#ffe9a0", 0.4f, -1, 2);
        foreach (var (y, who, art, x, size) in new[]
        {
            (3f, "Guard", "hats", 447.5f, 0.4f), (25, "Snail", "piano", 447, 0.3f), (47, "Beetle", "flowers", 447.5f, 0.5f),
            (69, "Caller", "flat-cow", 446.5f, 0.3f),
        })
        {
            ColorSheet(rooms, "#1b1640", left - 1, y - 1, right + 1, y + high + 1);
            ColorSheet(rooms, "#6a4a7c", left, y, right, y + high);
            ColorSheet(rooms, "#8a5f84", left + 2, y, right - 2, y + high - 3);
            things.Put("stage-light", X((left + right) / 2), Y(y + high - 1), 0.18f);
            things.Put(art, X(x), Y(y), size);
            At("Who gets ready", left + 4.5f, y, 0.45f).Scaled(0.8f, 0.8f).Shows(who, "Idle");
        }
    }

    static void HungFlats()
    {
        var hung = new Plane("Hung up", 6, true, "lamp");
        hung.AddMist("#1a1848", 0, 1, 0.45f, 0.45f);
        foreach (var (art, x, y, size) in new[]
        {
            ("flat-cloud", 198f, 24f, 0.42f), ("sandbag", 206, 32, 0.3f), ("flat-house", 236, 0, 0.5f), ("flat-back", 276, 1, 0.5f),
            ("flat-back", 352, 1, 0.46f), ("flat-house", 366, 0, 0.44f),
            ("flat-cloud", 300, 142, 0.5f), ("flat-cow", 372, 136, 0.42f), ("sandbag", 330, 142, 0.34f), ("sandbag", 276, 138, 0.3f),
            ("flat-sea", 262, 128, 0.5f),
        }) hung.Put(art, X(x), Y(y), size);
    }

    // Scenery on its ropes, which may come down some day, and the galleries from which it is lowered.
    static void FlyLoft()
    {
        Plane galleries = new("Galleries", 12.4f, true, "lamp"), ropes = new("Ropes of the flies", 10.6f, true, "lamp"),
            flats = new("In the flies", 10.4f, true, "lamp"), lamps = new("Lamps of the flies", 10.2f, true, "lamp");
        galleries.AddMist("#1b174a", 0, 1, 0.62f, 0.62f);
        foreach (var plane in new[] { ropes, flats }) plane.AddMist("#2a2060", 0, 1, 0.5f, 0.5f);
        flats.AddRimLight("#ffb08a", 0.6f, 1, 3);                   // lit from below
        galleries.Band("grid", $"M{X(150)} {Y(GridironY + 17)}H{X(580)}", 0.6f, step: 100);
        foreach (var (art, x, top, size) in new[]
        {
            ("flat-cloud", 262f, 121f, 0.6f), ("flat-sea", 290, 113, 0.62f), ("moon-back", 316, 121, 0.4f), ("flat-cow", 372, 119, 0.6f),
            ("flat-cloud", 398, 112, 0.56f), ("flat-sea", 424, 120, 0.6f),
        })
        {
            foreach (int side in new[] { -1, 1 }) ropes.Band("rope", $"M{X(x + 4 * side)} {Y(WallTop)}V{Y(top)}", 0.14f, step: 100);
            flats.Put(art, X(x), Y(top), size);
        }
        foreach (float x in new[] { 276f, 344, 412 }) lamps.Put("stage-light", X(x), Y(GridironY + 14), 0.4f);
        foreach (var (x, end) in new[] { (408f, 117f), (436, 113) })
        {
            ropes.Band("rope", $"M{X(x)} {Y(WallTop)}V{Y(end)}", 0.16f, step: 100);
            flats.Put("sandbag", X(x), Y(end), 0.3f);
        }
    }

    // A small theatre of cardboard for the false ending, where heroes who bow fall through a trap.
    static void FalseStage()
    {
        const float left = 187, right = 251, high = GridironY + 27;
        Plane hangings = new("False curtain", 5.4f, true, "theatre"), frame = new("False frame", 5.2f, true);
        hangings.AddMist("#2a2060", 0, 1, 0.42f, 0.42f);
        hangings.Put("curtain", X(left + 1), Y(high), 0.6f);
        hangings.Put("curtain", X(right - 1), Y(high), 0.6f, flip: true);
        hangings.Put("pelmet", X((left + right) / 2), Y(high + 1), 0.68f);
        foreach (var (from, low, to, top) in new[]
        {
            (left - 2, GridironY - 2, left + 2, high), (right - 2, GridironY - 2, right + 2, high), (left - 4, high, right + 4, high + 4),
        })
        {
            ColorSheet(frame, "#3a2450", from - 0.5f, low - 0.5f, to + 0.5f, top + 0.5f);
            ColorSheet(frame, "#a8766a", from, low, to, top);
            ColorSheet(frame, "#c8968a", from, top - 0.8f, to, top);
        }
    }

    // Old foes work here now. Most of them carry something to and fro.
    static void StageHands()
    {
        var hands = new Plane("Stage hands", 1.9f, true, "lamp");
        hands.AddRimLight("#ffe9a0", 0.4f, 2, -2);
        PacingStageHand(hands, "Porter", 173, 179.5f, 0, 0.8f, seconds: 5, ("piano", 0.6f, 7.8f, 0.5f, -4));
        hands.PutCharacter("Lurker", "Idle", X(24), Y(0), 0.9f);
        PacingStageHand(hands, "Roller", 352, 378, 0, 1, seconds: 5.5f, ("carpet", 4.6f, 0.2f, 0.45f, 0));
        PacingStageHand(hands, "Snail", 386, 397, 0, 1, seconds: 8);
        PacingStageHand(hands, "Beetle", 280, 322, GridironY, 0.9f, seconds: 6, ("bucket", 3.4f, 1.2f, 0.7f, 0));
        PacingStageHand(hands, "Wasp", 140, 157, 34, 0.9f, seconds: 3, ("usher-lamp", 1.8f, 1.6f, 0.4f, 0)); // the wasp shows people to their seats
        hands.PutCharacter("Thistle", "Idle", X(258), Y(0), 1, flip: true);                                  // a beam has cut off the thistle's shadow, and the thistle sews the shadow on again
        hands.Put("sewn-shadow", X(249), Y(0.3f), 0.5f);
        hands.Put("needle", X(255), Y(1.4f), 0.4f).With<Sway>(s => (s.degrees, s.seconds, s.bobHeight) = (24, 0.9f, 0.8f));
    }

    // A worker who goes to and fro with loads. `art` is the drawing of a load. `ahead` and `up` are its place:
    // units ahead of the worker, and units above his feet.
    static void PacingStageHand(Plane hands, string who, float from, float to, float y, float size, float seconds,
        params (string art, float ahead, float up, float size, float angle)[] loads)
    {
        const float turns = 0.25f;                  // seconds
        var walker = hands.PutCharacter(who, "Run", X(from), Y(y), size);
        foreach (var (art, ahead, up, its, angle) in loads)
            walker.Child("Load", o => o.At(ahead / size, up / size, -0.02f).Turned(angle).Scaled(2 * its / size, 2 * its / size)
                .Drawn("lamp/" + art));
        var home = walker.Transform.LocalPosition;
        float back = seconds + turns, end = 2 * back;
        walker.With<Tavik.Visual.RestsUnseen>().With<ClipPlayer>(p => p.clip = new ObjectClip("Paces", end, true)
            .Place("", (0, home.X, home.Y), (seconds, home.X + to - from, home.Y), (back, home.X + to - from, home.Y),
                (back + seconds, home.X, home.Y), (end, home.X, home.Y))
            .Scale("", (0, size, size), (seconds, size, size), (back, -size, size), (back + seconds, -size, size), (end, size, size)));
    }

    // Mr Worm has a ticket for row 7, seat 7, and everybody sends him on.
    static void MrWormSeeksHisSeat()
    {
        foreach (var (x, y, side) in new[] { (29f, 0f, 1), (181, 0, -1), (276, 0, 1), (288, GridironY, -1), (317, StageY + 12, 1) })
            Place("Mr Worm", World(x, y).X, World(x, y).Y, 1.2f).Scaled(side, 1)
                .Child("Worm", worm => worm.Drawn("orchard/worm/body").Child("Face", o => o.At(0, 0, -0.01f).Drawn("orchard/worm/content"))
                .Child("Glasses", o => o.At(0, 0, -0.02f).Drawn("lamp/opera-glasses")).Sways(degrees: 5, seconds: 1.7f))
                    .Child("Ticket", o => o.At(2.4f, 2.6f, -0.03f).Scaled(0.8f, 0.8f).Drawn("lamp/ticket").Sways(degrees: 14, seconds: 0.8f));
    }

    static void SetAmbience()
    {
        Ambience.SetForLevel(Ambience.Backstage);
        BrightenHeroes(-200, 600);
    }
}
