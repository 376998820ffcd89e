/*
 * Registers the scene TextShow, which Make builds from back to front: camera, sky, orchard,
 * drifting particles, the sign, and then two canvases with greetings and a gauge. The movement
 * comes from looping clips that find their targets by object name, so those names are part of the
 * wiring. Orchard draws scenery only and needs no other step before it, which lets the menu
 * gallery use it as a backdrop.
 */
using Tavik.Visual;

namespace Brondelix.Content;

/// An evening in the orchard for trying out texts and particles: greetings in six languages, fireflies, leaves, dust, a trail.
public sealed class TextShow : ContentPart
{
    static readonly Color ink = Color.Hex("#573a6b"), plum = Color.Hex("#2a1b42"), gold = Color.Hex("#ffcf4e"), crimson = Color.Hex("#d04a5e");

    /// <summary>
    /// Each entry becomes one tag, placed by its index, two to a row. The language serves both as
    /// the object's name and as the small heading.
    /// </summary>
    static readonly (string language, string line)[] greetings =
    [
        ("English", "The lanterns are lit: come out and play!"),
        ("Français", "Les lanternes sont allumées : venez jouer !"),
        ("Русский", "Фонари уже зажглись, выходите играть!"),
        ("日本語", "灯りがともったよ。さあ、遊びにおいで！"),
        ("한국어", "등불이 켜졌어요. 나와서 함께 놀아요!"),
        ("简体中文", "灯笼都点亮了，快出来一起玩吧！"),
    ];

    public override void Add(Pack pack) => pack.Scene("TextShow", Make);

    public static void Make()
    {
        // Distance and angle are taken from Plane, which also lays out the trees; other values
        // here would make the painted layers miss the view.
        Place("Camera", 0, 0, Plane.CameraZ).Tagged("MainCamera")
            .With<Camera>(c => (c.fieldOfView, c.far) = (Plane.FieldOfView, 5000))
            .With<RenderFinalComposition>();
        FarScenery.Sky();
        Orchard();
        Air();
        Place("Sign", 0, 17, -2).With<Text>(t => (t.text, t.size, t.color, t.outlineColor, t.outlineWidth) = ("Brondelix", 9, gold, plum, 0.09f));
        Tags();
        Gauge();
    }

    // Draws the orchard wider than a normal screen, for wide windows.
    internal static void Orchard()
    {
        var trees = new Plane("Trees", 100);
        trees.AddMist("#ffb48c", 500, 830, 0.05f, 0.4f);
        trees.Put("trees/far-1", 170, 900, 0.6f);
        trees.Put("trees/far-2", 1760, 900, 0.6f, flip: true);
        // Three meadows at steps of 1920, so that the ground picture goes on to the left and right
        // of the middle one.
        foreach (float x in new[] { -1920f, 0, 1920 }) trees.Put("sky/6-meadow", x, 745, 1);

        var crown = new Plane("Crown", 3);
        crown.AddMist("#18134a", 0, 230, 0.8f, 0);
        crown.AddRimLight("#ffb07a", 0.8f, 1, 3);
        foreach (float x in new[] { -450f, 230, 960, 1640, 2350 }) crown.Put("trees/canopy", x, -110, 0.62f);
        foreach (float x in new[] { 250f, 1670 })
        {
            // The glow is put before the lantern and gets no Sway, so it stays still while the
            // lantern swings.
            crown.Put("things/glow", x, 250, 1);
            crown.Put("things/lantern", x, 180).With<Sway>();
        }

        // The ground runs from -900 to 2800 and varies by only 10 in height, which keeps it nearly
        // level.
        new Terrain(GroundKit.Orchard).Lay(new Ground([(-900, 980), (400, 990), (1500, 984), (2800, 980)]));
    }

