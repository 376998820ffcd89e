using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The backdrop: a doorstep, the inside of a wall, and the room that the Digger fills.
public sealed partial class QuietPlease
{
    const string ArtWorld = "quiet";
    const float BookThickness = 6;              // units

    static readonly float[] wallTops = [62, 130];       // units: two rows of wall, because heroes see far up as they come in through the door

    static readonly GroundKit floor = GroundKit.Roots with { Jokes = [] };

    void Scenery()
    {
        ThirdWorld.SetLight(Start, 330);
        isDiggerListening.Then(Place("Hush").WithAmbience(Ambience.Listening).Object.SwitchedOn());
        Outside();
        Inside();
        Books();
        Signs();
    }

    // The doorstep, under the light of the Great Seed.
    static void Outside()
    {
        ThirdWorld.AddBackground((DoorX - Start) * PixelsPerUnit, seedX: 760, watchX: 300);
        ThirdWorld.AddRoots(Start - 60, DoorX - 20, _ => 0);
        ThirdWorld.AddRoof((-140, 44), (-40, 46), (20, 44), (DoorX + 20, 50));
        new Terrain(floor, deepest: 1500).Lay(Land([[(-90, 3), (-40, 0), (DoorX + 3, 0)]]));
        var wall = new Plane("Doorstep", 0.5f, true, ArtWorld);
        wall.AddRimLight("#9ff3dc", 0.5f, 3, -2);
        wall.Put("post", X(DoorX + 2), Y(90), 0.6f);
        wall.Put("post", X(DoorX + 2), Y(48), 0.5f);
        var step = new Plane("Skirting", 0.6f, true, ArtWorld);             // stands behind the floorboards, which hide the skirting's foot
        step.AddRimLight("#9ff3dc", 0.5f, 3, -2);
        step.Put("doorstep", X(DoorX + 1.5f), Y(-0.5f));
    }

    void Inside()
    {
        Plane laths = new("Laths", 9, true, ArtWorld), posts = new("Posts", 6, true, ArtWorld), things = new("On the wall", 4, true, ArtWorld);
        laths.AddMist("#16205c", 60, 800, 0.2f, 0.6f);
        posts.AddRimLight("#ffe0b0", 0.5f, -2, 2);
        things.AddRimLight("#ffe0b0", 0.5f, -2, 2);
        things.AddMist("#2a3a7c", 0, 1, 0.3f, 0.3f);
        const float lath = 40.25f;                  // units: width of a piece of wall; four pieces reach to the Digger's room
        foreach (float top in wallTops)
            for (int i = 0; i < 4; i++)
                laths.Put(i == 3 && top == wallTops[0] ? "wall/hole" : "wall/whole", X(DoorX + 3 + lath * i), Y(top),
                    0.8f).Transform.LocalScale *= new Vector3(lath / 48, 1, 1);
        // Through a hole above the gap, heroes see the face of the sleeping Digger.
        shownWhileAsleep.Add(At("Face", 194, 17, 14).Scaled(-1.25f, 1.25f).Shows(nameof(Digger), "Asleep"));
        var dark = new Plane("Dark behind the hole", 18, true);
        const float sheet = 64, wide = 44;          // width of the drawing in pixels; its width in the level in units
        dark.Put("sky/sheet", X(188), Y(36), 1)
            .Tuned<SpriteRenderer>(s => s.color = Color.Hex("#3a2440")).Transform.LocalScale *= new Vector3(wide * PixelsPerUnit / sheet,
                wide * PixelsPerUnit / sheet, 1);
        shownWhileAsleep.Add(dark.Root);
        foreach (float x in new[] { 74f, 116, 158, 203 }) posts.Put("post", X(x), Y(115), 0.7f).Transform.LocalScale *= new Vector3(1, 2, 1);
        foreach (var (art, x, y, size) in new[]
        {
            ("books-standing", 62f, 0f, 0.5f), ("stamp", 82, 18, 0.5f), ("cobweb", 76, 30, 0.6f), ("matchbox-bed", 96, 19, 0.42f),
            ("books-standing", 104, 6, 0.42f), ("books-standing", 131, 12, 0.44f),
            ("stamp", 142, 36, 0.5f), ("cobweb", 118, 42, 0.6f), ("matchbox-bed", 153, 31, 0.4f), ("books-standing", 160, 18, 0.4f), ("button", 177, 24, 0.5f),
        }) things.Put(art, X(x), Y(art == "books-standing" ? y - 2 : y), size);         // the feet of the books are hidden by what they stand on
        var boards = new Plane("Boards", 0.55f, true, ArtWorld);
        boards.AddRimLight("#ffe8c0", 0.45f, -2, 2);
        boards.Band("floor", $"M{X(DoorX + 3)} {Y(0)}H{X(212)}", step: 100);
        new Terrain(GroundKit.Roots, deepest: 1500).Lay(Land([[(RoomX - 50, 0), (RoomX + 50, 0)]]));
        FarScenery.ExtendWithColour(new("Under the boards", 0.95f, true), "#150f3a", Y(-3), journey: 400 * PixelsPerUnit);
    }

