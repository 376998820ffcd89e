/// An enemy has charged into a wall and sits there, dizzy.
public class EnemyGroundChargeStunState : EnemyState
{
    public float maxTimeInState = 3;                            // seconds
    public string chargeAttackHitWall = "ChargeAttackHitWall", chargeAttackStunLoop = "ChargeAttackStunLoop", chargeStunOut = "ChargeStunOut";

    bool isExiting;

    public override void Enter()
    {
        controller.StandStill();
        controller.CanChooseToMove = isExiting = false;
        controller.AnimatorCrossFade(chargeAttackHitWall, 0.1f);
        base.Enter();
    }

    public override void UpdateState()
    {
        Fight.AttackColliderOff();
        if (isExiting && !IsPlayingTag("Charge") && !IsPlayingTag("ChargeStun")) GoTo(StateNames.AfterAttack);
        else if (!isExiting && timeSinceInState > maxTimeInState)
        {
            (isExiting, Fight.isInterruptible) = (true, false);
            controller.AnimatorCrossFade(chargeStunOut, 0.1f);
        }
        base.UpdateState();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        controller.CanChooseToMove = Fight.isInterruptible = true;
        controller.FaceClosestHero();
        Fight.AttackColliderOff();
        base.Exit();
    }
}
