/// Makes a boss cross when heroes strike him too early: then his next opening is short. Steam shows that somebody hammers on him too soon.
public class AngeredByEarlyBlows : Behaviour
{
    public int toleratedBlows = 4;                              // early blows that he puts up with, for each player
    public float timeLostPerBlow = 0.4f, minOpenTime = 1;       // seconds: lost from the opening for each further blow; least that remains
    public string steam = "";

    StateMachine machine;
    BearAttackState attack;
    RollingStunState stun;
    float attackStunTime, rollStunTime;                         // seconds that he is usually open: after his attack; after a roll
    float lostTime;                                             // seconds by which the next opening will be shorter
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
        lostTime = timeLostPerBlow * (earlyBlows - toleratedBlows * PlayerNetSpawner.PlayedHeroes.Count);
        FxSpawner.SpawnFx(steam, Get<CustomBehavior>(), null);
    }

    // Players who keep losing get longer openings. If they also strike too early, only the lower limit of the opening grows, and half as much.
    float OpenTime(float usually) => lostTime > 0 ? float.Max(minOpenTime * (1 + OpensLonger.TimeFactorFor(this)) / 2, usually - lostTime) : usually * OpensLonger.TimeFactorFor(this);

    // After an opening, he has forgotten the early blows.
    public override void OnFrame()
    {
        bool isOpen = machine.IsStateActive(StateNames.RollingStun) || attack is { isActive: true, subState: BearAttackState.SubState.Stun };
        if (wasOpen && !isOpen) (earlyBlows, lostTime) = (0, 0);
        wasOpen = isOpen;
        if (isOpen) return;
        attack?.stunDuration = OpenTime(attackStunTime);
        stun?.stunDuration = OpenTime(rollStunTime);
    }
}
