/// Makes a boss cross when heroes strike him too early: then his next opening is short. Steam shows that somebody hammers on him too soon.
public class GetsCross : Behaviour
{
    public int bears = 4;                                       // early blows that he puts up with, for each player
    public float shorter = 0.4f, least = 1;                     // seconds: lost from the opening for each further blow; least that remains
    public string steam = "";

    StateMachine machine;
    BearAttackState bout;
    RollingStunState stun;
    float boutFor, stunFor;                                     // seconds that he is usually open
    float less;                                                 // seconds that the next opening is shorter
    int blows;
    bool wasOpen;

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    public override void OnStart()
    {
        machine = Get<StateMachine>();
        (bout, stun) = (machine.rootState.GetState<BearAttackState>(), machine.rootState.GetState<RollingStunState>());
        (boutFor, stunFor) = (bout?.stunDuration ?? 0, stun?.stunDuration ?? 0);
    }

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object || ++blows <= bears * PlayerNetSpawner.PlayedHeroes.Count) return;
        less = shorter * (blows - bears * PlayerNetSpawner.PlayedHeroes.Count);
        FxSpawner.SpawnFx(steam, Get<CustomBehavior>(), null);
    }

    // Players who keep hammering and losing get a slightly longer opening each time; those who wait for his moment get all of it.
    float OpenFor(float usually) => less > 0 ? float.Max(least * (1 + EasesUp.Of(this)) / 2, usually - less) : usually * EasesUp.Of(this);

    // After an opening, he has forgotten the early blows.
    public override void OnFrame()
    {
        bool isOpen = machine.IsStateActive(StateNames.RollingStun) || bout is { isActive: true, subState: BearAttackState.SubState.Stun };
        if (wasOpen && !isOpen) (blows, less) = (0, 0);
        wasOpen = isOpen;
        if (isOpen) return;
        bout?.stunDuration = OpenFor(boutFor);
        stun?.stunDuration = OpenFor(stunFor);
    }
}
