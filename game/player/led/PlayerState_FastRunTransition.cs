/// The hero runs to a point, or beside something that moves, for levels and cutscenes.
/// If the computer plays him, he finds his own way around obstacles.
/// A hero who gets stuck on the way to a point gives up.
public class PlayerState_FastRunTransition : PlayerState_ScriptedRun
{
    const float Patience = 1;                                   // seconds without getting any farther
    const float Headway = 0.5f;                                 // units that count as getting farther

    Vector2 lastHeadway;
    float waited;                                               // seconds since then

    public override void Enter()
    {
        base.Enter();
        (fastRunTransitionParam.hasArrived, lastHeadway, waited) = (false, controller.GetRigidPosition(), 0);
        if (controller.TransformationManager.Is(out var forms) && (forms.IsTransformed || forms.IsInTransitionTransform_In))
            forms.EffectiveStartTransitionOUT(fastRunTransitionParam, true);
        if (controller.underworldSoul is not { } soul || soul == null) return;
        soul.soulModeStopMove = 0;
        if (controller.IsAnimatorStateWithTagActive("Shoot")) controller.AnimatorPlay(GlobalParam.UnderWorldSoulParam.shootToIdleAnimName);
    }

    public override void UpdateState()
    {
        if (FindsHisWay) controller.UpdateJump(1, hearsInFilms: true);
        if (fastRunTransitionParam.exitWhenReachingTarget && (FindsHisWay ? controller.playerAI.HasReached(fastRunTransitionParam.target) : IsThere))
        {
            fastRunTransitionParam.hasArrived = true;
            GoTo(StateNames.NormalMovement);
            return;
        }
        controller.TakeInputs(this);
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (fastRunTransitionParam.exitWhenReachingTarget && IsStuck())
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (FindsHisWay) MoveAsHeThinks();
        else
        {
            float x = TargetX;
            controller.MeshDirectionChoose(controller.AsHeStands(Follows ? SideOf(x) : initialDir), false, false, 1, true);
            RunTowards(x);
        }
        base.FixedUpdateState();
    }

    bool IsStuck()
    {
        var place = controller.GetRigidPosition();
        if (Vector2.Distance(place, lastHeadway) > Headway) (lastHeadway, waited) = (place, 0);
        return (waited += Clock.Step) > Patience;
    }

    public override void FixedUpdatePlayerIAState()
    {
        base.FixedUpdatePlayerIAState();
        if (FindsHisWay) controller.playerAI.GoToTarget(Follows ? fastRunTransitionParam.followTarget.Position.Flat() + fastRunTransitionParam.followOffset : fastRunTransitionParam.target);
    }

    bool FindsHisWay => controller.GetIsPlayerIA() && IAGraph.Ways != null;

    // The hero's inputs are blocked, so the buttons that the computer presses are handled here. Leaps use full speed, as they were planned.
    void MoveAsHeThinks()
    {
        var pressed = Inputs.data;
        float stick = controller.AsHeStands(controller.IsGrounded ? pressed.horizontal * fastRunTransitionParam.speedRatio : pressed.horizontal);
        if (pressed.jump) controller.PerformJump(Quaternion.Identity);
        else if (pressed.jumpHold && pressed.vertical < 0 && controller.IsGrounded) controller.FallFromOnWayPlatform();
        controller.TurnToward(stick);
        controller.KeepFooting(stick, LayerGround);
        controller.NormalMovement(stick, LayerGround, false);
    }

    bool Follows => !fastRunTransitionParam.exitWhenReachingTarget && fastRunTransitionParam.followTarget != null;

    float TargetX => Follows ? fastRunTransitionParam.followTarget.Position.X + fastRunTransitionParam.followOffset.X : fastRunTransitionParam.target.X;
}
