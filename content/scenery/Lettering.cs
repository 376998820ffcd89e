namespace Brondelix.Content;

/// Words on signs and stamps: drawings leave room for them, so that everybody can read them.
public static class Lettering
{
    /// `right` and `up` count in units of the drawing, from its pivot; `size` is that of the letters, in units of the game.
    public static SceneObject Lettered(this SceneObject sign, string term, float right, float up, float size, string color, float turn = 0) =>
        sign.Child("Words", o => o.At(right / Drawing.UnitsPerWorldUnit, up / Drawing.UnitsPerWorldUnit, -0.03f).Turned(turn)
            .With<Text>(t => (t.size, t.color, t.outline, t.wraps) = (size, Color.Hex(color), 0, false)).With<LocalizedText>(t => t.Term = term));
}