    // Piles of books and reels to walk on.
    static void Books()
    {
        var books = new Plane("Books", 0.5f, true, ArtWorld);
        books.AddRimLight("#ffe8c0", 0.45f, -2, 2);
        int number = 0;
        foreach (var (from, to, top) in new[]
        {
            (90f, 112f, 6f), (112, 134, 12), (134, 168, 18), (166, 183, 4), (182, 190, 18), (190, 198, 24), (198, 209, 30),
        })
            for (float y = top - BookThickness * MathF.Floor((top - 1) / BookThickness); y <= top; y += BookThickness)
            {
                float width = to - from;
                number++;
                if (width < 9) books.Put($"reel-{1 + number % 3}", X((from + to) / 2), Y(y), 0.5f * width / 7);
                else
                {
                    var (art, drawn) = width > 28 ? ("book-3", 34) : width > 18 ? ($"book-{1 + number % 2}", 22.5f) : ("book-4", 16f);
                    books.Put(art, X(from), Y(y)).Transform.LocalScale *= new Vector3(width / drawn, 1, 1);
                }
            }
    }

    // Signs that the Digger is listening: flames stand still, glow-worms shut their eyes, and no dust flies.
    void Signs()
    {
        foreach (float x in new[] { 56f, 80, 100, 122, 146, 166, 206 })
            PutListeningSign(Sign("GlowWorm", "glow-worm", "glow-worm-listening", 0.46f, rope: 30, sways: 8), x, FloorAt(x) + 20);
        foreach (float x in new[] { 218f, 246, 276 })
            shownWhileAsleep.Add(PutListeningSign(Sign("GlowWorm", "glow-worm", "glow-worm-listening", 0.46f, rope: 30, sways: 8), x, RailY + 24));
        foreach (float x in new[] { 91.6f, 113.6f, 137, 165, 199.5f }) PutListeningSign(Sign("Candle", "candle", "candle-still", 0.42f, sways: 2), x, FloorAt(x));
        foreach (float x in new[] { 60f, 98, 136, 174 }) PutListeningSign(SnoringBreath(), x, FloorAt(x) + 12);
        shownWhileAsleep.Add(PutListeningSign(SnoringBreath(), 226, 40));
        foreach (var (x, y) in new[] { (58f, 27f), (100, 33), (128, 39), (160, 45) }) PutListeningSign(Crack(), x, y);
    }

    SceneObject Sign(string name, string snores, string listening, float size, float rope = 0, float sways = 0)
    {
        var sign = Template(name)
            .Child("Snores", o => o.At(0, 0, 0.45f).Scaled(size / 0.5f, size / 0.5f).Drawn($"{ArtWorld}/{snores}")
                .With<Sway>(s => (s.degrees, s.seconds) = (sways, 1.5f)))
            .Child("Listens", o => o.At(0, 0, 0.44f).Scaled(size / 0.5f, size / 0.5f).Drawn($"{ArtWorld}/{listening}").Off());
        if (rope > 0) sign.Child("Thread", o => o.At(0, 0, 0.46f).Scaled(0.3f, 1).Rope(rope));
        return ChangesWhileListening(sign, new ObjectClip("On", 0.1f).Switch("Snores", (0, false)).Switch("Listens", (0, true)), new ObjectClip("Off", 0.1f)
            .Switch("Snores", (0, true)).Switch("Listens", (0, false)));
    }

    // The Digger's snoring blows dust through every crack.
    SceneObject SnoringBreath() => ChangesWhileListening(Template("Breath").Child("Dust", o => o.At(-16, 0, -0.65f).Drawn($"{ArtWorld}/snore")),
        new ObjectClip("On", 0.1f).Switch("Dust", (0, false)),
        new ObjectClip("Off", 3).Switch("Dust", (0, true), (2.95f, false)).Place("Dust", (0, -22, -2), (3, 4, 3))
            .Tint("Dust", (0, Color.White.WithAlpha(0)), (0.5f, Color.White.WithAlpha(0.6f)), (2.2f, Color.White.WithAlpha(0.6f)),
                (2.95f, Color.White.WithAlpha(0))));

    SceneObject Crack() =>
        ChangesWhileListening(Template("Crack")
            .Child("Ray", o => o.At(0, 0, 3.5f)
                .With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art($"{ArtWorld}/crack-light"), FarScenery.Shine(0.45f)))),
        new ObjectClip("On", 0.1f).Switch("Ray", (0, false)), new ObjectClip("Off", 3).Switch("Ray", (0, true))
            .Scale("Ray", (0, 0.9f, 0.9f), (1.5f, 1.08f, 1), (3, 0.9f, 0.9f)));

    // Shows `on` while the Digger listens, and `off` while he snores.
    SceneObject ChangesWhileListening(SceneObject template, Clip on, Clip off)
    {
        template.WithOnOffClips(on, "", off, "");
        return template.Tuned<ClipPlayer>(p => (p.clip, p.autoplay) = (off, true));
    }

    SceneObject PutListeningSign(SceneObject template, float x, float y)
    {
        var thing = Put(template, x, y);
        if (thing.Get<ClipActivable>().Is(out var turns)) isDiggerListening.Then(turns);
        return thing;
    }
}
