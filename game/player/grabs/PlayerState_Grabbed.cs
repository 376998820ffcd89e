/// A friend carries the hero, whose player can hammer the buttons to get down.
public class PlayerState_Grabbed : PlayerState
{
    const int TurnPause = 15;                                   // frames between two turns
    const float HitReleaseDelay = 0.25f, SolidDelay = 1;        // seconds after which a hit sets the hero free; seconds until characters bump into him again

    public int inputToLeaveGrabbed = 5;                         // presses; one more than this sets the hero free
    public float safeTime = 2;                                  // seconds after being set down in which nobody can lift the hero again

    bool? wasGrabbable;
    Custom2DController attackerController;
    int flipCD, inputDone;
    float lastZ, safeUntil;

    public bool IsSafeFromGrabs => Clock.Now < safeUntil;

    public void ProtectFromGrabs() => safeUntil = Clock.Now + safeTime;

    public override void Init()
    {
        base.Init();
        safeUntil = float.NegativeInfinity;
        wasGrabbable ??= controller.Fight2D != null && controller.Fight2D.canBeGrabbed;
        (attackerController, flipCD) = (null, 0);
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
        controller.Fight2D.canBeGrabbed = false;
        controller.DisableShadow();
        controller.Fight.AttackColliderOffEvenAlwaysOn();
        // If gravity has just turned, a turn about his feet would put his head into the floor.
        controller.AlignAround(controller.LeansInAir ? controller.visualCenterOffset : Vector2.Zero, controller.UprightAngle, 1);
        lastZ = controller.GetTransformPosition().Z;
        controller.DisableAllPhysCol(false);
        controller.EnableCharacterCollider(false);
        controller.DesactivateDamageReceiver(true);
        controller.IsJumping = false;                           // or a hero caught in mid-jump would finish the jump when he is set down
        inputDone = 0;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (!IsHeld)
        {
            SetTrigger("Grabbed_Loose");
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (inputDone > inputToLeaveGrabbed || timeSinceInState > HitReleaseDelay && controller.IsAnimatorStateWithTagActive("Hit")) EndGrabFromInput();
        if (!isActive) return;

        controller.RigidB2D.Velocity = Vector2.Zero;
        controller.EnableCharacterCollider(false);
        FaceHolder();
        if (IsPressed(InputType.grab) || IsPressed(InputType.attack) || IsPressed(InputType.heavyAttack) || IsPressed(InputType.jump)) inputDone++;
        if (!controller.IsAnimatorStateWithTagActive("Grabbed")) controller.AnimatorPlay("Grabbed");
        base.UpdateState();
    }

    bool IsHeld => attackerController != null && !attackerController.IsNull() && !attackerController.Invisible
        && attackerController.stateMachine.IsStateActive(StateNames.Grab);

    void FaceHolder()
    {
        if (flipCD > 0) flipCD--;
        else if (attackerController.GetSpriteDirection() == controller.GetSpriteDirection())
        {
            controller.FlipCharacter(false);
            flipCD = TurnPause;
        }
    }

    public void EndGrabFromInput()
    {
        if (attackerController != null) attackerController.SendMessageToStateMachine(PlayerStateMachineMessage.endOfGrab, null);
    }

    public override void Exit()
    {
        controller.EnableShadow();
        Show("Grabbed_Run", false);
        Show("Grabbed", false);
        controller.Fight2D.canBeGrabbed = wasGrabbable == true;
        controller.ActivateDamageReceiver();
        ReturnToHolder();
        PullFeetOutOfGround();
        MoveOutOfRoof();
        controller.EnableAllPhysCol(true);
        attackerController = null;
        if (controller.Fight.attackColliderAlwaysOn) controller.Fight.AttackColliderOn(false, false);
        controller.EnableInputs = true;                         // the grab may have cut off a clip that would have switched the inputs on again
        controller.SetTransformPosition(controller.GetTransformPosition() with { Z = lastZ });
        controller.EnableCharacterColliderWhenClear(SolidDelay);
        base.Exit();
    }

    // On the way to his friend's hands, and as he is thrown, the hero may have been pushed into a wall or the ground, and would get stuck there.
    void ReturnToHolder()
    {
        if (attackerController == null) return;
        Vector2 middle = controller.GetCenterPosition().Flat(), holder = attackerController.GetCenterPosition().Flat();
        if (Footing.IsGroundBetween(holder, middle, attackerController)) controller.SetPosition(controller.GetPosition() + (holder - middle).WithZ(0));
    }

    // A friend who begins to lift the hero, or lets go of him, holds him so low that his feet dip into the ground.
    // He would get stuck there if gravity turned at that moment, or if he couldn't move right after it.
    void PullFeetOutOfGround()
    {
        var (feet, up) = (controller.GetRigidPosition(), controller.Transform.Up.Flat());
        if (Physics.LineCast(feet + Footing.Height / 2 * up, feet, LayerMask.Of(Layers.Ground), out var ground, triggers: false) && ground.Distance > 0)
            controller.SetPosition(controller.GetPosition() + (ground.Point - feet).WithZ(0));
    }

    // While he was held overhead, the hero may have been pushed into a low roof, and would get stuck there.
    void MoveOutOfRoof()
    {
        var place = controller.GetRigidPosition();
        if (Footing.HeadRoom(place, 1) == 0 && Footing.HasSafeGroundBelow(place, out var ground)) controller.SetPosition(ground.WithZ(controller.GetPosition().Z));
    }
}
