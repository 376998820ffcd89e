/// For an enemy that stays in one place, hidden, until a hero comes near.
public class StaticEnemyStateMachine : StateMachine
{
    public const string WaitForPlayer = "WaitForPlayer";        // a state's tag

    public Collider detectionZone;
    public LayerMask playerMask;                                // layers that set off the detection zone
    public float closeRange;                                    // units to a hero within which it uses its first attack, and never spits
    public Animator shadowAnimator;                             // has the triggers "Show" and "Hide"
    public StaticEnemyWaitForPlayer staticWFP = new();
    public StaticEnemyFight staticFight = new();
    public EnemyGroundDead dead = new();

    readonly StaticEnemyBehavior staticBehavior = new();
    readonly StaticEnemyAttack staticAttack = new();

    [NotStored] public Vector3 startingPosition;                // where it stands when it has risen

    public override void StartStateMachine()
    {
        if (staticBehavior.ParentState is null) BuildStateTree();
        InitStateMachine(WaitForPlayer);
    }

    void BuildStateTree()
    {
        rootState.AddChild(staticBehavior, StateNames.Base);
        rootState.AddChild(dead, StateNames.Dead);
        staticBehavior.AddChild(staticWFP, WaitForPlayer);
        staticBehavior.AddChild(staticFight, StateNames.FightGeneral);
        staticFight.AddChild(staticAttack, StateNames.Attack);
    }

    public bool IsSomebodyNear => detectionZone != null && detectionZone.IsTouching(playerMask);

    /// Sets off the wished trigger of the shadow, and cancels the opposite one.
    public void SetShadowTrigger(string wish, string opposite)
    {
        if (shadowAnimator == null) return;
        shadowAnimator.ResetTrigger(opposite);
        if (wish is not null) shadowAnimator.SetTrigger(wish);
    }
}

/// Keeps the enemy rooted while it lives.
public class StaticEnemyBehavior : EnemyState
{
    public override void FixedUpdateState()
    {
        Body.Frozen = Freeze.All;
        base.FixedUpdateState();
    }
}
