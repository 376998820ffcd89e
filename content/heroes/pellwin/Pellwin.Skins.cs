/*
 * Dyes the cloak for the skins: four tones, light to dark, are matched with four groups of its own
 * colours; Normal brings no dye.
 */
namespace Brondelix.Content.Puppets;

public partial class Pellwin
{
    public override HeroSkin[] Skins =>
    [
        new("Normal"), new("Bather", Cloak("ffffff fffaf0 bfe3dc 3c9c9a")), new("Angler", Cloak("fff0c0 ffd98a e0a850 b0742c")),
        new("Cuckoo", Cloak("f8dcb4 e8b67a c08452 8a5a3a")),
    ];

    // The tones go from light to dark.
    static string Cloak(string tones) => HeroSkin.Dye(tones, "c9f2e4", "86dccb 6ccabd", "3d9fa0 37929a", "1f6474 1a5666");
}
