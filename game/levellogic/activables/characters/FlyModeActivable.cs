/// Lets heroes fly for a while where the level's rules allow it, and takes that back.
public class FlyModeActivable : ReferenceActivable
{
    public bool setCanEnterExitFlyMode = true;      // at the activation; the opposite at the deactivation
    public float maximumTimeFlyMode = 10;           // seconds
    public bool changeRechargeFlyModePerSecond;
    public float newRechargeFlyModePerSecond;
    public bool setStateMachineToFlyMode = true;    // they take off at once

    public override Type[] CompatibleTypes => ObjectsOr<PlayerControllerCustom>();

    public override void OnEnabled()
    {
        ActsOnComponent<PlayerControllerCustom>(FlyMode);
        base.OnEnabled();
    }

    void FlyMode(bool activated, PlayerControllerCustom hero)
    {
        hero.LetFly(activated == setCanEnterExitFlyMode, maximumTimeFlyMode);
        if (!activated) return;
        if (changeRechargeFlyModePerSecond) hero.rechargeFlyModePerSecond = newRechargeFlyModePerSecond;
        if (setStateMachineToFlyMode && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode)) hero.stateMachine.TransitionTo(StateNames.FlyMode);
    }
}
