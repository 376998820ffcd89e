/*
 * Lists his skins, which differ from the normal one by dyeing the apron.
 */
namespace Brondelix.Content.Puppets;

public partial class Borrak
{
    /// <summary>
    /// Each string needs four tones, one for each group of old colours in Apron.
    /// </summary>
    public override HeroSkin[] Skins =>
    [
        new("Normal"), new("Baker", Apron("ffffff fbf0de f0d9bd c9a888")), new("Nest", Apron("f8b490 f0926a d0684c 94402f")),
        new("Dancer", Apron("fffafa f9c6d2 dd8aa2 b0607c")),
    ];

    // The tones go from light to dark.
    static string Apron(string tones) => HeroSkin.Dye(tones, "d4e48c cfe086", "b4d06e a9c766", "a6c060 8fae55", "7b9c4a 52713a 5b7a3a");
}
