namespace Brondelix.Content.Puppets;

public partial class Yestin
{
    public override HeroSkin[] Skins =>
    [
        new("Normal"), new("Hive", Feathers("ffe9a0 f2b84a c98230 7a4a20")), new("Teacup", Feathers("efc08c c98a58 8f4a8c 3b2a5c")),
        new("Moth", Feathers("f8fdda b9d99a 9a5a96 2f4a44")),
    ];

    // The tones go from light to dark.
    static string Feathers(string tones) => HeroSkin.Dye(tones, "c47ab6", "a2508c", "7d3a72", "54265a");
}
