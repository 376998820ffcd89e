/// Drains a character's life over time, except in some states.
public class LooseLifeDuringTime : Behaviour
{
    public CustomBehavior controller;
    public HealthManagerGeneric healthManager;
    public float lifePerSecond;
    public string[] exceptionStates = [];

    public override void OnStart()
    {
        if (healthManager == null) healthManager = Get<HealthManagerGeneric>();
        if (controller == null) controller = Get<CustomBehavior>();
    }

    public override void OnFrame()
    {
        if (healthManager != null && !IsSpared()) healthManager.ApplyDamage(Clock.Delta * lifePerSecond, Object);
    }

    bool IsSpared()
    {
        if (controller == null || controller.stateMachine == null) return false;
        foreach (string state in exceptionStates)
            if (controller.stateMachine.IsStateActive(state)) return true;
        return false;
    }
}
