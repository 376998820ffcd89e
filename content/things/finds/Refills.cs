namespace Brondelix.Content;

/// Hearts, power lights and oil. They hang in the air until a hero is near; those made with `Dropped` pop out of something and fly to him.
public static class Refills
{
    const float Drag = 6, PickupDelay = 0.5f;       // air drag; seconds until a refill made with `Dropped` can be taken

    /// Gives 25 life.
    public static SceneObject Heart() => MakeRefill("Heart", LumeType.Life, 2.5f, "icons/heart", 1.9f, PickupEffects.HeartTaken);

    /// Gives 25 power.
    public static SceneObject PowerLight() => MakeRefill("PowerLight", LumeType.PowerUp, 2.5f, "icons/power", 1.9f, PickupEffects.PowerTaken);

    /// Gives this many drops of oil. A hungry lantern needs 20.
    public static SceneObject Oil(int drops = 2) => MakeRefill("Oil", LumeType.CheckpointActivation, drops, "finds/oil", 1.05f, PickupEffects.OilTaken);

    public static SceneObject Dropped(this SceneObject light, string name)
    {
        light.Name = name;
        return light.Tuned<Lume>(l =>
        {
            (l.onlyMoveWhenTriggerByPlayerNear, l.verticalForceStart) = (false, 2400);
            l.attractivness = new(new CurveKey(0, -0.02f), new(PickupDelay, -0.01f), new(1, 1));
        });
    }

    static SceneObject MakeRefill(string name, LumeType type, float value, string art, float size, string effect) => Template(name)
        .With<RigidBody>(b =>
        {
            (b.GravityScale, b.Drag) = (0, Drag);
            (b.Frozen, b.Interpolated) = (Freeze.Rotation, true);
        })
        .With<Animator>(a => a.graph = MakeGraph())
        .Child("Light", light => light.At(0, 0, -0.3f)
            .Child("Glow", o => o.At(0, 0, 0.02f).Scaled(0.8f, 0.8f).Glows())
            .Child("Art", o => o.Scaled(size, size).Drawn(art)))
        .Child("Tail", o => o.At(0, 0, -0.2f).With<ParticleSystem>(p => HeroSpawnLights.MakeTrail(p, perSecond: 0, perUnit: 0.5f)))
        .With<Lume>(l =>
        {
            (l.lumeType, l.value, l.toSpawnOnFadeOut, l.anim, l.timeFadeOut) = (type, value, effect, l.Get<Animator>(), 0.8f);
            (l.onlyMoveWhenTriggerByPlayerNear, l.distanceTrigger, l.verticalForceStart) = (true, 8, 0);
            l.duration = 1;
            (l.attractionForce, l.attractivness, l.forceNear) = (1600, Curve.Line(0, 0.3f, 0.4f, 1), Curve.Constant(0));
        });

    static AnimatorGraph MakeGraph()
    {
        var graph = new AnimatorGraph { Name = "Light" }.Bool("ending");
        var layer = graph.Layer("Base");
        layer.State("Beat", new ObjectClip("Beat", 0.9f, true)
            .Scale("Light", (0, 1, 1), (0.12f, 1.16f, 1.16f), (0.26f, 1, 1), (0.38f, 1.1f, 1.1f), (0.6f, 1, 1)))
            .To("Gone").When("ending");
        layer.State("Gone", new ObjectClip("Gone", 0.12f).Scale("Light", (0, 1.2f, 1.2f), (0.12f, 0, 0)));
        return graph;
    }
}
