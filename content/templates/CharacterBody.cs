namespace Brondelix.Content;

/// Gives a character its body: the part that bumps into things, and the probes that feel ground, walls and ledges.
/// Its object stands where its feet are.
public static class CharacterBody
{
    // Of the foot: the ground probe is a little narrower, so that walls are no ground, and reaches a little deeper, so that steep slopes are.
    const float ProbeSize = 0.875f, ProbeDepth = 0.13f;
    const float WallBox = 0.8f;

    static readonly PhysicsMaterial smooth = new() { Name = "Body", friction = 0 };

    /// Units; it is round above and below. The controller may be added before, to be of another kind.
    public static SceneObject Body(this SceneObject o, float width, float height, int layer = Layers.Player)
    {
        float foot = width / 2;
        o.OnLayer(layer).With<RigidBody>(b => (b.GravityScale, b.Frozen, b.Smooth) = (0, Freeze.Rotation, true));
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
            probe.OnLayer(layer).With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (foot * ProbeSize, new(0, foot * (ProbeSize - ProbeDepth)), true))
                .With<GroundCheck>(g => (g.controller, g.layers) = (controller, LayerMask.Of(Layers.Ground)));
            controller.groundCheck = probe.Transform;
        });
        return o.Child("WallFront", wall => Feel(wall, true)).Child("WallBack", wall => Feel(wall, false));

        void Feel(SceneObject wall, bool front) => wall.At(front ? foot : -foot, height / 2).OnLayer(layer)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(WallBox, WallBox), true))
            .With<WallCheck>(w => (w.controllerGameObject, w.isFront) = (o, front));
    }
}
