/// A rooted enemy waits out of reach until somebody has been near for a moment. After a hit, it waits longer.
public class StaticEnemyWaitForPlayer : StaticEnemyState
{
    const float FirstRiseDelay = 0.5f;                          // seconds that somebody must be near before it rises; after a hit, it waits longer
    const float Fade = 0.1f;                                    // seconds

    public float minimumTimeToGetUp = 1, maximumTimeToGetUp = 3;

    float timeSinceStarted, timeToWait;                         // seconds
    bool startingRising, shadowHiden, firstTime = true;

    public override void Init()
    {
        base.Init();
        firstTime = true;
    }

    public override void GetTransitionParam(object param) => firstTime = param is not false;

    public override void Enter()
    {
        DisableBody();
        ResetTrigger("Rising");
        if (firstTime && !IsPlayingTag("Hit")) controller.AnimatorCrossFade("Hide", Fade);
        RestartRisingTimer();
        shadowHiden = false;
        Machine.SetShadowTrigger(null, "Show");
        base.Enter();
    }

    void DisableBody()
    {
        controller.DesactivateDamageReceiver(true);
        controller.physicCol.Object.Active = false;
    }

    void RestartRisingTimer() => (timeSinceStarted, startingRising, timeToWait) = (0, false, Dice.Shared.Float(minimumTimeToGetUp, maximumTimeToGetUp));

    public override void UpdateState()
    {
        if (controller.GetDamageReceiverActivated()) DisableBody();     // again, because the body is switched on when the enemy comes out of the pool
        bool isSomebodyNear = Machine.IsSomebodyNear;
        if (startingRising && !isSomebodyNear) RestartRisingTimer();
        else if (!startingRising && isSomebodyNear)
        {
            startingRising = true;
            if (firstTime) timeToWait = FirstRiseDelay;
        }
        if (startingRising && (timeSinceStarted += Clock.Delta) > timeToWait)
        {
            GoTo(StateNames.FightGeneral);
            return;
        }
        if (!shadowHiden && IsPlayingTag("Hide"))
        {
            Machine.SetShadowTrigger("Hide", "Show");
            shadowHiden = true;
        }
        base.UpdateState();
    }
}
