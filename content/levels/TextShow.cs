namespace Brondelix.Content;

/// An evening in the orchard where all that writes and drifts can be seen: tags in six languages, fireflies, leaves, dust, a trail.
public sealed class TextShow : ContentPart
{
    static readonly Color ink = Color.Hex("#573a6b"), paper = Color.Hex("#fff3d6"), plum = Color.Hex("#2a1b42");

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
        Place("Camera", 0, 0, -46.8f).Tagged("MainCamera").With<Camera>();
        Place("Sky", 0, 0, 40).Scaled(3.9f, 3.9f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("orchard/sky/1-sky"));
        EngineObject.Copy(Effects.Leaves(110)).At(0, 34).With<Transform>();
        EngineObject.Copy(Effects.Fireflies(100, 50)).At(0, -4);
        EngineObject.Copy(Effects.Dust()).At(-20, -20).GetBelow<ParticleSystem>().loops = true;
        Sign();
        Hud();
    }

    static void Sign() => Place("Sign", 0, 21).With<Text>(t =>
    {
        (t.text, t.size, t.color, t.outlineColor, t.outline) = ("Brondelix", 9, Color.Hex("#ffcf4e"), plum, 0.09f);
        t.sortingLayer = 1;
    });

    static void Hud()
    {
        var canvas = Place("Canvas").With<Canvas>().With<CanvasScaler>();
        for (int i = 0; i < greetings.Length; i++)
        {
            var (language, line) = greetings[i];
            var tag = new SceneObject(language, canvas.Transform)
                .With<CanvasRect>(r => r.HangAt(0.5f, 0.5f, new(i % 2 == 0 ? -260 : 260, 70 - i / 2 * 150)).Size = new(480, 130))
                .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/tag"), ImageKind.Sliced));
            tag.Child("Language", o => o
                .With<CanvasRect>(r => r.HangAt(0, 1, new(88, -22)).Size = new(300, 24))
                .With<Text>(t => (t.text, t.size, t.color, t.outline, t.side) = (language, 18, Color.Hex("#d04a5e"), 0, TextSide.Left)));
            tag.Child("Line", o => o
                .With<CanvasRect>(r => { r.Fill(); (r.OffsetMin, r.OffsetMax) = (new(88, 26), new(-24, -44)); })
                .With<Text>(t => (t.text, t.size, t.color, t.outline, t.side, t.smallestSize) = (line, 26, ink, 0, TextSide.Left, 14)));
        }
    }
}
