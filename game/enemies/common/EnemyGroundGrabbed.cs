/// A hero carries the enemy. It can neither hurt nor be hurt until he lets go or throws it.
public class EnemyGroundGrabbed : EnemyState
{
    const int FramesBetweenTurns = 15;

    bool wasGrabbable;
    int flipCD;
    float lastZ;

    public Custom2DController attackerController { get; private set; }

    public override void Init()
    {
        base.Init();
        (flipCD, attackerController) = (0, null);
    }

    public override void GetTransitionParam(object param)
    {
        if (param is Transform attacker) attackerController = attacker.Get<Custom2DController>();
    }

    public override void Enter()
    {
        Show("Grabbed", true);
        if (controller.Animator != null) controller.Animator.ResetTrigger("Grabbed_Loose");
        controller.AnimatorPlay("Grabbed");
        (wasGrabbable, Fight.canBeGrabbed) = (Fight.canBeGrabbed, false);
        controller.DesactivateDamageReceiver(true);
        controller.DisableShadow();
        Fight.AttackColliderOffEvenAlwaysOn();
        Fight.SetFightZoneTarget(null);
        controller.SetRotation(0);
        lastZ = controller.Transform.Position.Z;
        controller.EnableAllPhysCol(false);
        controller.EnableCharacterCollider(false);
        base.Enter();
    }

    // The enemy keeps facing the hero.
    public override void UpdateState()
    {
        Body.Velocity = Vector2.Zero;
        if (flipCD > 0) flipCD--;
        else if (attackerController != null && attackerController.GetSpriteDirection() == controller.GetSpriteDirection())
        {
            controller.FlipCharacter(true);
            flipCD = FramesBetweenTurns;
        }
        base.UpdateState();
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        controller.EnableShadow();
        Show("Grabbed_Run", false);
        Show("Grabbed", false);
        Fight.canBeGrabbed = wasGrabbable;
        controller.ActivateDamageReceiver();
        controller.EnableAllPhysCol(true);
        if (Fight.attackColliderAlwaysOn) Fight.AttackColliderOn(false, false);
        controller.Transform.Position = controller.Transform.Position with { Z = lastZ };
        controller.EnableCharacterColliderWhenPossible();
        base.Exit();
    }
}
