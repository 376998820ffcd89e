/// The hero reaches for a friend or a thing, lifts it and holds it. The child states decide what he does with it.
public partial class PlayerState_Grab : PlayerState
{
    const float ClipStartTimeout = 1;                           // seconds

    public float moveEnemyToGrabBoneSpeed = 2;                  // the higher, the faster the load moves to the hero's hands

    public bool isThrowing { get; set; }
    public bool readyToChoose { get; set; }                     // the load is lifted, and the buttons have been released
    public Transform target { get; set; }
    public Custom2DController targetController { get; set; }    // null if the load is a thing
    public Grabbable overrideNextObjectToGrab { get; set; }     // will be grabbed next, however far away it is

    bool shouldHoldTarget = true, grabAnimStarted;

    /// A reset doesn't call `Exit`, so the hero's hands must be emptied here.
    public override void Init()
    {
        base.Init();
        if (EnemiesManager.singleton == null) TavikDebug.DebugLog("Cannot find enemiesManager in PlayerState_Grab");
        overrideNextObjectToGrab = null;
        readyToChoose = false;
        DropThing();
        EmptyHands();
    }

    void EmptyHands()
    {
        (target, targetController, timeSinceGrabbed) = (null, null, 0);
        shouldHoldTarget = true;
        targetAttached = grabAnimStarted = isThrowing = false;
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Enter()
    {
        EmptyHands();
        Show("GrabTarget", false);
        if (controller.Animator != null) controller.Animator.ResetTrigger("Grab_Loose");
        Show("Grabbing", true);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (IsClipOver() || IsThingGone || target != null && !controller.IsGrounded) Release();
        else if (targetController != null && (targetController.IsDead || targetController.graphics != null && !targetController.graphics.ActiveInHierarchy))
        {
            (target, targetController) = (null, null);
            GoTo(StateNames.NormalMovement);
        }
        else
        {
            GrabbedPlacement();
            SetTargetGrabbed();
            base.UpdateState();
        }
    }

    // Whether the thing in the hero's hands broke. A destroyed thing equals null, so `ReferenceEquals` tells it from empty hands.
    // A pool may also have handed out the same thing again already. Then the thing no longer names this hero as its holder.
    bool IsThingGone => !ReferenceEquals(target, null) && targetController == null && !HoldsThing;

    bool IsClipOver()
    {
        bool plays = controller.IsAnimatorStateWithTagActive("Grab");
        grabAnimStarted |= plays;
        return !plays && (grabAnimStarted || timeSinceInState >= ClipStartTimeout);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        switch (enumValue)
        {
            case PlayerStateMachineMessage.grabON when target == null:
                GrabNearestEnemy();
                break;
            case PlayerStateMachineMessage.grabOFF when target != null:
                if (IsInState(StateNames.GrabIdle)) shouldHoldTarget = false;
                ReleaseEnemy();
                break;
            case PlayerStateMachineMessage.endOfGrabAnim when target == null:
                GoTo(StateNames.NormalMovement);
                break;
            case PlayerStateMachineMessage.endOfGrab or PlayerStateMachineMessage.Interrupt when !isThrowing:
                TavikDebug.DebugLog("endOfGrab release");
                Release();
                break;
        }
    }

    /// Friends, and bombs whose fuse doesn't burn, come before other things. A friend played by the computer comes last:
    /// he is always near, so heroes would keep lifting him instead of the thing that they want.
    public void GrabNearestEnemy()
    {
        if (overrideNextObjectToGrab != null)
        {
            GrabThing(overrideNextObjectToGrab);
            overrideNextObjectToGrab = null;
        }
        else if (GrabbableManager.SomebodyInReachOf(controller).Is(out var friend) && !(PlayerNetSpawner.IsFriend(friend) && GrabbableManager.ThingInReachOf(controller) != null))
        {
            Lift(friend.Transform, friend);
            friend.stateMachine.TransitionTo(StateNames.Grabbed, controller.Transform);
        }
        else if (GrabbableManager.ThingInReachOf(controller).Is(out var thing)) GrabThing(thing);
        else ShowEmptyHands();
    }

    void GrabThing(Grabbable thing)
    {
        Lift(thing.Transform, null);
        thing.Grab(controller);
    }

    void Lift(Transform load, Custom2DController character)
    {
        (target, targetController) = (load, character);
        Show("GrabTarget", true);
        controller.AnimatorCrossFade("GrabSuccess", 0.1f);
    }

    /// Puts a friend back into the grabbed state if something else took him out of it.
    public void SetTargetGrabbed()
    {
        if (target == null || targetController == null || targetController.IsDead) return;
        var machine = targetController.stateMachine;
        if (!machine.IsStateActive(StateNames.Grabbed) && !machine.IsStateActive(StateNames.Thrown) && !machine.IsStateActive(StateNames.WaitForControl))
            machine.TransitionTo(StateNames.Grabbed, controller.Transform);
    }

    void Release()
    {
        ReleaseEnemy();
        GoTo(StateNames.NormalMovement);
    }

    public void ReleaseEnemy()
    {
        if (!controller.IsJumping) SetTrigger("Grab_Loose");
        if (target != null && targetController != null) SetDown(targetController);
        else DropThing();
        (target, targetAttached) = (null, false);
    }

    bool HoldsThing => target != null && target.Get<Grabbable>().Is(out var thing) && thing.lastGrabController == controller;

    void DropThing()
    {
        if (HoldsThing) target.Get<Grabbable>().Release();
    }

    void SetDown(Custom2DController friend)
    {
        if (friend.IsDead) return;
        if (targetAttached && friend.Animator != null) friend.Animator.SetTrigger("Grabbed_Loose");
        var machine = friend.stateMachine;
        if (!isThrowing && machine.GetState(StateNames.Grabbed) is PlayerState_Grabbed carried) carried.ProtectFromGrabs();
        if (!machine.IsStateActive(StateNames.Thrown) && !machine.IsStateActive(StateNames.Control) && !friend.Invisible) machine.TransitionTo(StateNames.NormalMovement);
    }

    public override void Exit()
    {
        ReleaseEnemy();
        if (controller.Fight != null) controller.Fight.SpecialAttackColliderOff();
        ShowEmptyHands();
        base.Exit();
    }

    void ShowEmptyHands()
    {
        Show("GrabTarget", false);
        Show("Grabbing", false);
    }
}
