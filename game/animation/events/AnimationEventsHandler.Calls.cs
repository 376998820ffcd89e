// Messages from clips to the character's states, its skeleton and its animator.
public partial class AnimationEventsHandler
{
    const float LayerFadeTime = 0.5f;                             // seconds

    public void GrabON() => SendToHero(PlayerStateMachineMessage.grabON);
    public void GrabOFF() => SendToHero(PlayerStateMachineMessage.grabOFF);
    public void EndOfGrabAnim() => SendToHero(PlayerStateMachineMessage.endOfGrabAnim);
    public void EndOfGrab() => SendToHero(PlayerStateMachineMessage.endOfGrab);
    public void InterruptGrabIdle() => SendToHero(PlayerStateMachineMessage.InteruptGrabIdle);
    public void ExitGrabCorner() => SendToHero(PlayerStateMachineMessage.ExitGrabCorner);
    public void FlipGrabbedCharacter() => SendToHero(PlayerStateMachineMessage.FlipGrabbedCharacter);
    public void Interrupt() => SendToHero(PlayerStateMachineMessage.Interrupt);
    public void Start_PowerUp_FX() => SendToHero(PlayerStateMachineMessage.PowerUpFxStarted);
    public void GetPreviousVel() => SendToHero(PlayerStateMachineMessage.GetPreviousVel);
    public void SpawnSpecialAttack() => SendToCharacter(PlayerStateMachineMessage.SpawnSpecialAttack);
    public void StopIdleWaitingAnim() => SendToCharacter(StopWaitingMessage);
    static readonly Enum StopWaitingMessage = PlayerStateMachineMessage.StopIdleWaitingAnim;

    void SendToHero(PlayerStateMachineMessage message)
    {
        if (playerController != null) SendToCharacter(message);
    }

    void SendToCharacter(Enum message, object value = null)
    {
        if (customBehavior != null && customBehavior.stateMachine.Is(out var machine)) machine.SendMessageToStateMachine(message, value);
    }

    // ---- the skeleton

    public void ResetSkeletonPose()
    {
        if (controller != null && (enemyController == null || enemyController.canResetSkeleton)) controller.ResetSkeletonPose();
    }

    public void ResetSkeletonSlotToSetupPose()
    {
        if (controller != null) controller.ResetSkeletonSlotToSetupPose();
    }

    public void ResetBonesToSetupPose()
    {
        if (controller != null) controller.ResetBonesToSetupPose();
    }

    public void EveryStartAnim()
    {
        if (playerController != null && playerController.EveryStartEndAnim) ResetBonesToSetupPose();
        else if (enemyController != null && enemyController.shouldResetSkeletonPoseEachAnim) ResetSkeletonPose();
    }

    /// Does nothing: the start of the next clip resets the skeleton.
    public void EveryExitAnim() { }

    // ---- the animator

    public void ResetPerformJumpTrigger() => ResetTrigger("PerformJump");
    public void ResetPerformJump() => ResetTrigger("PerformJump");
    public void ResetLanding() => ResetTrigger("Landing");

    Animator Animator => customBehavior != null ? customBehavior.Animator : null;

    void ResetTrigger(string name)
    {
        if (Animator.Is(out var animator)) animator.ResetTrigger(name);
    }

    public void AddAnimLayerOne() => AddAnimLayer(1);
    public void AddAnimLayer(int index) => SetLayerWeight(index, 1);
    public void RemoveAnimLayer(int index) => SetLayerWeight(index, 0);

    void SetLayerWeight(int index, float weight)
    {
        if (Animator.Is(out var animator)) animator.SetLayerWeight(index, weight);
    }

    public void FadeInLayer(int index) => FadeLayer(index, 1);
    public void FadeOutLayer(int index) => FadeLayer(index, 0);

    void FadeLayer(int index, float weight)
    {
        if (controller != null && Animator.Is(out var animator)) controller.Run(TavikAnimation.ChangeLayerWeight(animator, index, weight, LayerFadeTime));
    }

    public void AttachedFxAnim(string anim)
    {
        foreach (var effect in attachedFxAnimators)
            if (effect != null) effect.Play(anim);
    }

    /// Passes the event on to those who listen to the character.
    public void CustomControllerEvent(string eventName)
    {
        if (controller != null) controller.OnAnimEvent(eventName);
    }
}
