namespace ScriptActions;

/// Lets a hero fly for a while where the level's rules allow it, or takes that back.
public class SetFlyMode : OneShotAction
{
    [Needed] public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<bool> setCanEnterExitFlyMode = true;
    public ScriptVariable<float> maximumTimeFlyMode = 10f;      // seconds
    public ScriptVariable<bool> changeRechargeFlyModePerSecond = false;
    public ScriptVariable<float> newRechargeFlyModePerSecond = new();
    public ScriptVariable<bool> setStateMachineToFlyMode = true;        // the hero takes off at once
    public ScriptVariable<bool> inverse = false;                // if on, `setCanEnterExitFlyMode` means the opposite: true forbids flying, false allows it. The three fields above are then ignored

    protected override void Act()
    {
        if (SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode) && target.value.Is(out var flyer) && flyer.Get<PlayerControllerCustom>().Is(out var hero)) ApplyFlyMode(hero);
    }

    void ApplyFlyMode(PlayerControllerCustom hero)
    {
        hero.AllowFlying(setCanEnterExitFlyMode.value != inverse.value, maximumTimeFlyMode.value);
        if (inverse.value) return;
        if (changeRechargeFlyModePerSecond.value) hero.rechargeFlyModePerSecond = newRechargeFlyModePerSecond.value;
        if (setStateMachineToFlyMode.value) hero.stateMachine.TransitionTo(StateNames.FlyMode);
    }
}
