using static EnemyControlledByFSM;

/// It creeps up behind its shell, ducks, peeks out and shoves. It can be had from behind, from above, or as it peeks.
public class SnailScript : ScriptMachine
{
    public float ducksWithin = 7;                               // units from a hero
    public float peeksEvery = 2.5f, peekTime = 1.2f;            // seconds
    public float shoveTime = 1.5f;                              // seconds for which it tries, before it ducks again
    public float dazeTime = 0.5f;                               // seconds after a blow, its own too, before the shell is up again

    const float Danger = 16;                                    // units within which a hero's blow may be meant for it

    enum Doing { Dazed, Creeping, Ducking, Peeking, Shoving }

    AI2DController body;
    EnemyControlledByFSM orders;
    Doing doing;
    float since;                                                // seconds

    public override void OnWake()
    {
        (body, orders) = (Get<AI2DController>(), Get<EnemyFSMStateMachine>().controlledByFSM);
        EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    }

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    protected override void Begin() => Begin(Doing.Dazed);

    public override void OnDisabled()
    {
        base.OnDisabled();
        Duck(false);
        body.enemyFight.blockEveryThing = false;
    }

    public override void OnFrame()
    {
        if (!IsRunning) return;
        since += Clock.Delta;
        if (Next() is { } next) Begin(next);
        bool isCovered = doing is not (Doing.Dazed or Doing.Peeking) && !Reels;
        foreach (var hero in body.Heroes) isCovered &= !GetsRoundShell(hero);
        body.enemyFight.blockEveryThing = isCovered;
    }

    // Null while it goes on.
    Doing? Next() => doing switch
    {
        Doing.Dazed when since >= dazeTime && !Reels => Doing.Creeping,
        Doing.Creeping when IsAtHero => Doing.Ducking,
        Doing.Ducking when since >= peeksEvery => Doing.Peeking,
        Doing.Peeking when since >= peekTime => Doing.Shoving,
        Doing.Shoving when since >= shoveTime => Doing.Creeping,
        _ => null,
    };

    void Begin(Doing next)
    {
        (doing, since) = (next, 0);
        orders.CurrentAction = next switch { Doing.Creeping => Actions.MoveToClosestPlayer, Doing.Shoving => Actions.AttackClosestPlayer, _ => Actions.Wait };
        Duck(next is Doing.Ducking or Doing.Peeking);
        if (next == Doing.Peeking) body.AnimatorPlay("Peek");
    }

    bool Reels => body.IsAnimatorStateWithTagActive("Hit");
    bool IsAtHero => body.ClosestHero.Is(out var hero) && body.GetXDistanceToTarget(hero.GetRigidPosition()) < ducksWithin && IsBeforeShell(hero);

    bool IsBeforeShell(Custom2DController hero) => Sign(hero.GetRigidPosition().X - body.GetRigidPosition().X) == body.GetSpriteDirection();

    bool GetsRoundShell(Custom2DController hero) => hero != null && hero.FightP.Is(out var fight) && hero.stateMachine.IsStateActive(StateNames.Attack)
        && body.GetDistanceToTarget(hero.GetRigidPosition()) < Danger && (!IsBeforeShell(hero) || fight.IsCrushing);

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object) return;
        if (doing == Doing.Creeping) Begin(Doing.Ducking);      // a pole reaches farther than it looks out for: it would never get to peek
        body.AnimatorPlay("HitDefend");
    }

    void Duck(bool ducks)
    {
        if (body.Animator != null) body.Animator.SetBool("Defend", ducks);
    }
}
