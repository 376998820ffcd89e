using static ChangeTransformRigidbodyRandom;

namespace Brondelix.Content.Puppets;

public partial class Poppy
{
    const float Width = 3.2f, BodyHeight = 4;       // units

    static readonly PhysicsMaterial springy = new() { Name = "Poppy", friction = 0.2f, bounce = 0.5f }, plain = new() { Name = "PoppyAtRest", friction = 0 };

    public override SceneObject Make()
    {
        var poppy = Foe.Body<ExplosiveStateMachine>(Name, EnemySizeType.average, life: 9, Width, BodyHeight, speed: 11).WithLooks(walk: 6).AttacksAfter(-1, -1);
        var reach = FoeEffects.BurstWarningRing(poppy);
        var touch = AddTouchTrigger(poppy);
        return poppy.Tuned<AI2DController>(c => c.maxDistanceVisibility = 36).Tuned<ExplosiveStateMachine>(m =>
        {
            SetDrops(m.dead);
            (m.dead.applyDeathMovement, m.dead.overrideDeathFx, m.dead.fadeStart) = (false, "None", 0.8f);
            (m.baseExplo.wickFxName, m.stopped.stoppedFxName) = (FoeEffects.Fuse, FoeEffects.PutOut);
            (m.baseExplo.explosiveObjectAnimator, m.baseExplo.exploseOnContact) = (reach, touch);
            (m.goNearPlayer.distanceWhenStartingToExplode, m.goNearPlayer.timeToExplose, m.goNearPlayer.timBeforeExploseByItself) = (7, FuseTime, 12);
            m.stopped.wakeUpInGrabbed = true;
            (m.thrown.impulseForceRatio, m.bouncing.newRigidBodyValues) = (0.42f, ThrownBody());
            (m.bouncing.physicMatToApply, m.bouncing.neutralMat, m.bouncing.receiveFroceFromHitRatio) = (springy, plain, 2);
        });
    }

    // A thrown poppy flies and falls like any other foe.
    static ChangeRigidbody2DValues ThrownBody() => new() { changeLlinearDrag = true, linearDrag = 0.2f, changeGravityScale = true, gravityScale = 9 };

    // A poppy in flight bursts when it touches a foe or the ground.
    static CollidingEnumerator AddTouchTrigger(SceneObject poppy) => new SceneObject("Touch", poppy.Transform).At(0, 0.4f * BodyHeight)
        .OnLayer(Layers.PlayerFightCollider).Tagged(Custom2DController.SwitchedByStatesTag).Off()
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2.8f, true))
        .With<CollidingEnumerator>(e =>
            (e.mask, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.EnemyDamageReceiver, Layers.Ground), false, false))
        .Get<CollidingEnumerator>();
}
