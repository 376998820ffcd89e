/// Runs to a point or beside something that moves, for levels and cutscenes.
public class PlayerState_FastRunTransition : PlayerState_ScriptedRun
{
    public override void Enter()
    {
        base.Enter();
        if (controller.TransformationManager.Is(out var forms) && (forms.IsTransformed || forms.IsInTransitionTransform_In))
            forms.EffectiveStartTransitionOUT(fastRunTransitionParam, true);
        if (controller.underworldSoul is not { } soul || soul == null) return;
        soul.soulModeStopMove = 0;
        if (controller.IsAnimatorStateWithTagActive("Shoot")) controller.AnimatorPlay(GlobalParam.UnderWorldSoulParam.shootToIdleAnimName);
    }

    public override void UpdateState()
    {
        if (fastRunTransitionParam.exitWhenReachingTarget && IsThere)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        controller.TakeInputs(this);
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        float x = TargetX;
        controller.MeshDirectionChoose(Follows ? SideOf(x) : initialDir, false, false, 1, true);
        RunTowards(x);
        base.FixedUpdateState();
    }

    bool Follows => !fastRunTransitionParam.exitWhenReachingTarget && fastRunTransitionParam.followTarget != null;

    float TargetX => Follows ? fastRunTransitionParam.followTarget.Position.X + fastRunTransitionParam.followOffset.X : fastRunTransitionParam.target.X;
}
