/// Whoever works for him and could keep blows from him bows as long as he does, and behind him: heroes have only this moment.
public class HandsBowAlong : Behaviour
{
    [RaskoToTavikLib.StateName] public string[] bows = [];      // his states
    public string clip = "Bow";                                 // theirs

    const float Behind = 6, Hurries = 36;                       // units from him to where they go then, and units a second

    readonly List<AI2DController> bowing = new();
    AI2DController he;

    public override void OnWake() => he = Get<AI2DController>();

    public override void OnFrame()
    {
        if (IsBowing()) BowAll();
        else if (bowing.Count > 0) GoOn();
    }

    public bool IsBowing()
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

    void Bow(AI2DController hand)
    {
        if (!hand.IsIn(StateNames.Puppet))
        {
            hand.stateMachine.TransitionTo(StateNames.Puppet);
            hand.StandStill();
            bowing.AddUniqueList(hand);
        }
        if (hand.IsAnimatorStateWithNameActive(clip) || hand.IsAnimatorStateWithTagActive("Hit")) return;       // a blow may have interrupted it
        if (StandsBefore(hand, out float side)) Hurry(hand, -side);
        else hand.AnimatorCrossFade(clip, 0.15f);
    }

    // Between him and the nearest hero, who is on that side of him.
    bool StandsBefore(AI2DController hand, out float side)
    {
        float place = he.GetPosition().X, way = he.ClosestHero.Is(out var hero) ? hero.GetPosition().X - place : 0;
        side = Sign(way);
        float before = side * (hand.GetPosition().X - place);
        return way != 0 && before > -Behind && before < MathF.Abs(way);
    }

    static void Hurry(AI2DController hand, float side)
    {
        hand.RigidB2D.Velocity = hand.RigidB2D.Velocity with { X = side * Hurries };
        if (hand.GetSpriteDirection() != side) hand.FlipCharacter(false);
        if (!hand.IsAnimatorStateWithNameActive("Run")) hand.AnimatorCrossFade("Run", 0.1f);
    }

    void GoOn()
    {
        foreach (var hand in bowing)
        {
            if (hand == null || !hand.IsIn(StateNames.Puppet) || hand.IsDead) continue;
            hand.stateMachine.TransitionTo(StateNames.AfterAttack);
            if (hand.IsAnimatorStateWithNameActive(clip)) hand.AnimatorCrossFade("Idle", 0.15f);        // it never ends by itself
        }
        bowing.Clear();
    }

    public override void OnDisabled() => GoOn();
}
