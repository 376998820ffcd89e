/// Whoever works for him and could keep blows from him bows as long as he does.
public class HandsBowAlong : Behaviour
{
    [RaskoToTavikLib.StateName] public string[] bows = [];      // his states
    public string clip = "Bow";                                 // theirs

    readonly List<AI2DController> bowing = new();
    AI2DController he;

    public override void OnWake() => he = Get<AI2DController>();

    public override void OnFrame()
    {
        if (IsBowing()) BowAll();
        else if (bowing.Count > 0) GoOn();
    }

    bool IsBowing()
    {
        foreach (string state in bows)
            if (he.IsIn(state)) return true;
        return false;
    }

    void BowAll()
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        var foes = manager.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
            if (foes[i].Get<AI2DController>().Is(out var hand) && hand != he && hand.IsGrounded && !hand.IsDead && hand.stateMachine.GetState(StateNames.Defend) is not null && hand.enemyFight.randomlyDefend > 0) Bow(hand);
    }

    // A blow may have interrupted it.
    void Bow(AI2DController hand)
    {
        if (!hand.IsIn(StateNames.Puppet))
        {
            hand.stateMachine.TransitionTo(StateNames.Puppet);
            hand.StandStill();
            bowing.AddUniqueList(hand);
        }
        if (!hand.IsAnimatorStateWithNameActive(clip) && !hand.IsAnimatorStateWithTagActive("Hit")) hand.AnimatorCrossFade(clip, 0.15f);
    }

    void GoOn()
    {
        foreach (var hand in bowing)
            if (hand != null && hand.IsIn(StateNames.Puppet) && !hand.IsDead) hand.stateMachine.TransitionTo(StateNames.AfterAttack);
        bowing.Clear();
    }

    public override void OnDisabled() => GoOn();
}
