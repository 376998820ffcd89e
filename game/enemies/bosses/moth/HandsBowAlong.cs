/// When the boss bows, stagehands who could keep blows from him bow too, behind his back: heroes have only this moment.
public class HandsBowAlong : Behaviour
{
    [RaskoToTavikLib.StateName] public string[] bows = [];      // states in which the boss bows
    public string clip = "Bow";                                 // the stagehands' clip

    const float Behind = 6, Hurries = 36;                       // units behind the boss where they bow; units a second on the way there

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
        if (hand.IsAnimatorStateWithNameActive(clip) || hand.IsAnimatorStateWithTagActive("Hit")) return;       // a blow may have interrupted the clip
        if (StandsBefore(hand, out float side)) Hurry(hand, -side);
        else hand.AnimatorCrossFade(clip, 0.15f);
    }

    // Whether the stagehand is between the boss and the nearest hero, and on which side of the boss this hero is.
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
            if (hand.IsAnimatorStateWithNameActive(clip)) hand.AnimatorCrossFade("Idle", 0.15f);        // this clip never ends by itself
        }
        bowing.Clear();
    }

    public override void OnDisabled() => GoOn();
}
