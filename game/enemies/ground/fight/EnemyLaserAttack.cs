/// An enemy stands and sweeps a beam through the level. The beam ends at the first thing in its way.
public class EnemyLaserAttack : EnemyState
{
    const float Fade = 0.15f;                                   // seconds from one clip to the next

    public SceneObject toEnable;                                // the beam
    public AdaptLaser adaptLaser;
    public Curve angleDuringTime;                               // in full turns: 0 is to the right, 0.25 up, whichever way the enemy faces
    public float duration = 3.5f;                               // seconds
    public float maxLaserDistance = 200;                        // units
    public LayerMask raycastMask;

    bool startedLoopAnim, startedLaser;
    float startedLaserSince;                                    // seconds

    public override bool IsStrike => true;

    public override void Init()
    {
        base.Init();
        Switch(toEnable, false);
    }

    public override void Enter()
    {
        controller.StandStill();
        controller.CanChooseToMove = false;
        controller.AnimatorCrossFade("EnterLoopAttack", Fade);
        (startedLoopAnim, startedLaser, startedLaserSince) = (false, false, 0);
        base.Enter();
    }

    public override void UpdateState()
    {
        startedLoopAnim |= IsPlaying("LoopAttackLoop");
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (startedLoopAnim) Sweep();
        if (startedLaser && startedLaserSince >= duration)
        {
            controller.AnimatorCrossFade("ExitLoopAttack", Fade);
            GoTo(StateNames.NormalMovement);
        }
        else base.FixedUpdateState();
    }

    void Sweep()
    {
        if (startedLaser) startedLaserSince += Clock.Step;
        else Switch(toEnable, startedLaser = true);
        if (adaptLaser == null) return;
        float currentAngle = 360 * (angleDuringTime?.At(duration > 0 ? startedLaserSince / duration : 1) ?? 0);
        var way = Vector2.Transform(Vector2.UnitX, Angles.PlaneRotation(currentAngle));
        foreach (var start in adaptLaser.startTransform)
        {
            var from = start.Position.Flat();
            adaptLaser.target.Position = (from + way * (Physics.RayCast(from, way, maxLaserDistance, raycastMask, out var hit) ? hit.Distance : maxLaserDistance)).WithZ(0);
        }
    }

    public override void Exit()
    {
        controller.CanChooseToMove = true;
        Switch(toEnable, false);
        base.Exit();
    }
}
