/// Blows on his fur do nothing but make him cross, and then he isn't dizzy for long. Steam tells that somebody hammers on him too early.
public class GetsCross : Behaviour
{
    public int bears = 4;                                       // blows for each player, until he is dizzy
    public float shorter = 0.4f, least = 1;                     // seconds that he stays dizzy: less for each blow more, and at least
    public string steam = "";

    BearAttackState bout;
    float dizzyFor;
    int blows;

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    public override void OnStart()
    {
        bout = Get<StateMachine>().rootState.GetState<BearAttackState>();
        dizzyFor = bout.stunDuration;
    }

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object || ++blows <= bears * PlayerNetSpawner.PlayedHeroes.Count) return;
        bout.stunDuration = float.Max(least, bout.stunDuration - shorter);
        FxSpawner.SpawnFx(steam, Get<CustomBehavior>(), null);
    }

    // He sleeps it off.
    public override void OnFrame()
    {
        if (bout.isActive && bout.subState == BearAttackState.SubState.AfterStun) (blows, bout.stunDuration) = (0, dizzyFor);
    }
}
