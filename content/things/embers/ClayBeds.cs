namespace Brondelix.Content;

/// Hot clay between two banks. It takes 10 life once a second and throws a hero so high that he can steer back. Places are given as in `LevelPart`.
public static class ClayBeds
{
    const float DrawnDepth = 6.4f;              // units from the surface to the lower edge of its drawing
    const float HotDepth = 2.6f;                // units: as deep as anybody sinks
    const float RimHeight = 1.6f;               // units that the clay reaches into the ground below, to hide the bright tiles on top of that ground

    /// `floor` is the height of the ground below. Foes that fall in are beaten; `swims` is for a bed of slugs, which swim in it.
    public static SceneObject Lay(float from, float to, float surface, float floor, bool swims = false)
    {
        float width = to - from, half = width / 2 - 0.3f;
        Surface(from, to, surface, floor);
        var bed = LevelPart.At("Clay bed", (from + to) / 2, surface).Stings(new(width, HotDepth + 0.4f), new(0, -HotDepth / 2), damage: 10, force: default)
            .ThrowsUp([new(-half, floor - surface), new(half, floor - surface), new(half, 0), new(-half, 0)])
            .Tuned<DamageTrigger>(t => (t.targetType, t.overrideHitFx) = (DamageTrigger.TargetType.Players, ClayEffects.HotTrousers));
        if (!swims) LevelPart.Zone("Swallows foes", (from + to) / 2, surface - 2, width, 2)
            .With<DamageTrigger>(t =>
                (t.killInstantly, t.layers, t.cooldown, t.targetType) =
                    (true, LayerMask.Of(Layers.Enemy, Layers.Water), 0, DamageTrigger.TargetType.Enemies));
        return bed;
    }

    // Draws the clay in front of the heroes, so that it covers the feet of those who sink in. Deep clay is filled with a plain colour below the drawing.
    static void Surface(float from, float to, float y, float floor)
    {
        const float wave = 1;                   // units that the waves rise over the surface
        var clay = new Plane("Clay", -0.9f, true, FourthWorld.World);
        clay.AddLight(LevelPart.X((from + to) / 2), LevelPart.Y(y), 600, "#ffb03e", 0.25f);
        Area Between(float top, float bottom) =>
            clay.Area($"M{LevelPart.X(from)} {LevelPart.Y(top)}H{LevelPart.X(to)}V{LevelPart.Y(bottom)}H{LevelPart.X(from)}Z");
        if (y - floor > DrawnDepth) clay.Fill("ground/fill", Between(y - DrawnDepth, floor - RimHeight), own: Molten);
        clay.Band("things/clay-pool", $"M{LevelPart.X(from)} {LevelPart.Y(y)}H{LevelPart.X(to)}",
            inside: Between(y + wave, MathF.Max(floor, y - DrawnDepth)), step: 100);
    }

    public static Material Molten
    {
        get
        {
            var molten = new Material("Scenery") { Name = "Molten clay" };
            molten.Set("_MistHeights", new Vector4(0, 1, 1, 1));
            molten.Set("_Mist", Color.Hex("#c24624"));
            return molten;
        }
    }
}
