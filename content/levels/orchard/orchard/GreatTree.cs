using static Brondelix.Content.LevelPart;

namespace Brondelix.Content;

/// How the Great Tree looks, asleep and waking. Each of its three storeys wakes light by light; then the crown does.
public sealed class GreatTree
{
    public const float TrunkX = 895, TrunkFootY = 35.5f;

    const float TrunkDepth = 3.6f, LightSpreadSpeed = 26;       // units behind the heroes; units a second at which the light spreads

    static readonly Color[] berryColors = [Color.Hex("#fff0a8"), Color.Hex("#ffb4a0"), Color.Hex("#fff0a8"), Color.Hex("#b8f4d0"), Color.Hex("#ffc8f0")];
    static readonly Color unlit = Color.Hex("#54448c");

    readonly Plane ropes;
    readonly Random random = new(24);
    readonly (WakingScenery lights, Vector2 source)[] storeys;
    readonly WakingScenery crown = new("Crown", TrunkX, 90, "Tree_Crown");
    int pieceCount;

    /// `lanterns` are the places from which the storeys light up, the lowest first.
    public GreatTree(Plane ropes, (float x, float y)[] lanterns)
    {
        this.ropes = ropes;
        storeys = [.. lanterns.Select(at => (new WakingScenery("Storey", at.x, at.y, "Tree_Wake"), new Vector2(at.x, at.y)))];
        var wood = new Plane("Great Tree", TrunkDepth, true, "greattree");
        wood.AddRimLight("#ffb98c", 0.6f, -3, -2);
        wood.AddMist("#241a52", 0, 1, 0.35f, 0.35f);            // darker than the heroes who climb in front of it
        wood.Put("trunk", X(TrunkX), Y(TrunkFootY));
        Storeys();
        Dome();
    }

    public Activable WakeStorey(int number) => storeys[number].lights.WakeUp;
    public Activable WakeCrown => crown.WakeUp;

    void Storeys()
    {
        foreach (var (storey, y) in new[] { (0, 51f), (1, 67.5f), (2, 84f) })
        {
            var (lights, source) = storeys[storey];
            float When(Vector2 place) => 0.3f + Vector2.Distance(place, source) / LightSpreadSpeed;

            Warmth(lights, new(TrunkX, y + 3), 5.5f, When(new(TrunkX, y)));
            Garland(lights, new(TrunkX - 12, y + 3), new(TrunkX + 12, y + 1.5f), 2.4f, When);
            Garland(lights, new(TrunkX - 12, y + 11), new(TrunkX + 12, y + 12.5f), 2.4f, When);
        }
        foreach (var (storey, x, y) in new[] { (0, 889f, 50.5f), (0, 901.5f, 60), (1, 888.5f, 70), (2, 888.5f, 90.5f) })
        {
            Piece("greattree/window", new(x, y), TrunkDepth - 0.2f, 0.8f);
            storeys[storey].lights.FadeIn(Piece("greattree/window-lit", new(x, y), TrunkDepth - 0.2f, 0.8f), 1.2f, 0.15f);
        }
        foreach (var (storey, x, y) in new[] { (0, 862f, 46f), (0, 929, 56), (1, 861, 66), (1, 930, 76), (2, 860, 86) })
            Leaves(storeys[storey].lights, new(x, y + 1.5f), 3, 0.66f, 0.4f + Vector2.Distance(new(x, y), storeys[storey].source) / LightSpreadSpeed);
    }

