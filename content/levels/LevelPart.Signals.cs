namespace Brondelix.Content;

// Switches that heroes work: `When(Plate(40)).Then(gate)`, `When(Bell(60)).Then(wave)`.
public abstract partial class LevelPart
{
    /// A pressure plate, on while a hero or a friend stands on it.
    protected static ContactSwitchCondition Plate(float x, string name = "Plate", float width = 6, float y = 0) =>
        PlateZone(name, x, width, y: y).Add<ContactSwitchCondition>(c => (c.options = CollisionOptions.Heroes).friendsToo = true);

    /// The plate's drawing, and the zone above it that notices who stands there.
    protected static SceneObject PlateZone(string name, float x, float width = 6, float height = 2, float y = 0) =>
        Zone(name, x, y + height / 2, width, height).Child("Slab", o => o.At(0, 0.25f - height / 2, 0.3f).Scaled(width / 6, 1).Drawn("switches/plate"));

    /// A bell: pulses when a hero beside it presses the button that it shows.
    protected static InputSwitchCondition Bell(float x, string name = "Button", float y = 0) => Zone(name, x, y + 3, 8, 6)
        .Child("Bell", o => o.At(0, -3, 0.3f).Drawn("switches/bell")).Child("Glyph", o => o.At(0, 7.5f, -1)).Add<InputSwitchCondition>(c =>
        {
            (c.actionNeeded, c.collisionOptions, c.onlyActivateFirstTime) = (ActionId.Grab, CollisionOptions.Heroes, false);
            (c.UIButtonHolder, c.glyphSize) = (c.Transform.Find("Glyph"), 2.6f);
        });
}
