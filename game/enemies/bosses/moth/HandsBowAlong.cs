/// When the boss bows, all stagehands who can block bow too. Those between him and the heroes first run behind his back.
/// Otherwise they would shield him in the only moment in which heroes can hit him.
public class HandsBowAlong : Behaviour
{
    [RaskoToTavikLib.StateName] public string[] bowStates = []; // states in which the boss bows
    public string clip = "Bow";                                 // the stagehands' clip

    const float DistanceBehindBoss = 6, RunSpeed = 36;          // units behind the boss where they bow; units a second on the way there

    readonly List<AI2DController> bowing = new();
    AI2DController boss;

    public override void OnWake() => boss = Get<AI2DController>();

    public override void OnFrame()
    {
        if (IsBowing()) BowAll();
        else if (bowing.Count > 0) ReleaseHands();
    }

    public bool IsBowing()
    {
        foreach (string state in bowStates)
            if (boss.IsIn(state)) return true;
        return false;
    }

    void BowAll()
    {
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        var foes = manager.GetAllEnemies(false);
        for (int i = 0; i < foes.Count; i++)
            if (foes[i].Get<AI2DController>().Is(out var hand) && hand != boss && hand.IsGrounded && !hand.IsDead && hand.stateMachine.GetState(StateNames.Defend) is not null && hand.enemyFight.randomlyDefend > 0) Bow(hand);
    }

    void Bow(AI2DController hand)
    {
        if (!hand.IsIn(StateNames.Puppet))
        {
            hand.stateMachine.TransitionTo(StateNames.Puppet);
            hand.StandStill();
            bowing.AddUniqueList(hand);
        }
        if (hand.IsAnimatorStateWithNameActive(clip) || hand.IsAnimatorStateWithTagActive("Hit")) return;       // this stagehand is already bowing, or was just hit
        if (IsBetweenBossAndHero(hand, out float side)) Hurry(hand, -side);
        else hand.AnimatorCrossFade(clip, 0.15f);
    }

    // Whether the stagehand is between the boss and the nearest hero, and on which side of the boss this hero is.
    bool IsBetweenBossAndHero(AI2DController hand, out float side)
    {
        float place = boss.GetPosition().X, way = boss.ClosestHero.Is(out var hero) ? hero.GetPosition().X - place : 0;
        side = Sign(way);
        float before = side * (hand.GetPosition().X - place);
        return way != 0 && before > -DistanceBehindBoss && before < MathF.Abs(way);
    }

    static void Hurry(AI2DController hand, float side)
    {
        hand.RigidB2D.Velocity = hand.RigidB2D.Velocity with { X = side * RunSpeed };
        if (hand.GetSpriteDirection() != side) hand.FlipCharacter(false);
        if (!hand.IsAnimatorStateWithNameActive("Run")) hand.AnimatorCrossFade("Run", 0.1f);
    }

    void ReleaseHands()
    {
        foreach (var hand in bowing)
        {
            if (hand == null || !hand.IsIn(StateNames.Puppet) || hand.IsDead) continue;
            hand.stateMachine.TransitionTo(StateNames.AfterAttack);
            if (hand.IsAnimatorStateWithNameActive(clip)) hand.AnimatorCrossFade("Idle", 0.15f);        // this clip never ends by itself
        }
        bowing.Clear();
    }

    public override void OnDisabled() => ReleaseHands();
}
