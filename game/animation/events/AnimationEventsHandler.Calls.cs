// What clips tell the character, its states and its animator.
public partial class AnimationEventsHandler
{
    /// Turns the character in the next frame, when the picture has turned.
    public void FlipCharacter() => TavikUtility.RunNextFrame(flip ??= () =>
    {
        if (this != null && customBehavior != null) customBehavior.FlipCharacter(false);
    });
    Action flip;

    public void StopIdleWaitingAnim()
    {
        if (controller != null) controller.SendMessageToStateMachine(PlayerStateMachineMessage.StopIdleWaitingAnim, null);
    }

    public void ResetPerformJumpTrigger() => ResetTrigger("PerformJump");
    public void ResetPerformJump() => ResetTrigger("PerformJump");
    public void ResetLanding() => ResetTrigger("Landing");

    void ResetTrigger(string name)
    {
        if (customBehavior != null && customBehavior.Animator is var animator && animator != null) animator.ResetTrigger(name);
    }

    /// By the effect's own name, or by what happens to the character.
    public void SpawnFX(string name)
    {
        if (customBehavior != null && (controller == null || !controller.Invisible)) FxSpawner.SpawnFx(name, customBehavior, null);
    }

    public void SpawnGroundFX(string name) => SpawnFX(name);
}
