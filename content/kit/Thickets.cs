namespace Brondelix.Content;

/// Leaves that hide a find from whoever walks past. They thin out before somebody who stands behind them, and for a Rasko with sharp eyes.
public static class Thickets
{
    const float Foot = 4;                           // units from what hangs in the air down to the ground below it
    const float Before = -0.45f;                    // z: in front of those who play

    static readonly string[] worlds = ["orchard", "glasshouse", "roots", "embers"];         // in the order of the map

    /// The find may have been put anywhere: they go there with it.
    public static SceneObject BehindLeaves(this SceneObject find)
    {
        var at = find.Transform.Position.Flat() - LevelPart.World(0, 0);
        Grow(at.X, find.Get<CoinCollectible>() != null ? at.Y - Foot : at.Y);
        return find;
    }

    /// With their foot there, before what lies within 4 units of it to both sides, and 8 above it.
    public static void Grow(float x, float foot, float size = 1)
    {
        var thicket = LevelPart.Zone("Thicket", x, foot + 4.5f * size, 7 * size, 9 * size);
        thicket.Child("Leaves", o => o.At(0, -4.5f * size, Before).Scaled(size, size).Drawn(World + "/plants/thicket").Rocks(degrees: 1, seconds: 3.6f));
        var veil = thicket.Put<AnimateColorByTrigger>(v => (v.spriteRenderers, v.alphaAnimationSpeed) = ([thicket.GetBelow<SpriteRenderer>()], 3));
        thicket.With<SceneryMaskSkillActivator>(s => s.animateColorByTrigger = veil);
    }

    static string World => worlds[Math.Max(0, Array.FindIndex(Garden.Worlds,
        world => world.Places.Any(place => place.Levels.Any(stage => stage.Scene == Scenes.Active.Name))))];
}
