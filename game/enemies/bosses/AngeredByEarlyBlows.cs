/// A boss gets angry if heroes strike him before he can be hurt. They then have less time to hurt him.
/// Steam shows players that they strike too soon.
public class AngeredByEarlyBlows : Behaviour
{
    public int toleratedBlows = 4;                              // early blows that he puts up with, for each player
    public float timeLostPerBlow = 0.4f, minOpenTime = 1;       // seconds by which each further blow shortens the time in which he can be hurt; least length of that time
    public string steam = "";

    StateMachine machine;
    BearAttackState attack;
    RollingStunState stun;
    float attackStunTime, rollStunTime;                         // seconds for which he is normally stunned and can be hurt: after his attack; after a roll
    float lostTime;                                             // seconds by which his next stun will be shorter
    int earlyBlows;
    bool wasOpen;

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    public override void OnStart()
    {
        machine = Get<StateMachine>();
        (attack, stun) = (machine.rootState.GetState<BearAttackState>(), machine.rootState.GetState<RollingStunState>());
        (attackStunTime, rollStunTime) = (attack?.stunDuration ?? 0, stun?.stunDuration ?? 0);
    }

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object || ++earlyBlows <= toleratedBlows * PlayerNetSpawner.PlayedHeroes.Count) return;
        if (!EasierAfterLosses.IsPatient(this)) lostTime = timeLostPerBlow * (earlyBlows - toleratedBlows * PlayerNetSpawner.PlayedHeroes.Count);
        FxSpawner.SpawnFx(steam, Get<CustomBehavior>(), null);
    }

    // Returns the seconds for which he can be hurt. Players who keep losing get more time.
    // Early blows shorten the time, but not below `minOpenTime`. For players who keep losing, this limit is a little higher.
    float AdjustedStunTime(float usually) => lostTime > 0 ? float.Max(minOpenTime * (1 + EasierAfterLosses.TimeFactorFor(this)) / 2, usually - lostTime) : usually * EasierAfterLosses.TimeFactorFor(this);

    // When the boss recovers from a stun, he forgets the early blows.
    public override void OnFrame()
    {
        bool isOpen = machine.IsStateActive(StateNames.RollingStun) || attack is { isActive: true, subState: BearAttackState.SubState.Stun };
        if (wasOpen && !isOpen) (earlyBlows, lostTime) = (0, 0);
        wasOpen = isOpen;
        if (isOpen) return;
        attack?.stunDuration = AdjustedStunTime(attackStunTime);
        stun?.stunDuration = AdjustedStunTime(rollStunTime);
    }
}
