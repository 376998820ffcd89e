namespace Brondelix.Content;

/// Furniture of the glasshouse whose drawers serve as steps. Heroes can jump through them, so that no drawer pushes anybody against a wall.
public static class Drawers
{
    public const float Reach = 10, LongReach = 20, CabinetWidth = 52, CabinetHeight = 27;

    const float Thickness = 3;                      // units
    const float SlideTime = 0.3f;                   // seconds to slide out

    /// A drawer that slides out to the left when its knob is struck; scaled by -1, it slides to the right.
    /// Its origin is where its upper edge meets the wall.
    public static SceneObject Side() => Drawer(Reach, "side-drawer");

    /// A drawer with room for a whole party.
    public static SceneObject Long() => Drawer(LongReach, "side-drawer-long");

    static SceneObject Drawer(float reach, string art)
    {
        var drawer = Template("Drawer").Child("Out", o => o.At(-reach, 0));
        var box = new SceneObject("Box", drawer.Transform).OnLayer(Layers.Ground).Tagged(GroundTags.MovingPlatform)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(reach, 0.8f), new(reach / 2, -0.4f))).With<PlatformEffector>(p => p.arc = 150)
            .With<GroundFXInfo>(g => g.type = "Wood").With<RegisterControllers>().With<ApplySimilarForces>(a => a.preventsSlipping = true)
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (2000, 0);
                (b.Drag, b.Frozen, b.Interpolated) = (3, Freeze.Rotation | Freeze.Y, true);
            })
            .With<PlatformMover>(m => m.platformMover_speed = reach / SlideTime).With<OnlyCollideWith>(c => c.onlyAccepted = ~LayerMask.Of(Layers.Ground))
            .With<SoundWhileMoving>(s => (s.start, s.stop) = ("Drawer_Run", "Drawer_Stop"))
            .Child("Art", o => o.At(reach, 0, 0.45f).Drawn("glasshouse/bench/" + art))
            .Child("Knob", knob => knob.At(-0.6f, -Thickness / 2).OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(3.4f, 9), new(0, -2.4f), true))
                .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false)));
        return drawer.With<PlatformMoverActivable>(a => (a.references, a.target) = ([box.Get<PlatformMover>()], drawer.Transform.Find("Out")));
    }

    /// Puts a drawer into a level and wires its knob. It stays out for `stays` seconds.
    public static SceneObject At(float x, float y, float stays = 3) => At(Side(), x, y, stays);

    public static SceneObject At(SceneObject template, float x, float y, float stays)
    {
        var drawer = LevelPart.Put(template, x, y);
        When(TimerAfter(drawer.GetBelow<CollisionSwitchCondition>(), stays).IsOn()).Then(drawer.Get<PlatformMoverActivable>());
        return drawer;
    }

    /// A seed cabinet, too smooth to climb. It stands on the ground; its origin is its left side.
    public static SceneObject Cabinet() => Template("Cabinet").OnLayer(Layers.Ground).Tagged(GroundTags.NotWall).With<GroundFXInfo>(g => g.type = "Wood")
        .With<BoxCollider>(c => (c.size, c.offset) = (new(CabinetWidth, CabinetHeight), new(CabinetWidth / 2, CabinetHeight / 2)))
        .Child("Art", o => o.At(0, 0, 0.4f).Drawn("glasshouse/bench/cabinet"));
}
