/// At this statue, Rasko plants his pole. It shoots up like a bean and falls over as a bridge, which stays until he strikes or plants it elsewhere.
public partial class RaskoSpecificTrigger : CharacterSpecificTrigger
{
    const string GrowEvent = "GrowStick";               // event in Rasko's animation that makes the pole grow

    [Needed] public SceneObject rkPlatform;             // the pole, inactive at first
    public Clip fallingAnim, disableAnim;
    // Overridden in content/things/statues/BeanCans.cs.
    public float timeBeforeDisable = 0.5f;              // seconds that `disableAnim` takes

    ClipPlayer rkAnimation;
    HeroPose pose;
    bool isPlanting, actionFinished;
    Routine platformRemoval;

    protected override bool HasOwnAction => true;

    public override bool IsActivated() => triggerActivated && actionFinished;
    public override bool IsGPEInUse() => triggerActivated && actionFinished;

    public override void OnStart()
    {
        base.OnStart();
        triggerType = TriggerType.RaskoKing;
        bool left = fallingDirection == FallingDirection.Left;
        directionAtAnimBegin = left ? -1 : 1;
        animHorizontalOffset = left ? MathF.Abs(animHorizontalOffset) : -MathF.Abs(animHorizontalOffset);
        rkAnimation = rkPlatform.GetBelow<ClipPlayer>(inactiveToo: true);
        rkPlatform.Active = false;
    }

    public override void ActivateTrigger()
    {
        base.ActivateTrigger();
        pose = HeroPose.Begin(controllerTrigger);
        (isPlanting, actionFinished) = (true, false);
        if (rkPlatform.Transform.ChildCount > 0) rkPlatform.Transform.Child(0).LocalRotation = Quaternion.Identity;
        controllerTrigger.AnimEvent += ListenAnimCustomEvent;
        controllerTrigger.OnReceiveHit += StopAction;
        controllerTrigger.OnActivateSpecGPEEvent(this);         // removes the pole that he planted before, as he has only one
        controllerTrigger.ActivateSpecGPEEvent += ListenSpecGPEActivation;
    }

    public void ListenAnimCustomEvent(string animEventName)
    {
        if (animEventName != GrowEvent) return;
        controllerTrigger.AnimEvent -= ListenAnimCustomEvent;
        EnablePlatform();
    }

    public void EnablePlatform()
    {
        platformRemoval.Stop();
        rkPlatform.Active = true;
        if (rkAnimation != null && fallingAnim != null) rkAnimation.Replay(fallingAnim.Name);
    }

    public override void OnFrame()
    {
        base.OnFrame();
        if (PauseManager.IsTimePaused || !triggerActivated || goToAnimPosition || !controllerTrigger.Is(out var user)) return;
        if (isPlanting) Plant(user);
        else if (actionFinished && IsPressingAttack(user)) EndUse();
    }

    void Plant(PlayerControllerCustom user)
    {
        if (pose.IsShown(user)) user.RigidB2D.Position = user.RigidB2D.Position with { X = Transform.Position.X + animHorizontalOffset };
        if (!pose.HasEnded(user)) return;
        (isPlanting, actionFinished) = (false, true);
        ForgetPose(user);
        ReleaseUser();
        if (!rkPlatform.Active) EndUse();                       // he was interrupted before he could plant the pole
    }

    static bool IsPressingAttack(PlayerControllerCustom user) => user.Object.ActiveInHierarchy && user.isPlayer && !user.Hidden && !user.Invisible
        && (user.inputHandler.GetInputValue(InputType.attack, DisabledType.none)
            || !user.stateMachine.IsStateActive(StateNames.FlyMode) && user.inputHandler.GetInputValue(InputType.heavyAttack, DisabledType.none));

    public override void ListenSpecGPEActivation(CharacterSpecificTrigger otherGPE)
    {
        if (otherGPE is RaskoSpecificTrigger && otherGPE != this) StopAction();
    }

    /// Removes the bridge. If Rasko is still planting it, he is free again.
    public void StopAction()
    {
        if (isPlanting) ReleaseUser();
        isPlanting = false;
        EndUse();
    }

    void EndUse()
    {
        triggerActivated = actionFinished = false;
        DisablePlatform();
    }

    public void DisablePlatform()
    {
        if (controllerTrigger.Is(out var user))
        {
            ForgetPose(user);
            user.ActivateSpecGPEEvent -= ListenSpecGPEActivation;
        }
        if (rkPlatform == null || !rkPlatform.Active) return;
        if (rkAnimation != null && disableAnim != null) rkAnimation.Play(disableAnim.Name);
        platformRemoval.Stop();
        platformRemoval = Run(() => rkPlatform.Active = false, timeBeforeDisable);
    }

    void ForgetPose(PlayerControllerCustom user)
    {
        user.AnimEvent -= ListenAnimCustomEvent;
        user.OnReceiveHit -= StopAction;
    }

    public override void OnReset()
    {
        base.OnReset();
        StopAction();
    }

    public override void OnDisabled()
    {
        if (triggerActivated && !actionFinished && controllerTrigger.Is(out var user))
        {
            StopAction();
            user.ResetBehavior(false, true, false);
            user.AnimatorPlay("Idle");
        }
        base.OnDisabled();
        rkPlatform.Active = false;
    }
}
