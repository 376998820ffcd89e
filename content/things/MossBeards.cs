using Tavik.Visual;

namespace Brondelix.Content;

/// Beards of moss that hang from old boughs.
public static class MossBeards
{
    /// Hangs beards from a bough of this width, whose origin is its middle.
    public static SceneObject Bearded(this SceneObject bough, float width)
    {
        var chance = new Random((int)(width * 7));
        for (float x = 4 + 3 * chance.NextSingle(); x < width - 3; x += 5 + 8 * chance.NextSingle())
        {
            float size = 0.35f + 0.35f * chance.NextSingle();
            bough.Child("Beard", o => o.At(x - width / 2, -0.9f, 0.34f).Scaled(chance.Next(2) == 0 ? size : -size, size)
                .Drawn("bough/things/beard-" + chance.Next(1, 3))
                .With<Sway>(s => (s.degrees, s.seconds) = (4, 3.4f)).With<RestsUnseen>());
        }
        return bough;
    }
}
