/// A flyer glides to where its spawner wants it, in half a second at most.
public class EnemyFlyingSpawning : EnemyState
{
    const float MAX_SPAWN_TIME = 0.5f;                          // seconds

    Vector3? startPosition;
    float timeToTarget, elapsedTime;                            // seconds

    public override void Enter()
    {
        base.Enter();
        startPosition = null;
        controller.AnimatorPlay("Idle");
    }

    public override void LateUpdateState()
    {
        var (place, target) = (controller.Transform.Position, controller.SpawningTarget);
        if (startPosition is null) Prepare(place, target);
        if (Same(target, Vector3.Zero) || Same(target, place) || elapsedTime > timeToTarget)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        elapsedTime += Clock.Delta;
        controller.SetPosition(Blend(startPosition.Value, target, elapsedTime / timeToTarget));
    }

    // Not in `Enter`: the spawner gives its orders only after that.
    void Prepare(Vector3 place, Vector3 target)
    {
        (startPosition, elapsedTime) = (place, 0);
        timeToTarget = controller.SpawningSpeed > 0 ? float.Min(MAX_SPAWN_TIME, Vector3.Distance(place, target) / controller.SpawningSpeed) : MAX_SPAWN_TIME;
        Switch(controller.colliders, !controller.spawnWithoutColliders);
    }

    public override void Exit()
    {
        controller.ResetSkeletonPose();
        Switch(controller.colliders, true);
        base.Exit();
    }
}
