/// Leads a boss through his tricks, one after the other; which ones depends on the life he has left. Between two tricks he does what he always does
/// after an attack.
public class TrickSequence : Behaviour, IChecked
{
    /// The boss does these tricks once his life has sunk to the share `life`, until the next act begins.
    public class Act
    {
        public float life = 1;
        public Trick[] tricks = [];
        public float pause = 1;                                 // seconds between two tricks
    }

    public class Trick
    {
        [RaskoToTavikLib.StateName] public string state;
        public EnemyAttackSetType set;                          // the attack's set; `index` is the attack's place in that set. States that choose their own attacks ignore both
        public int index;
        public float reach = 1000;                              // units to the nearest hero within which he begins it
        public bool isSkippedWhenFar;                           // he skips it when no hero is that near
    }

    const float ExtraWaitWhenFar = 4;                           // seconds that he waits for a hero to come near; then he begins the trick at any distance

    public Act[] acts = [];
    public float firstTrickDelay;                               // extra seconds before his very first trick, or it could hit heroes who still stand beside him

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
        if (ActOfNow() is not { tricks.Length: > 0 } act || waited < act.pause + (hasBegun ? 0 : firstTrickDelay) || boss.IsAnimatorStateWithTagActive("Uturn")) return; // he never strikes in mid-turn
        var turn = act.tricks[next % act.tricks.Length];
        bool isNear = boss.GetXDistanceToTarget(hero.GetRigidPosition()) < turn.reach;
        if (!isNear && !turn.isSkippedWhenFar && waited < act.pause + ExtraWaitWhenFar) return;
        (next, hasBegun) = (next + 1, true);
        if (!isNear && turn.isSkippedWhenFar) return;
        boss.stateMachine.TransitionTo(turn.state, new AttackStateParam { attackSetIndex = (int)turn.set, attackIndex = turn.index });
    }

    // A new act begins with its first trick.
    Act ActOfNow()
    {
        float left = boss.HealthManager.CurrentLifeRatio;
        var act = Array.FindLast(acts, each => left <= each.life);
        if (act != current) (current, next) = (act, 0);
        return act;
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (acts is not [{ life: >= 1 }, ..]) yield return new(nameof(acts), "leaves the boss idle at full life: let the first act begin at a life of 1");
    }
}
