namespace Brondelix.Content;

/// A closed bud, 4 units wide and 26 high, that nobody can climb. Activated, it is open. Blows only make it shiver.
public static class BudGate
{
    const float Width = 4, Height = 26, Time = 0.6f;        // units; seconds until it is open
    const float ShiverTime = 0.35f;                         // seconds

    // How each petal leans when the bud is shut and when it is open, in degrees, and its size when open.
    static readonly (string name, float shutAngle, float openAngle, Vector2 openSize)[] petals =
        [("Left", 1.2f, 58, new(0.85f, 0.3f)), ("Right", -1.2f, -58, new(-0.85f, 0.3f)), ("Middle", 0, 0, new(0.9f, 0.27f))];

    /// Places are level coordinates, as in `LevelPart`.
    public static ClipActivable At(float x, float ground, bool startsOpen = false)
    {
        var gate = LevelPart.Put(Make(startsOpen), x, ground);
        var struck = gate.Transform.Find("Skin").Object.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        When(TimerAfter(struck, ShiverTime).IsOn())
            .Then(gate.Transform.Find("Bud").Object.WithOnOffClips(Shivering, "Thing_Struck", new ObjectClip("Off", 0.1f).Turn("", (0, 0)), ""));
        return gate.Get<ClipActivable>();
    }

    /// Two buds that fill the way from floor to ceiling.
    public static List<ClipActivable> PairAt(float x, float floor, float ceiling, bool startsOpen = false)
    {
        ClipActivable below = At(x, floor, startsOpen), above = At(x, ceiling, startsOpen);
        foreach (var bud in new[] { below, above }) bud.Transform.LocalScale = new(1, (ceiling - floor) / 2 / Height, 1);
        above.Object.Turned(180);
        return [below, above];
    }

    static SceneObject Make(bool startsOpen)
    {
        var gate = Template("BudGate")
            .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<BoxCollider>(c => (c.size, c.offset) = (new(Width, Height), new(0, Height / 2))))
            .Child("Skin", o => o.OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(Width + 1, Height), new(0, Height / 2), true)))
            .Child("Bud")
            .Child("Pollen", o => o.At(0, 8, -0.2f).Cloud(9, size: 2.6f).Pieces("effects/leaf-2", 8, size: 1.1f).Off())
            .Child("Calyx", o => o.At(0, 0, 0.5f).Scaled(0.8f, 0.8f).Drawn("finds/calyx"));
        var bud = gate.Transform.Find("Bud").Object;
        foreach (var (place, petal) in petals.Index())
            bud.Child(petal.name, o => o.At(-0.35f * petal.shutAngle, 0.3f, 0.6f - 0.02f * place).Turned(petal.shutAngle)
                .Scaled(WidthSign(petal.openSize), 1).Drawn("finds/petal"));
        gate.WithOnOffClips(Opening, "Bud_Open", Shutting, "Bud_Shut").startsOn = startsOpen;
        return gate;
    }

    static float WidthSign(Vector2 size) => Sign(size.X);

    // The bud swells and bursts, and the petals bounce.
    static ObjectClip Opening
    {
        get
        {
            var clip = new ObjectClip("On", 1.2f).Switch("Wall", (0, true), (Time / 2, false)).Switch("Skin", (0, false))
                .Switch("Pollen", (0, false), (0.22f, true), (1.15f, false))
                .Scale("Calyx", (0, 0.8f, 0.8f), (0.2f, 0.95f, 0.7f), (Time, 0.85f, 0.42f));
            foreach (var (name, shut, open, size) in petals)
                clip.Turn("Bud/" + name, (0, shut), (0.2f, shut), (0.42f, 1.25f * open), (Time, 0.9f * open), (0.8f, open))
                    .Scale("Bud/" + name, (0, WidthSign(size), 1), (0.2f, 1.4f * WidthSign(size), 0.88f), (0.42f, 1.1f * size.X, 0.85f * size.Y), (Time, size.X, size.Y));
            return clip;
        }
    }

    static ObjectClip Shivering => new ObjectClip("On", ShiverTime).Turn("", (0, 0), (0.05f, 2.2f), (0.12f, -1.8f), (0.2f, 1.2f), (0.28f, -0.6f), (ShiverTime, 0));

    static ObjectClip Shutting
    {
        get
        {
            var clip = new ObjectClip("Off", Time).Switch("Wall", (0, true)).Switch("Skin", (0, true)).Switch("Pollen", (0, false))
                .Scale("Calyx", (0, 0.85f, 0.42f), (0.25f, 0.8f, 0.8f));
            foreach (var (name, shut, open, size) in petals)
                clip.Turn("Bud/" + name, (0, open), (0.18f, shut))
                    .Scale("Bud/" + name, (0, size.X, size.Y), (0.28f, 0.85f * WidthSign(size), 1.08f), (0.45f, 1.08f * WidthSign(size), 0.97f),
                        (Time, WidthSign(size), 1));
            return clip;
        }
    }
}
