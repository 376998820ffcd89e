using static EnemyControlledByFSM;

/// It creeps up behind its shell, ducks, peeks out and shoves. It can be had from behind, from above, or as it peeks.
public class SnailScript : ScriptMachine
{
    public float ducksWithin = 7;                               // units from a hero
    public float peeksEvery = 2.5f, peekTime = 1.2f;            // seconds
    public float shoveTime = 1.5f;                              // seconds for which it tries, before it ducks again
    public float dazeTime = 0.5f;                               // seconds after a blow, its own too, before the shell is up again

    const float Danger = 16;                                    // units within which a hero's blow may be meant for it

    AI2DController body;
    EnemyControlledByFSM orders;
    Routine life;
    bool holdsShell;

    public override void OnWake() => (body, orders) = (Get<AI2DController>(), Get<EnemyFSMStateMachine>().controlledByFSM);

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
        life = Run(Live());
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
        life.Stop();
        Duck(false);
        holdsShell = body.enemyFight.blockEveryThing = false;
    }

    IEnumerator<Wait> Live()
    {
        orders.CurrentAction = Actions.Wait;
        yield return Wait.Seconds(dazeTime);
        while (Reels) yield return Wait.NextFrame;
        while (true)
        {
            (holdsShell, orders.CurrentAction) = (true, Actions.MoveToClosestPlayer);
            while (!IsAtHero) yield return Wait.NextFrame;
            orders.CurrentAction = Actions.Wait;
            Duck(true);
            yield return Wait.Seconds(peeksEvery);
            holdsShell = false;
            body.AnimatorPlay("Peek");
            yield return Wait.Seconds(peekTime);
            Duck(false);
            (holdsShell, orders.CurrentAction) = (true, Actions.AttackClosestPlayer);
            yield return Wait.Seconds(shoveTime);
        }
    }

    bool Reels => body.IsAnimatorStateWithTagActive("Hit");
    bool IsAtHero => body.ClosestHero.Is(out var hero) && body.GetXDistanceToTarget(hero.GetRigidPosition()) < ducksWithin && IsBeforeShell(hero);

    bool IsBeforeShell(Custom2DController hero) => Sign(hero.GetRigidPosition().X - body.GetRigidPosition().X) == body.GetSpriteDirection();

    public override void OnFrame()
    {
        bool isCovered = holdsShell && !Reels;
        foreach (var hero in body.Heroes) isCovered &= !GetsRoundShell(hero);
        body.enemyFight.blockEveryThing = isCovered;
    }

    bool GetsRoundShell(Custom2DController hero) => hero != null && hero.FightP.Is(out var fight) && hero.stateMachine.IsStateActive(StateNames.Attack)
        && body.GetDistanceToTarget(hero.GetRigidPosition()) < Danger && (!IsBeforeShell(hero) || fight.currentAttackSet?.type == PlayerAttackSetType.Crush);

    void OnParry(object hit)
    {
        if (hit is FightComponent.HitInfo info && info.victim == Object) body.AnimatorPlay("HitDefend");
    }

    void Duck(bool ducks)
    {
        if (body.Animator != null) body.Animator.SetBool("Defend", ducks);
    }
}
