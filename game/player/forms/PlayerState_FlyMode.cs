/// The hero flies on something that follows him about, such as a cloud or a dandelion clock.
/// It waits where he leaves it, and comes when he calls. Heroes can only fly while a rule of the level allows it.
public partial class PlayerState_FlyMode : PlayerState
{
    /// Stored data contains these numbers.
    public enum FlyMode_Type { Normal = 0, Plane = 1, JetPack = 2, MixNormalPlane = 3 }

    const float LandingFadeTime = 0.05f;                        // seconds to blend into the pose on foot

    public FlyMode_Type FlyType;
    public ChangeTransformRigidbodyRandom.ChangeRigidbody2DValues newValuesOnActivation = new();
    public string hitGetOutOfFlyObjectTag = "RemoveFlyMode";    // tag of the things that throw the hero off

    bool physicInitDone, nextIsSlowMoHit;
    bool hasBeenReverted = true;                                // whether the hero's body has its own weight and drag again

    public override void Init()
    {
        base.Init();
        controller.InitDashTimerIfExist();
        controller.InitDodgeTimerIfExist();
        (objectAttached, physicInitDone, nextIsSlowMoHit) = (false, false, false);
    }

    /// `param` is true if the cloud should be under the hero at once.
    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        instantTpFollowingObject = param is true;
    }

    public override void Enter()
    {
        controller.ResumesFlying = false;
        if (!IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode))
        {
            Land();
            return;
        }
        controller.ForceShadowHidden(true);
        (nextIsSlowMoHit, physicInitDone, needToResetStickForNewDash) = (false, false, true);
        ForgetBonus();
        MobileSpecialInputHandler.SetFlying(controller, true);
        controller.AvailableJumps = controller.maxPossibleJumps;
        controller.ResetGravityInertia();
        if (onlyFlyIfObjectAttached) controller.maxSpeedY *= maxYSpeedRatioBeforeObjectAttached;
        else TakeOff();
        if (controller.canAirDash) controller.ResetAvailableAirDash();
        CallCloud();
        base.Enter();
    }

    // Ends the flight at once, because flying isn't allowed here.
    void Land()
    {
        controller.UnspawnFlyModeObject();
        GoTo(StateNames.NormalMovement);
    }

    void TakeOff()
    {
        physicInitDone = true;
        controller.DisabledGravity = true;
        controller.ResetGravityInertia();
        TryRevertRigidBodyValues();
        newValuesOnActivation.ApplyChanges(controller.RigidB2D);
        hasBeenReverted = false;
        if (onlyFlyIfObjectAttached) RestoreMaxSpeed();
    }

    void RestoreMaxSpeed() => controller.maxSpeedY /= maxYSpeedRatioBeforeObjectAttached;

    /// Gives the hero's body back the weight and drag that it has on foot.
    public void TryRevertRigidBodyValues()
    {
        if (hasBeenReverted) return;
        hasBeenReverted = true;
        newValuesOnActivation.RevertLastChanges(controller.RigidB2D);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        switch (enumValue)
        {
            case PlayerStateMachineMessage.dashResetTimer: controller.ResetDashTimer(); break;
            case PlayerStateMachineMessage.dodgeResetTimer: controller.ResetDodgeTimer(); break;
            case PlayerStateMachineMessage.ReceivedHit when value is SceneObject what && what != null && what.Tag == hitGetOutOfFlyObjectTag:
                GoTo(StateNames.NormalMovement);
                break;
        }
    }

    /// A dash or a stun only interrupts the flight: afterwards the hero flies on.
    public override bool CanExitState(string nextStateTag)
    {
        nextIsSlowMoHit |= nextStateTag == StateNames.SlowMoHit;
        controller.ResumesFlying = nextStateTag is StateNames.Dash or StateNames.Stun;
        return base.CanExitState(nextStateTag);
    }

    public override void Exit()
    {
        if (!nextIsSlowMoHit) LeaveCloud();
        controller.Fight.AttackColliderOff();
        controller.DisabledGravity = false;
        controller.ForceShadowHidden(false);
        if (physicInitDone) TryRevertRigidBodyValues();
        else if (onlyFlyIfObjectAttached) RestoreMaxSpeed();
        physicInitDone = false;
        ResetLightningCharge();
        if (sound != null)
        {
            sound.Stop();
            sound.toCheckSpeed = null;
        }
        if (controller.AnimationEventHandler.Is(out var events) && !controller.IsDead) events.DialogSound("PC_VO_Cloud_Out");
        MobileSpecialInputHandler.SetFlying(controller, false);
        if (controller.FightP.Is(out var fight) && fight.CurrentPowerUpRessource >= fight.maxPowerUpRessource) PlayerUI.ExplainPower(controller);
        base.Exit();
    }
}
