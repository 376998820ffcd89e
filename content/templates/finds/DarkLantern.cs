namespace Brondelix.Content;

/// A lantern that any blow or thrown thing lights for good. A level wires its `CollisionSwitchCondition` to what it opens.
public static class DarkLantern
{
    const float Size = 0.8f, Middle = -2.3f;

    /// It hangs by its top.
    public static SceneObject Make()
    {
        var lantern = Template("DarkLantern").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(3, 6), new(0, Middle - 1), true))     // down to where a low thrust goes
            .Child("Husk", husk => husk.At(0, 0, 0.3f).Scaled(Size, Size)
                .Child("Glow", o => o.At(0, Middle / Size, 0.01f).Scaled(0, 0).Glows())
                .Child("Asleep", o => o.Drawn("finds/lantern-asleep"))
                .Child("Yawning", o => o.Drawn("finds/lantern-yawning").Off())
                .Child("Awake", o => o.Drawn("finds/lantern-awake").Off()))
            .Child("Spark", o => o.At(0, Middle, -0.2f).Flare("spark", 5).Off());
        var struck = lantern.Put<CollisionSwitchCondition>(c => c.options.layers = LayerMask.Of(Layers.PlayerFightCollider, Layers.Projectile));
        var light = lantern.WithTwoLooks(Lighting, "Lantern_Light", GoingOut, "");
        lantern.Put<Switch>(s => s.conditions = [new() { trigger = struck }]).Then(light);
        return lantern;
    }

    /// It stands on the ground, with its middle 5 units up.
    public static SceneObject OnPost() => Template("DarkLanternOnPost")
        .Child("Post", o => o.At(-2.3f, -0.2f, 0.4f).Scaled(0.74f, 0.74f).Drawn("souls/post"))
        .Child(Make(), lantern => lantern.At(0, 5 - Middle));

    static ObjectClip Lighting => new ObjectClip("On", 1.6f)
        .Switch("Spark", (0, true), (0.4f, false)).Switch("Husk/Asleep", (0, false))
        .Switch("Husk/Yawning", (0, true), (1.1f, false)).Switch("Husk/Awake", (0, false), (1.1f, true))
        .Turn("Husk", (0, 0), (0.12f, 26), (0.42f, -16), (0.75f, 9), (1.15f, -4), (1.6f, 0))
        .Scale("Husk", (0, Size, Size), (0.08f, 1.25f * Size, 0.85f * Size), (0.7f, 0.92f * Size, 1.2f * Size), (1.1f, 1.1f * Size, 0.92f * Size), (1.35f, Size, Size))
        .Scale("Husk/Glow", (0, 0, 0), (0.15f, 3.2f, 3.2f), (0.7f, 2, 2));

    static ObjectClip GoingOut => new ObjectClip("Off", 0.4f)
        .Switch("Spark", (0, false)).Switch("Husk/Asleep", (0, true)).Switch("Husk/Yawning", (0, false)).Switch("Husk/Awake", (0, false))
        .Turn("Husk", (0, 0)).Scale("Husk", (0, Size, Size)).Scale("Husk/Glow", (0, 2, 2), (0.4f, 0, 0));
}
