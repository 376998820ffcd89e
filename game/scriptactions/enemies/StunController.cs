namespace ScriptActions;

/// Stuns a character. If it is already stunned, changes how long that lasts.
public class StunController : OneShotAction
{
    [Needed] public ScriptVariable<SceneObject> targetObject = new();
    [Needed] public ScriptVariable<float> duration = new();     // seconds
    public ScriptVariable<string> shaderPresetToApply = new();  // the character's look meanwhile
    public ScriptVariable<bool> changeCapeColor = new();
    public ScriptVariable<Color> colorToApplyToCape = new();
    public ScriptVariable<bool> delayCanApplyDamage = new(), cannotDefend = new();

    protected override void Act()
    {
        if (!targetObject.value.Is(out var target) || !target.Get<Custom2DController>().Is(out var character)) return;
        if (character.stateMachine.IsStateActive(StateNames.Stun))
        {
            character.SendMessageToStateMachine(PlayerStateMachineMessage.UpdateStunDuration, duration.value);
            if (character.Fight != null) character.Fight.DelayCanApplyDamage = delayCanApplyDamage.value;
        }
        else character.stateMachine.TransitionTo(StateNames.Stun, Stun, forceTransition: true);
    }

    Stunner.StunParameters Stun => new(duration.value, duration.value, leaveStateIfNotInHitAnim: false, shaderPresetToApply.value, delayCanApplyDamage.value,
        changeCapeColor.value ? new() { changeCapeColor = true, newColor = colorToApplyToCape.value } : null, cannotDefend.value);
}
