namespace Brondelix.Content;

/// Leaves that hide a find from heroes who walk past. They fade when a hero stands behind them, and for Rasko once he has learned to see through them.
public static class Thickets
{
    const float HangHeight = 4;                     // units from a pip in the air down to the ground below it
    const float FrontZ = -0.45f;                    // z: in front of the heroes

    static readonly string[] worlds = ["orchard", "glasshouse", "roots", "embers"];         // in the order of the map

    /// Puts leaves in front of a pickup, or of a pot with pickups, to hide it. Call it once the thing is in its place.
    public static SceneObject BehindLeaves(this SceneObject find)
    {
        var at = find.Transform.Position.Flat() - LevelPart.World(0, 0);
        Grow(at.X, find.Get<CoinCollectible>() != null ? at.Y - HangHeight : at.Y);
        return find;
    }

    /// Adds leaves whose lower end is at the height `foot`. They hide everything up to 4 units to either side, and 8 units above.
    public static void Grow(float x, float foot, float size = 1)
    {
        var thicket = LevelPart.Zone("Thicket", x, foot + 4.5f * size, 7 * size, 9 * size);
        thicket.Child("Leaves", o => o.At(0, -4.5f * size, FrontZ).Scaled(size, size).Drawn(World + "/plants/thicket").Sways(degrees: 1, seconds: 3.6f));
        var veil = thicket.Add<AnimateColorByTrigger>(v => (v.spriteRenderers, v.alphaAnimationSpeed) = ([thicket.GetBelow<SpriteRenderer>()], 3));
        thicket.With<SceneryMaskSkillActivator>(s => s.animateColorByTrigger = veil);
    }

    static string World => worlds[Math.Max(0, Array.FindIndex(Garden.Worlds,
        world => world.Places.Any(place => place.Levels.Any(stage => stage.Scene == Scenes.Active.Name))))];
}
