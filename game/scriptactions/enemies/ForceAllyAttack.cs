namespace ScriptActions;

/// Makes an ally shoot at something, or in a direction.
public class ForceAllyAttack : ScriptAction
{
    public ScriptVariable<SceneObject> targetObject = new();    // the ally who shoots
    public Vector2 baseTrajectory;                              // direction of the shot if there is no target
    public ScriptVariable<SceneObject> target = new();
    public TrajectoryParam param = new();

    // Without a shooter, the script waits for ever. If the shooter isn't an ally, the script goes on without a shot.
    public override void OnEnter()
    {
        if (!ObjectOf(targetObject).Is(out var shooter)) return;
        Aim(shooter.Transform.Position);
        if (SpecialRules.IsRuleActive(SpecialRules.RuleType.EnemiesPasivity) && shooter.Get<AI2DController>().Is(out var ally) && ally.canBecomeAlly
            && ally.stateMachine.GetState(StateNames.FollowAlly) is EnemyGroundFollowAllyState following) following.AttackProjectileThisDir(param, Sign(baseTrajectory.X));
        Finish();
    }

    void Aim(Vector3 from)
    {
        if (target.value.Is(out var aim)) baseTrajectory = (aim.Transform.Position - from).Flat();
        (param.baseTrajectory, param.target) = (baseTrajectory, (from.Flat() + baseTrajectory).WithZ(0));
        (param.setZToZero, param.overrideTarget, param.initialForceFactor) = (false, true, 1);
    }
}
