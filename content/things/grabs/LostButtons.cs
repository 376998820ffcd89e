namespace Brondelix.Content;

/// Buttons that somebody lost in the moss, and a log that lies on a find. When the log is activated, it rises, and heroes can take the find.
public static class LostButtons
{
    public const float Radius = 1.7f;               // units

    /// A button to lift, throw, and roll onto a plate by blows. Nothing breaks it. Its origin is its middle.
    public static SceneObject Button() => Template("LostButton").OnLayer(Layers.Projectile)
        .With<RigidBody>(b =>
        {
            b.GravityScale = 9;
            (b.Drag, b.AngularDrag, b.Interpolated) = (0.1f, 16, true);
        })
        .With<CircleCollider>(c => (c.radius, c.Material) = (Radius, new() { Name = "Button", friction = 2, bounce = 0.2f }))
        .With<Grabbable>(g => (g.myRigid, g.impulseForceRatio) = (g.Get<RigidBody>(), 0.38f))
        .With<PhysicHittableObject>(h =>
        {
            (h.hitForceType, h.normalizedOffset, h.underfootRange) = (PhysicHittableObject.HitForceType.PlayerCenter, new(0, 0.4f), 2 * Radius);
            (h.mask, h.forceOnHit, h.resetVelocityOnHit, h.fxToSpawn) = (LayerMask.Of(Layers.PlayerFightCollider), 15, true, FightEffects.Knock);
        })
        .With<PlaySoundOnCollision>(p => (p.isCollision, p.collisionEnter, p.cooldown) = (true, [new() { soundName = "Crate_Land", speed = 10 }], 0.12f))
        .Child("Art", o => o.Scaled(0.62f, 0.62f).Drawn("bough/things/lost-button"));

    /// A log that goes up when activated, so that the find under it can be taken.
    public static SceneObject LogGate(SceneObject find)
    {
        const float time = 0.6f;                    // seconds
        var log = Template("LogGate")
            .Child("Wall", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(14, 3.6f), new(0, 1.8f)))
                .With<GroundFXInfo>(g => g.type = "Wood"))
            .Child("Down", o => o.At(0, -0.2f, 0.2f).Drawn("bough/things/log-gate"))
            .Child("Corner", o => o.At(-6.6f, 1.6f, 0.25f).Turned(28).Scaled(2.2f, 2.2f).Drawn("icons/key"))
            .Child("Up", o => o.At(0, -0.2f, 0.3f).Drawn("bough/things/log-gate-up").Off())
            .Child("Find", o => o.At(0, 3.6f).Child(find).Off());
        log.WithOnOffClips(new ObjectClip("On", time).Place("Down", (0, 0, -0.2f), (0.8f * time, 0, 7)).Turn("Down", (0, 0), (0.8f * time, 9))
            .Switch("Down", (0, true), (0.8f * time, false)).Switch("Up", (0, false), (0.8f * time, true))
            .Switch("Wall", (0, true), (0.3f, false)).Switch("Corner", (0, false)).Switch("Find", (0, false), (0.4f, true)), "Twig_Creak",
            new ObjectClip("Off", 0.1f), "");
        return log;
    }
}
