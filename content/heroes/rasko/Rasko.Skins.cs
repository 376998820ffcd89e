namespace Brondelix.Content.Puppets;

public partial class Rasko
{
    public override HeroSkin[] Skins =>
    [
        new("Normal"),
        new("Gardener", "calyx", Coat("9fd468 37785a 1b3f38 78b45c 2a5c48") + Scarf("ff8a86 c23a5a 5e1630 e85f6e")),
        new("Toadstool", "calyx", Coat("fff3d6 d8a877 6e4030 f0d4a8 b9835e") + Scarf("c4e678 5a9e52 244a35 8cc653")),
        new("Nightcap", "calyx", Coat("b08ef0 54389a 2a1b52 8868cc 402a7c") + Scarf("ffffff c9d8f5 4c4f96 e4ecff"), Cape: "blanket"),
    ];

    // Light, dark, outline, middle, shade; a scarf has no shade.
    static string Coat(string tones) => HeroSkin.Dye(tones, "639ee2", "264289", "17204f", "4679c4 5184c9 3f6ab2", "1a2560 1f3474 2f529c");
    static string Scarf(string tones) => HeroSkin.Dye(tones, "ffd873", "f08a35 e0692f c9602c b5532a", "7c2a1e", "f7a645");
}
