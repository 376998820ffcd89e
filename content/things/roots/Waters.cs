using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Waters at the bottom of pits under the roots. Places are given as in `LevelPart`.
public static class Waters
{
    const float EyeSpacing = 45;                // units from one pair of eyes to the next
    const string ClearWaterArt = "things/clear-water";
    const float DrowningDepth = 3;              // units under the surface at which everybody is beaten

    /// Water or a hole, so black that only eyes can be seen in it. Whoever falls in is beaten.
    /// A hero who is beaten while alone comes back at the last safe place that he has passed.
    public static void AddBlackWater(float from, float to, float surface, float floor, bool seenFromBelow = false)
    {
        float middle = (from + to) / 2, width = to - from;
        LevelPart.Zone("Black water", middle, (surface - DrowningDepth + floor) / 2, width, surface - DrowningDepth - floor)
            .With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown) = (true, LayerMask.Of(Layers.Player, Layers.Enemy), 0));
        Surface("things/black-water", from, to, surface, floor, 9.4f, "#050720");
        if (!seenFromBelow) new Plane("Black bed", -0.95f, true, ThirdWorld.World)
            .Band("things/black-bed", $"M{LevelPart.X(from)} {LevelPart.Y(floor + 0.3f)}H{LevelPart.X(to)}", step: 100);
        int pairs = Math.Max(1, (int)(width / EyeSpacing));
        for (int i = 0; i < pairs; i++) LevelPart.Put(Eyes(width / pairs / 2 - 5), from + width * (i + 0.5f) / pairs, surface - 4);
    }

    /// Eyes that look at the nearest hero, and move up to `reach` units to each side to stay near him. One of them blinks late.
    public static SceneObject Eyes(float reach)
    {
        var eyes = Template("DeepEyes").Child("Open", open =>
        {
            open.At(0, 0, -1).Drawn("roots/things/deep-eyes");
            foreach (int side in new[] { -1, 1 }) open.Child("Pupil", o => o.At(2 * side, 0.1f, -0.01f).Drawn("roots/things/deep-pupil"));
        }).Child("Shut", o => o.At(0, 0, -1).Drawn("roots/things/deep-eyes-blink").Off());
        var blinking = new ObjectClip("Blink", 4.3f, loops: true).Switch("Open", (0, true), (4.1f, false)).Switch("Shut", (0, false), (4.1f, true));
        return eyes.With<ClipPlayer>(p => p.clip = blinking)
            .With<WatchfulEyes>(w => (w.pupils, w.eyeRange) = ([.. eyes.Transform.Find("Open")], MathF.Max(0, reach)));
    }

    /// Clear water, in which an old carp sleeps. He throws heroes back to the bank they came from, and shakes his head. `left` and `right` are places on
    /// firm ground, on the two banks.
    public static SceneObject Clear(float from, float to, float surface, float floor, (float x, float y) left, (float x, float y) right)
    {
        const float throwing = 0.35f, scolding = 2.2f;          // seconds
        Surface(ClearWaterArt, from, to, surface, floor, 4.4f, "#2f98a8");
        var carp = LevelPart.At("Carp", (from + to) / 2, surface - 5, 0.5f)
            .Child("Asleep", o => o.Drawn("roots/things/carp-asleep").Sways(degrees: 2, seconds: 3))
            .Child("Throws", o => o.Drawn("roots/things/carp-throws").Off()).Child("No", o => o.Drawn("roots/things/carp-no").Off());
        var wakes = new ObjectClip("Throw", scolding)
            .Switch("Asleep", (0, false), (scolding, true)).Switch("Throws", (0, true), (throwing + 0.3f, false))
            .Switch("No", (0, false), (throwing + 0.3f, true), (scolding, false))
            .Place("Throws", (0, 0, -1), (0.1f, 0, 7), (throwing, 0, 1)).Turn("Throws", (0, -70), (throwing, -40), (throwing + 0.3f, 0))
            .Turn("No", (0, 0), (0.9f, 8), (1.2f, -8), (1.5f, 8), (1.8f, -6), (scolding, 0));
        carp.With<ClipPlayer>(p => (p.clips, p.autoplay) = ([wakes], false));
        return LevelPart.Zone("Clear water", (from + to) / 2, surface - 5, to - from, 4).Add<ThrowsBack>(t =>
        {
            (t.left, t.right, t.thrower, t.clip) = (LevelPart.World(left), LevelPart.World(right), carp.Get<ClipPlayer>(), wakes.Name);
            t.sound = "Carp_Throw";
        }).Object;
    }

    // Covers the feet of those who stand in the water. Below its drawing, the water goes on in one colour, down to the floor.
    static void Surface(string art, float from, float to, float y, float floor, float tall, string color)
    {
        const float wave = 0.8f;                // units that the waves rise over the surface
        var water = new Plane("Water", -0.9f, true, ThirdWorld.World);
        Area Between(float top, float bottom) =>
            water.Area($"M{LevelPart.X(from)} {LevelPart.Y(top)}H{LevelPart.X(to)}V{LevelPart.Y(bottom)}H{LevelPart.X(from)}Z");
        if (y - floor > tall) water.Fill("ground/fill", Between(y - tall, floor), own: FlatColor(color, art));
        water.Band(art, $"M{LevelPart.X(from)} {LevelPart.Y(y)}H{LevelPart.X(to)}", inside: Between(y + wave, MathF.Max(floor, y - tall)), step: 100);
    }

    static Material FlatColor(string color, string art)
    {
        var flat = new Material("Scenery") { Name = "Deep water" };
        flat.Set("_MistHeights", new Vector4(0, 1, 1, 1));
        flat.Set("_Mist", Color.Hex(color));
        if (art == ClearWaterArt) flat.Color = Color.White.WithAlpha(0.5f); // half transparent, like the lower end of its drawing
        return flat;
    }
}
