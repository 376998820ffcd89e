namespace Brondelix.Content;

/// Gives a character its body: the part that bumps into things, and the probes that feel ground, walls and ledges.
/// Its object stands where its feet are.
public static class CharacterBody
{
    // Of the foot: the ground probe is a little narrower, so that walls are no ground, and reaches deeper, so that steep slopes are
    // and nobody flies off where a run goes over the top of a hill.
    const float ProbeSize = 0.875f, ProbeDepth = 0.75f;
    const float WallBox = 0.8f, HeadBox = 0.4f;
    const float Squeeze = 0.05f;                    // by which a roof must press on the head

    internal static readonly PhysicsMaterial smooth = new() { Name = "Body", friction = 0 };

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
            probe.OnLayer(Layers.IgnoreRaycast)
                .With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (foot * ProbeSize, new(0, foot * (ProbeSize - ProbeDepth)), true))
                .With<GroundCheck>(g => (g.controller, g.layers) = (controller, LayerMask.Of(Layers.Ground)));
            controller.groundCheck = probe.Transform;
        });
        o.Child("Head", head =>
        {
            head.At(0, height - HeadBox / 2 - Squeeze).OnLayer(Layers.IgnoreRaycast)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(HeadBox, HeadBox), true))
                .With<CollidingEnumerator>(e => (e.mask, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.Ground), false, false));
            o.With<CrushedChecker>(c => (c.controller, c.roofs) = (controller, head.Get<CollidingEnumerator>()));
        });
        return o.Child("WallFront", wall => Feel(wall, true)).Child("WallBack", wall => Feel(wall, false));

        void Feel(SceneObject wall, bool front) => wall.At(front ? foot : -foot, foot + WallBox / 2).OnLayer(Layers.IgnoreRaycast)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(WallBox, WallBox), true))
            .With<WallCheck>(w => (w.controllerGameObject, w.isFront) = (o, front));
    }
}
