/// Leads a boss through his tricks, one after the other: those that go with the life that he has left. Between two he does what he always does after an attack.
public class BossTurns : Behaviour, IChecked
{
    /// What he does from a share of his life downward.
    public class Act
    {
        public float life = 1;
        public Turn[] turns = [];
        public float pause = 1;                                 // seconds between two
    }

    public class Turn
    {
        [RaskoToTavikLib.StateName] public string state;
        public EnemyAttackSetType set;                          // and place in it, for a state that makes the attack that it is given
        public int index;
        public float reach = 1000;                              // units to the nearest hero from which he begins it
        public bool onlyThen;                                   // with nobody so near he leaves it out
    }

    const float Patience = 4;                                   // seconds more after which he does so from anywhere

    public Act[] acts = [];
    public float wakesUp;                                       // seconds more before his very first: heroes may stand beside him

    AI2DController boss;
    float waited;                                               // seconds

    Act current;
    int next;
    bool hasBegun;

    public override void OnEnabled()
    {
        boss = Get<AI2DController>();
        (waited, current, next, hasBegun) = (0, null, 0, false);
    }

    public override void OnPhysicsStep()
    {
        if (boss.IsDead || boss.enemyFight.HoldsBack || !boss.IsIn(StateNames.AfterAttack) || !boss.IsGrounded || !boss.ClosestHero.Is(out var hero))
        {
            waited = 0;
            return;
        }
        waited += Clock.Step;
        if (ActOfNow() is not { turns.Length: > 0 } act || waited < act.pause + (hasBegun ? 0 : wakesUp) || boss.IsAnimatorStateWithTagActive("Uturn")) return;      // else he would strike with his back
        var turn = act.turns[next % act.turns.Length];
        bool isNear = boss.GetXDistanceToTarget(hero.GetRigidPosition()) < turn.reach;
        if (!isNear && !turn.onlyThen && waited < act.pause + Patience) return;
        (next, hasBegun) = (next + 1, true);
        if (!isNear && turn.onlyThen) return;
        boss.stateMachine.TransitionTo(turn.state, new AttackStateParam { attackSetIndex = (int)turn.set, attackIndex = turn.index });
    }

    // A new one begins with its first trick.
    Act ActOfNow()
    {
        float left = boss.HealthManager.CurrentLifeRatio;
        var act = Array.FindLast(acts, each => left <= each.life);
        if (act != current) (current, next) = (act, 0);
        return act;
    }

    public IEnumerable<Mistake> Mistakes()
    {
        if (acts is not [{ life: >= 1 }, ..]) yield return new(nameof(acts), "leaves him idle at full life: let the first act begin at 1");
    }
}