    // The tree's crown: four arches of leaves, one in front of the other, and garlands.
    void Dome()
    {
        Vector2 heart = new(TrunkX, 100);
        float When(Vector2 place) => 0.4f + Vector2.Distance(place, heart) / LightSpreadSpeed;

        foreach (var (wide, high, count, depth, shade) in new[]
        {
            (60f, 44f, 9, 4.6f, 0.9f), (52, 31, 7, 4.4f, 0.6f), (24, 26, 3, 4.2f, 0.45f), (40, 24, 6, 2.4f, 0),
        })
            for (int i = 0; i < count; i++)
            {
                var place = heart + new Vector2(wide, high) * Angles.ToDirection(Blend(17, 163, i / (count - 1f)));
                Leaves(crown, place, depth, 1.35f + 0.35f * random.NextSingle(), When(place), shade);
            }
        foreach (int side in new[] { -1, 1 })
        {
            Garland(crown, new(TrunkX + side * 11, 110), new(TrunkX + side * 38, 104), 4, When);
            Garland(crown, new(TrunkX + side * 38, 104), new(TrunkX + side * 66, 104), 6, When);
            foreach (var (away, top, y) in new[] { (17, 120, 113), (34, 114, 99), (45, 106, 96), (70, 110, 102) })
                Lantern(new(TrunkX + side * away, y), top, When(new(TrunkX + side * away, y)));
        }
        Warmth(crown, heart, 9, 0.3f);
        var petals = EngineObject.Copy(Effects.Leaves(120, 7)).At(TrunkX, World(0, 112).Y, -0.9f);
        crown.Show(petals.Tuned<ParticleSystem>(p => (p.sprites, p.prewarmed) = ([Drawings.Art("effects/bit-yestin")], false)), 1.2f);
    }

    void Leaves(WakingScenery lights, Vector2 place, float depth, float size, float time, float shade = 0.2f)
    {
        float lean = (TrunkX - place.X) * 0.35f, side = random.Next(2) * 2 - 1;
        Piece("greattree/leaves", place, depth, size).Scaled(side * size, size).Turned(lean);
        var lit = Piece("greattree/leaves-lit", place, depth, size).Scaled(side * size, size).Turned(lean);
        lights.FadeIn(lit.Tuned<SpriteRenderer>(s => s.color = Blend(Color.White, Color.Hex("#6c68b4"), shade)), time);
    }

    void Garland(WakingScenery lights, Vector2 from, Vector2 to, float sag, Func<Vector2, float> when)
    {
        const float apart = 3.4f;                               // units between two berries
        var low = (from + to) / 2 - 2 * sag * Vector2.UnitY;
        ropes.Band("things/rope", $"M{X(from.X)} {Y(from.Y)}Q{X(low.X)} {Y(low.Y)} {X(to.X)} {Y(to.Y)}", 0.11f);
        int count = (int)(Vector2.Distance(from, to) / apart);
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count;
            var place = Blend(Blend(from, low, share), Blend(low, to, share), share);
            var berry = Piece("finds/bulb", place, 2, 0.75f).Tuned<SpriteRenderer>(s => s.color = unlit);
            lights.Tint(berry, when(place), berryColors[pieceCount % berryColors.Length]);
            lights.Pop(Glow(place - Vector2.UnitY, 2.2f, 0.7f), when(place), overshoot: 2.2f);
        }
    }

    void Lantern(Vector2 place, float ropeFrom, float time)
    {
        ropes.Band("things/rope", $"M{X(place.X)} {Y(ropeFrom)}V{Y(place.Y)}", 0.14f);
        crown.Tint(Piece("orchard/things/lantern", place, 2, 1.05f).Tuned<SpriteRenderer>(s => s.color = unlit).Sways(3, 4), time, Color.White);
        crown.Pop(Glow(place - 3.6f * Vector2.UnitY, 2.2f, 2), time, overshoot: 1.8f);
    }

    // Light on the bark.
    void Warmth(WakingScenery lights, Vector2 place, float size, float time) =>
        lights.FadeIn(Glow(place, TrunkDepth - 0.1f, size).Tuned<SpriteRenderer>(s => s.color = Color.Hex("#ff8a3c").WithAlpha(0.36f)), time, 1.5f);

    SceneObject Piece(string art, Vector2 place, float depth, float size) => At(Path.GetFileName(art), place, depth, size).Drawn(art);
    SceneObject Glow(Vector2 place, float depth, float size) => At("Glow", place, depth, size).Glows();

    // Puts each piece a little closer to the camera than the one before.
    SceneObject At(string name, Vector2 place, float depth, float size) => Place(name, place.X, World(0, place.Y).Y, depth - 0.0002f * pieceCount++)
        .Scaled(size, size);
}
