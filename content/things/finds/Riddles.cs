namespace Brondelix.Content;

/// Paper tags whose pictures hint at how to get a hidden key. `At` hangs a tag from the point (`x`, `y`) of the level.
public static class Riddles
{
    const float MiddleY = -3.8f;                        // units: height of the pictures' middle; the tag hangs from height 0

    /// A drawing: its name and scale, how far its pivot is from the middle of the picture in units, and its turn in degrees.
    public readonly record struct Symbol(string Art, float Size, float Right = 0, float Up = 0, float Angle = 0);

    public static readonly Symbol Hero = new("hud/faces/rasko", 1.7f), Lever = new("glasshouse/things/lever", 0.7f, Up: -1.2f),
        LeverArm = new("glasshouse/things/lever-arm", 0.5f, Up: -0.7f, Angle: -34),
        Bell = new("lights/glass-bell", 0.5f, Up: 1.2f), Fry = new("icons/foe", 1.7f);

    public static SceneObject At(float x, float y, float size, Symbol[] first, Symbol[] second = null)
    {
        var tag = Template("Riddle").Scaled(size, size).Child("Paper", o => o.At(0, 0, 0.46f).Drawn("finds/riddle"))
            .Child("Key", o => o.At(4.1f, MiddleY, 0.44f).Scaled(2.2f, 2.2f).Turned(-12).Drawn("icons/key"));
        foreach (var (layers, middle) in second is null ? [(first, -2.6f)] : new[] { (first, -4.1f), (second, -1.2f) })
            foreach (var (depth, (art, large, aside, up, turned)) in layers.Index())
                tag.Child("Wanted", o => o.At(middle + aside, MiddleY + up, 0.45f - 0.002f * depth).Scaled(large, large).Turned(turned).Drawn(art));
        return LevelPart.Put(tag.Sways(degrees: 2, seconds: 3.4f), x, y);
    }
}
