using static EnemyControlledByFSM;

/// A snail creeps up behind its shell, ducks, peeks out and shoves. Heroes can hurt it from behind, from above, or while it peeks out.
public class SnailScript : ScriptMachine
{
    public float duckingDistance = 7;                           // units from a hero
    public float peeksEvery = 2.5f, peekTime = 1.2f;            // seconds
    public float shoveTime = 1.5f;                              // seconds for which it tries to shove a hero, before it ducks again
    public float dazeTime = 0.5f;                               // seconds until the shell is up again, after the snail was hit or has attacked
    public float wonderTime = 1.5f;                             // seconds until it turns to a hero who has got behind it

    const float DangerDistance = 16;                            // units within which a hero's blow may be meant for it
    const float OverrunDistance = 5;                            // units by which a hero's own blow from behind may carry him past the snail

    enum Doing { Dazed, Creeping, Ducking, Peeking, Shoving, Wondering }

    AI2DController body;
    EnemyControlledByFSM orders;
    Doing doing;
    bool hasWondered;                                           // it has wondered where the hero is, and may turn now
    float timeInState;                                          // seconds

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
        AllowTurning(true);
        body.enemyFight.blockEveryThing = false;
    }

    public override void OnFrame()
    {
        if (!IsRunning) return;
        timeInState += Clock.Delta;
        if (body.ClosestHero.Is(out var closest) && IsInFront(closest)) hasWondered = false;
        if (Next() is { } next) Begin(next);
        AllowTurning(hasWondered);
        bool isCovered = doing is not (Doing.Dazed or Doing.Peeking) && !IsReeling;
        foreach (var hero in body.Heroes) isCovered &= !StrikesPastShell(hero);
        body.enemyFight.blockEveryThing = isCovered;
    }

    // Returns what the snail does next, or null if it goes on as before.
    Doing? Next() => doing switch
    {
        Doing.Dazed when timeInState >= dazeTime && !IsReeling => Doing.Creeping,
        Doing.Creeping or Doing.Shoving when HasLostHero => Doing.Wondering,
        Doing.Wondering when timeInState >= wonderTime || !HasLostHero => Doing.Creeping,
        Doing.Creeping when IsAtHero => Doing.Ducking,
        Doing.Ducking when timeInState >= peeksEvery => Doing.Peeking,
        Doing.Peeking when timeInState >= peekTime => Doing.Shoving,
        Doing.Shoving when timeInState >= shoveTime => Doing.Creeping,
        _ => null,
    };

    void Begin(Doing next)
    {
        hasWondered = doing == Doing.Wondering;
        if (next is Doing.Creeping or Doing.Shoving && HasLostHero) next = Doing.Wondering;
        if (next is Doing.Creeping or Doing.Shoving && body.IsPassive) next = Doing.Ducking;        // a passive snail only peeks out now and then
        (doing, timeInState) = (next, 0);
        orders.CurrentAction = next switch { Doing.Creeping => Actions.MoveToClosestPlayer, Doing.Shoving => Actions.AttackClosestPlayer, _ => Actions.Wait };
        Duck(next is Doing.Ducking or Doing.Peeking);
        if (next == Doing.Peeking) body.AnimatorPlay("Peek");
    }

    bool IsReeling => body.IsAnimatorStateWithTagActive("Hit");
    bool IsAtHero => body.ClosestHero.Is(out var hero) && body.GetXDistanceToTarget(hero.GetRigidPosition()) < duckingDistance && IsInFront(hero);

    bool HasLostHero => !hasWondered && body.ClosestHero.Is(out var hero) && !IsInFront(hero);

    bool IsInFront(Custom2DController hero) => Sign(hero.GetRigidPosition().X - body.GetRigidPosition().X) == body.GetSpriteDirection();

    bool StrikesPastShell(Custom2DController hero) => hero != null && hero.FightP.Is(out var fight) && hero.stateMachine.IsStateActive(StateNames.Attack)
        && body.GetDistanceToTarget(hero.GetRigidPosition()) < DangerDistance && (!IsInFront(hero) || HasPassedShell(hero) || fight.IsCrushing);

    bool HasPassedShell(Custom2DController hero) => hero.GetSpriteDirection() == body.GetSpriteDirection() && body.GetXDistanceToTarget(hero.GetRigidPosition()) < OverrunDistance;

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object) return;
        if (doing is Doing.Creeping or Doing.Wondering) Begin(Doing.Ducking);      // or heroes with long weapons could keep hitting the shell, and it would never peek out
        body.AnimatorPlay("HitDefend");
    }

    void AllowTurning(bool may) => body.CanFlipCharacter = body.CanPerformUturn = may;

    void Duck(bool ducks)
    {
        if (body.Animator != null) body.Animator.SetBool("Defend", ducks);
    }
}
