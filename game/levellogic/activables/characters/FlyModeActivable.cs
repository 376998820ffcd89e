/// Lets heroes fly for a while if the level's rules allow it. Deactivating it takes that back.
public class FlyModeActivable : ReferenceActivable
{
    public bool setCanEnterExitFlyMode = true;      // whether heroes can fly once it is activated; deactivating it does the opposite
    public float maximumTimeFlyMode = 10;           // seconds
    public bool changeRechargeFlyModePerSecond;
    public float newRechargeFlyModePerSecond;
    public bool setStateMachineToFlyMode = true;    // heroes take off at once, if the rule `AlwaysFlyMode` is active

    public override Type[] CompatibleTypes => ObjectOrComponent<PlayerControllerCustom>();

    public override void OnEnabled()
    {
        ActsOnComponent<PlayerControllerCustom>(FlyMode);
        base.OnEnabled();
    }

    void FlyMode(bool activated, PlayerControllerCustom hero)
    {
        hero.AllowFlying(activated == setCanEnterExitFlyMode, maximumTimeFlyMode);
        if (!activated) return;
        if (changeRechargeFlyModePerSecond) hero.rechargeFlyModePerSecond = newRechargeFlyModePerSecond;
        if (setStateMachineToFlyMode && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)) hero.stateMachine.TransitionTo(StateNames.FlyMode);
    }
}
