/// Blows before his moment do nothing but make him cross, and then he isn't open for long. Steam tells that somebody hammers on him too early.
public class GetsCross : Behaviour
{
    public int bears = 4;                                       // blows for each player, until he opens
    public float shorter = 0.4f, least = 1;                     // seconds that he is open: less for each blow more, and at least
    public string steam = "";

    StateMachine machine;
    BearAttackState bout;
    RollingStunState stun;
    float boutFor, stunFor;                                     // seconds, while nobody has made him cross
    float less;                                                 // seconds, since somebody has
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

    // Who keeps hammering and losing sees it for a little longer each time; who waits for his moment has all of it.
    float OpenFor(float usually) => less > 0 ? float.Max(least * (1 + EasesUp.Of(this)) / 2, usually - less) : usually * EasesUp.Of(this);

    // Afterwards he has forgotten it.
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
