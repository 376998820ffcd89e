namespace Brondelix.Content;

/// Gives a character its body: the part that bumps into things, and the probes that feel ground, walls and ledges.
/// The object's place is on the ground, between its feet.
public static class CharacterBody
{
    // Shares of half the body's width. The ground probe is a little narrower than the body, so that walls don't count as ground.
    // It reaches into the ground, so that steep slopes count, too, and nobody who runs over the top of a hill flies off.
    const float ProbeRadiusShare = 0.875f, ProbeDepthShare = 0.75f;
    const float WallBoxSize = 0.8f, HeadBoxSize = 0.4f;
    const float CrushDepth = 0.05f;                 // units that a roof must press into the head before it counts as crushing

    internal static readonly PhysicsMaterial smooth = new() { Name = "Body", friction = 0 };

    /// Adds a body, round at top and bottom, with a width and a height in units.
    /// To use another kind of `Custom2DController`, add it before you call this.
    public static SceneObject WithBody(this SceneObject o, float width, float height, int layer = Layers.Player)
    {
        float foot = width / 2;
        o.OnLayer(layer).With<RigidBody>(b => (b.GravityScale, b.Frozen, b.Interpolated) = (0, Freeze.Rotation, true));
        var controller = o.GetOrAdd<Custom2DController>();
        var inputs = o.GetOrAdd<InputHandler>();
        (inputs.controller, controller.inputHandler) = (controller, inputs);
        controller.visualCenterOffset = new(0, height / 2);
        o.Child("PhysicCollider", body =>
        {
            body.OnLayer(layer).With<CapsuleCollider>(c => (c.size, c.offset, c.Material) = (new(width, height), new(0, height / 2), smooth))
                .With<SaveAngleOnCollision>(s => s.controller = controller).With<OneWayColliderHandler>(h => h.controller = controller);
            controller.physicCol = body.Transform;
        });
        o.Child("GroundCheck", probe =>
        {
            probe.OnLayer(Layers.IgnoreRaycast)
                .With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (foot * ProbeRadiusShare, new(0, foot * (ProbeRadiusShare - ProbeDepthShare)), true))
                .With<GroundCheck>(g => (g.controller, g.layers) = (controller, LayerMask.Of(Layers.Ground)));
            controller.groundCheck = probe.Transform;
        });
        o.Child("Head", head =>
        {
            head.At(0, height - HeadBoxSize / 2 - CrushDepth).OnLayer(Layers.IgnoreRaycast)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(HeadBoxSize, HeadBoxSize), true))
                .With<CollidingEnumerator>(e => (e.mask, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.Ground), false, false));
            o.With<CrushedChecker>(c => (c.controller, c.roofs) = (controller, head.Get<CollidingEnumerator>()));
        });
        return o.Child("WallFront", wall => Feel(wall, true)).Child("WallBack", wall => Feel(wall, false));

        void Feel(SceneObject wall, bool front) => wall.At(front ? foot : -foot, foot + WallBoxSize / 2).OnLayer(Layers.IgnoreRaycast)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(WallBoxSize, WallBoxSize), true))
            .With<WallCheck>(w => (w.controllerGameObject, w.isFront) = (o, front));
    }
}
