namespace Brondelix.Content;

/// Words on things of a level, in the player's language.
public static class Lettering
{
    /// Writes words around a point of the thing, in the thing's own units. Long words shrink until they fit.
    public static SceneObject WithWords(this SceneObject thing, string term, float x, float y, float width, float height, string color, float angle = 0) =>
        thing.Child("Words", o => o.At(x, y, -0.02f).Turned(angle)
        .With<CanvasRect>(r => r.Size = new(width, height))
        .With<Text>(t => (t.size, t.smallestSize, t.color, t.outlineWidth, t.wraps) = (height, height / 4, Color.Hex(color), 0, false))
        .With<LocalizedText>(l => l.Term = "Signs/" + term));
}
