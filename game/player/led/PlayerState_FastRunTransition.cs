/// The hero runs to a point, or beside something that moves, for levels and cutscenes.
/// If the computer plays him, he finds his own way around obstacles.
/// A hero who gets stuck on the way to a point gives up.
public class PlayerState_FastRunTransition : PlayerState_ScriptedRun
{
    const float StuckTime = 1;                                  // seconds without getting any farther
    const float MinProgress = 0.5f;                             // units that count as getting farther

    Vector2 lastHeadwayPlace;
    float timeWithoutHeadway;                                   // seconds since the hero last got farther

    public override void Enter()
    {
        base.Enter();
        (fastRunTransitionParam.hasArrived, lastHeadwayPlace, timeWithoutHeadway) = (false, controller.GetRigidPosition(), 0);
        if (controller.TransformationManager.Is(out var forms) && (forms.IsTransformed || forms.IsInTransitionTransform_In))
            forms.EffectiveStartTransitionOUT(fastRunTransitionParam, true);
        if (controller.underworldSoul is not { } soul || soul == null) return;
        soul.soulModeStopMove = 0;
        if (controller.IsAnimatorStateWithTagActive("Shoot")) controller.AnimatorPlay(GlobalParam.UnderWorldSoulParam.shootToIdleAnimName);
    }

    public override void UpdateState()
    {
        if (UsesPathfinding) controller.UpdateJump(1, hearsInFilms: true);
        if (fastRunTransitionParam.exitWhenReachingTarget && (UsesPathfinding ? controller.playerAI.HasReached(fastRunTransitionParam.target) : HasArrived))
        {
            fastRunTransitionParam.hasArrived = true;
            GoTo(StateNames.NormalMovement);
            return;
        }
        controller.BlockInputs(this);
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (fastRunTransitionParam.exitWhenReachingTarget && IsStuck())
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (UsesPathfinding) MoveByComputerInputs();
        else
        {
            float x = TargetX;
            controller.MeshDirectionChoose(controller.FlipIfUpsideDown(FollowsTarget ? SideOf(x) : initialDir), false, false, 1, true);
            RunTowards(x);
        }
        base.FixedUpdateState();
    }

    bool IsStuck()
    {
        var place = controller.GetRigidPosition();
        if (Vector2.Distance(place, lastHeadwayPlace) > MinProgress) (lastHeadwayPlace, timeWithoutHeadway) = (place, 0);
        return (timeWithoutHeadway += Clock.Step) > StuckTime;
    }

    public override void FixedUpdatePlayerIAState()
    {
        base.FixedUpdatePlayerIAState();
        if (UsesPathfinding) controller.playerAI.GoToTarget(FollowsTarget ? fastRunTransitionParam.followTarget.Position.Flat() + fastRunTransitionParam.followOffset : fastRunTransitionParam.target);
    }

    bool UsesPathfinding => controller.GetIsPlayerIA() && IAGraph.Ways != null;

    // The hero's inputs are blocked, so the buttons that the computer presses are handled here.
    // In the air he moves at full speed, because the computer plans its leaps that way.
    void MoveByComputerInputs()
    {
        var pressed = Inputs.data;
        float stick = controller.FlipIfUpsideDown(controller.IsGrounded ? pressed.horizontal * fastRunTransitionParam.speedRatio : pressed.horizontal);
        if (pressed.jump) controller.PerformJump(Quaternion.Identity);
        else if (pressed.jumpHold && pressed.vertical < 0 && controller.IsGrounded) controller.FallFromOnWayPlatform();
        controller.TurnToward(stick);
        controller.KeepFooting(stick, LayerGround);
        controller.NormalMovement(stick, LayerGround, false);
    }

    bool FollowsTarget => !fastRunTransitionParam.exitWhenReachingTarget && fastRunTransitionParam.followTarget != null;

    float TargetX => FollowsTarget ? fastRunTransitionParam.followTarget.Position.X + fastRunTransitionParam.followOffset.X : fastRunTransitionParam.target.X;
}
