namespace Brondelix.Content;

/// Flower pots, 4 wide and 4.5 high, to be lifted, thrown some 30 units, and ridden along belts. A pot's origin is its middle.
public static class FlowerPots
{
    public const float Width = 4, Height = 4.5f;

    public static SceneObject Pot(string art = "glasshouse/things/pot", float height = Height)
    {
        var pot = Template("Pot").OnLayer(Layers.Projectile)
            .With<RigidBody>(b =>
            {
                b.GravityScale = 9;
                (b.Drag, b.Frozen, b.Interpolated) = (0.1f, Freeze.Rotation, true);
            })
            .With<BoxCollider>(c => (c.size, c.Material) = (new(Width, height), new() { Name = "Pot", friction = 1.2f, bounce = 0.05f }))
            .With<Grabbable>(g => (g.myRigid, g.impulseForceRatio) = (g.Get<RigidBody>(), 0.38f))
            .With<RidesBelts>()
            .With<PlaySoundOnCollision>(p => (p.isCollision, p.collisionEnter, p.cooldown) = (true, [new() { soundName = "Can_Land", speed = 10 }], 0.12f))
            .Child("Art", o => o.At(0, -height / 2, -0.05f).Drawn(art));
        // heroes stand on its rim, and can jump up through it
        pot.Child("Rim", o => o.At(0, height / 2).OnLayer(Layers.Ground).Tagged(GroundTags.MovingPlatform)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(Width + 0.6f, 0.6f), new(0, -0.3f)))
            .With<PlatformEffector>(p => p.arc = 150).With<GroundFXInfo>(g => g.type = "Stone").With<RegisterControllers>()
            .With<ApplySimilarForces>(a => (a.preventsSlipping, a.myRigidBody) = (true, pot.Get<RigidBody>())).With<RideMeter>()
            .With<OnlyCollideWith>(c => c.onlyAccepted = LayerMask.Of(Layers.Player, Layers.Enemy)));
        return pot.Tuned<Grabbable>(g => g.toDisableOnGrab = [pot.Transform.Find("Rim").Get<Collider>()]);
    }

    /// A pot that only rides by, and breaks after `seconds`.
    public static SceneObject Passing(float seconds) => Pot()
        .With<Destructible>(d => (d.autoDestroyAfter, d.toSpawnOnDestruct) = (seconds, PickupEffects.PotBroken));
}