    static void Air()
    {
        EngineObject.Copy(Effects.Leaves(100)).At(0, 26, -1);
        EngineObject.Copy(Effects.Fireflies(100, 36)).At(0, -4, -1);
        // Looping is switched on for this copy, not for the effect it was copied from.
        var dust = EngineObject.Copy(Effects.Dust()).At(40, -22.2f, -1).Get<ParticleSystem>();
        (dust.loops, dust.duration) = (true, 1.2f);

        // A light that flies around the sign and leaves a trail.
        var round = new ObjectClip("Round", 4, true).Place("Light", (0, -30, 17), (1, 0, 9), (2, 30, 17), (3, 0, 24), (4, -30, 17));
        // The clip looks for a child called "Light", so the name must match the one in Place. The
        // light crosses the middle at height 9 after one second and at 24 after three, passing
        // below and above the sign at 17. First and last keys are equal, so the loop closes
        // without a jump.
        Place("Round", 0, 0, -3).With<ClipPlayer>(p => p.clip = round).Child("Light", o => o
            .With<SpriteRenderer>(s => s.sprite = Drawings.Art("orchard/things/pip"))
            .With<TrailRenderer>(t =>
            {
                (t.time, t.width, t.widthAlong) = (1.3f, 0.9f, Curve.Line(0, 1, 1, 0));
                // The last colour ends in 00, its alpha, so the tail fades out while it also
                // narrows to nothing.
                t.color = new(new(0, Color.Hex("#fff6b0")), new(0.4f, gold), new(1, Color.Hex("#ee8a2e00")));
            }));
    }

    static void Tags()
    {
        var canvas = Place("Tags").With<Canvas>().With<CanvasScaler>();
        for (int i = 0; i < greetings.Length; i++)
        {
            var (language, line) = greetings[i];
            // i / 2 is a whole-number division and gives the row: 0, 0, 1, 1, 2, 2. Tag 3 thus
            // lands at (220, 30 - 126) = (220, -96). Writing i * 126 / 2 instead would put the two
            // tags of a row at different heights.
            var at = new Vector2(i % 2 == 0 ? -220 : 220, 30 - i / 2 * 126);
            canvas.Child(language, tag => tag
                .With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, at).Size = new(426, 122))
                .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/tag"), ImageKind.Sliced))
                .Child("Language", o => o
                    .With<CanvasRect>(r => r.AnchorAt(0, 1, new(66, -20)).Size = new(300, 20))
                    .With<Text>(t => (t.text, t.size, t.color, t.outlineWidth, t.side) = (language, 16, crimson, 0, TextAlignment.Left)))
                .Child("Line", o => o
                    .With<CanvasRect>(r => (r.FillParent().OffsetMin, r.OffsetMax) = (new(66, 24), new(-24, -42)))
                    .With<Text>(t =>
                    {
                        (t.text, t.size, t.color) = (line, 23, ink);
                        (t.outlineWidth, t.side, t.smallestSize) = (0, TextAlignment.Left, 12);
                    })));
        }
    }

    // A row that is as wide as its contents, with a bar that fills up again and again.
    static void Gauge()
    {
        // The path follows the object names from Gauge downwards, so renaming Row, Bar or Juice
        // stops the bar. It fills in 2.2 seconds, stays full until 3 and starts again from 0. The
        // juice must be of the Filled kind for fillAmount to show.
        var fill = new ObjectClip("Fill", 3, true).Field<Image>("Row/Bar/Juice", "fillAmount", (0, 0), (2.2f, 1), (3, 1));
        // The row leaves its children their own sizes, so it comes to 74 + 12 + 240 = 326 wide.
        Place("Gauge").With<Canvas>().With<CanvasScaler>().With<ClipPlayer>(p => p.clip = fill).Child("Row", row => row
            .With<CanvasRect>(r => r.AnchorAt(0, 0, new(28, 22)))
            .With<Row>(r => (r.gap, r.resizesChildren) = (12, false))
            .Child("Count", o => o
                .With<CanvasRect>(r => r.Size = new(74, 50))
                .With<Text>(t => (t.text, t.size, t.outlineColor) = ("×12", 40, plum)))
            .Child("Bar", o => o
                .With<CanvasRect>(r => r.Size = new(240, 34))
                .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/glass"), ImageKind.Sliced))
                .Child("Juice", juice => juice
                    .With<CanvasRect>(r => r.FillParent())
                    .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/juice"), ImageKind.Filled)))));
    }
}
