using static Brondelix.Content.LevelPart;

namespace Brondelix.Content;

/// The view from the Great Tree: night falls over the orchard, and at last all its lanterns come on, row after row.
/// It hangs close behind the heroes and moves with the camera. Places are in units from the middle of the widest view.
public sealed class NightView
{
    const float Depth = 24, HalfWidth = 150;                    // units that the view lies behind the heroes; units from its middle to either end
    const float HillWidth = 40, HillSwell = 1.5f;               // units: width of a hill's drawing, and how far its crest swells up and down
    const float LightSpreadSpeed = 55;                          // units a second at which the light runs outward

    // Rows of hills from far to near: height in units, size of their trees, and share of the camera's movement that they follow.
    static readonly (float y, float size, float share, string color)[] rows =
        [(-11, 0.4f, 0.96f, "#84468e"), (-17, 0.6f, 0.92f, "#603882"), (-26, 0.9f, 0.86f, "#4e3278"), (-39, 1.4f, 0.78f, "#32265e"),
            (-56, 2.1f, 0.68f, "#211a48")];

    readonly Vector2 middle;
    readonly WakingScenery lights;
    readonly SceneObject view;
    readonly List<EngineObject> fading = new();
    readonly Random random = new(7);

    /// `x` and `y` are the middle of the widest view.
    public NightView(float x, float y)
    {
        (middle, lights) = (World(x, y), new("The orchard's lights", x, y, ""));
        view = lights.Hold(Place("View"));
        Sky();
        for (int row = 0; row < rows.Length; row++) Row(row);
        lights.Show(SkyLanterns(Layer("Air", 0.85f, Depth - 3)), 2);
        Nightfall = Place("Nightfall").Add<SpriteFadingActivable>(f => (f.references, f.targetAlpha, f.fadeDuration) = ([.. fading], 1, 1.6f));
        Appear = view.SwitchedOn();
    }

    /// Shows the view. Activate it before `Nightfall`, and deactivate it only after the night has faded away.
    public Activable Appear { get; }
    public Activable Nightfall { get; }
    public Activable LightUp => lights.WakeUp;

    void Sky()
    {
        var sky = Layer("Sky", 1, Depth);
        Piece(sky, "greattree/night", 0, 0).Scaled(2 * HalfWidth / 1.6f, 5.2f);
        for (int i = 0; i < 70; i++) Piece(sky, "orchard/sky/mote", RandomBetween(-HalfWidth, HalfWidth), RandomBetween(4, 60), RandomBetween(0.3f, 0.9f));
        Piece(sky, "greattree/moon", 76, 2, 2.2f);
    }

    void Row(int number)
    {
        var (y, size, share, shade) = rows[number];
        var (row, color) = (Layer("Row " + number, share, Depth - 0.4f * (number + 1)), Color.Hex(shade));
        float stretch = 1.4f + size, wide = HillWidth * stretch, first = -HalfWidth - RandomBetween(0, wide), high = 1 + size / 2;
        float Crest(float x) => y + HillSwell * high * MathF.Sin((x - first) / wide * MathF.Tau);

        if (number == 1) Town(row, 56, Crest(56) - 1.5f);
        for (float x = first; x < HalfWidth; x += wide) Piece(row, "greattree/hill", x + wide / 2, y, tint: color).Scaled(1.002f * stretch, high);
        for (float x = -HalfWidth; x < HalfWidth; x += size * RandomBetween(7, 15) + 2)
        {
            float foot = Crest(x) - size * RandomBetween(0.6f, 3), grown = size * RandomBetween(0.85f, 1.2f);
            Piece(row, "greattree/far-tree", x, foot, grown, Blend(color, Color.Hex("#1e2152"), 0.25f));
            lights.Pop(Piece(row, "greattree/far-tree-lit", x, foot, grown), 1 + MathF.Abs(x) / LightSpreadSpeed + 0.45f * (rows.Length - 1 - number), overshoot: 1.25f);
        }
    }

    void Town(SceneObject row, float x, float y)
    {
        Piece(row, "orchard/sky/4-can-town", x, y, 1.5f, Color.Hex("#b8a0d8"));
        lights.Pop(Piece(row, "orchard/things/glow", x, y + 5, 3.5f), 3.6f);
    }

    static SceneObject SkyLanterns(SceneObject air) => new SceneObject("Sky lanterns", air.Transform).At(0, -36).With<ParticleSystem>(p =>
    {
        (p.shape, p.shapeSize, p.inWorldSpace, p.rate, p.lifetime) = (ParticleShape.Box, new(1.4f * HalfWidth, 34, 0), false, 5, new(7, 11));
        (p.startSpeed, p.startSize, p.wander, p.wanderPeriod) = (new(3, 6), new(1.4f, 3), new(1.5f, 0.4f, 0), 4);
        (p.sprites, p.sizeOverLife) = ([Drawings.Art("orchard/things/lantern")], new(new CurveKey(0, 0), new(0.1f, 1), new(0.7f, 0.7f), new(1, 0)));
    });

    SceneObject Layer(string name, float share, float depth)
    {
        var layer = new SceneObject(name, view.Transform);
        layer.Transform.Position = (middle * (1 - share)).WithZ(depth);
        return layer.With<Parallax>(d => d.followShare = share);
    }

    SceneObject Piece(SceneObject layer, string art, float x, float y, float size = 1, Color? tint = null)
    {
        int number = layer.Transform.ChildCount;
        var piece = new SceneObject($"Piece {number}", layer.Transform).At(x, y, -0.002f * number).Scaled(size, size)
            .Drawn(art, (tint ?? Color.White).WithAlpha(0));
        fading.Add(piece.Get<SpriteRenderer>());
        return piece;
    }

    float RandomBetween(float least, float most) => Blend(least, most, random.NextSingle());
}
