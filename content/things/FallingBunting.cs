namespace Brondelix.Content;

/// A string of flags over a fight. A blow on the bell at its end brings it down and throws the enemies below on their backs. Then it hangs
/// itself up again.
public static class FallingBunting
{
    const float Sag = 3, FlagSpacing = 3.2f;        // units: how far its middle hangs down; from one flag to the next
    const float RopePieceLength = 4;                // units: one drawn piece
    const float FlagWidth = 2.2f, FlagLength = 2.6f;
    const float LyingTime = 2.6f, ReturnTime = 9;   // seconds from the blow until it rises, and until it can fall again
    const float Damage = 3;
    const float BellHeight = 12;                    // units from the ground to the bell's top

    static readonly string[] colors = ["#ffcf4e", "#8fdcd0", "#fff0dc", "#ee8a2e"];

    /// Hangs up the flags: `from` is the end with the bell, `to` is the other end. `ground` is the height of the ground below. All are level coordinates in units.
    public static void Hang(Vector2 from, Vector2 to, float ground)
    {
        var way = to - from;
        float fall = MathF.Min(from.Y, to.Y) - Sag - ground;
        var line = Template("Bunting").Child("Line", o => o
            .Flags(way)
            .Child("Net", net => net.At(way.X / 2, way.Y / 2 - Sag).OnLayer(Layers.PlayerFightCollider).Off()
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(MathF.Abs(way.X) - 2, 4), true))
                .With<DamageTrigger>(t => (t.layers, t.targetType, t.damage, t.forceApplied, t.cooldown) =
                    (LayerMask.Of(Layers.EnemyDamageReceiver), DamageTrigger.TargetType.Enemies, Damage, new(0, 480), ReturnTime))));
        var falling = new ObjectClip("On", ReturnTime)
            .Place("Line", (0, 0, 0), (0.08f, 0, 1), (0.42f, 0, -fall), (0.5f, 0, 1.4f - fall), (0.6f, 0, -fall), (LyingTime, 0, -fall),
                (LyingTime + 0.9f, 0, 0.8f), (LyingTime + 1.1f, 0, 0))
            .Switch("Line/Net", (0, false), (0.1f, true), (0.6f, false));
        var looks = LevelPart.Put(line, from.X, from.Y).WithOnOffClips(falling, "Bunting_Falls", new ObjectClip("Off", 0.1f), "");

        var struck = LevelPart.Put(Bell(from.Y - ground - BellHeight), from.X, ground + BellHeight)
            .Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        When(TimerAfter(struck, ReturnTime).IsOn()).Then(looks);
    }

    static SceneObject Flags(this SceneObject o, Vector2 way)
    {
        int count = (int)(way.Length() / FlagSpacing);
        var (left, right) = way.X > 0 ? (Vector2.Zero, way) : (way, Vector2.Zero);      // always from left to right, or the flags would stand on their heads
        Vector2 At(float share) => Blend(left, right, share) - new Vector2(0, 4 * Sag * share * (1 - share));
        for (int i = 0; i < count; i++)
        {
            Vector2 start = At((float)i / count), piece = At((i + 1f) / count) - start;
            float angle = Angles.ToDegrees * MathF.Atan2(piece.Y, piece.X);
            o.Child("Rope", rope => rope.At(start.X + piece.X / 2, start.Y + piece.Y / 2, 0.32f).Turned(angle)
                .Scaled(piece.Length() / RopePieceLength, 0.75f).Drawn("orchard/things/rope"));
            if (i == 0) continue;
            var edge = Unit(piece) * FlagWidth;
            o.Child(Cloths.Hung("flag", edge, FlagLength, Color.Hex(colors[i % colors.Length])),
                flag => flag.At(start.X - edge.X / 2, start.Y - edge.Y / 2, 0.3f));
        }
        return o;
    }

    static SceneObject Bell(float cord) => Template("Bell").OnLayer(Layers.EnemyDamageReceiver)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 6), new(0, -3), true))
        .Child("Cord", o => o.At(0, -0.4f).Scaled(0.6f, 1).Rope(cord)).Child("Art", o => o.At(0, 0, 0.25f).Drawn("finds/bluebell").With<Sway>());
}
