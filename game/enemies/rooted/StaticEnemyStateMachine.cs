/// For an enemy that stays in one place, hidden, until a hero comes near.
public class StaticEnemyStateMachine : StateMachine
{
    public const string WaitForPlayer = "WaitForPlayer";        // a tag

    public Collider detectionZone;
    public LayerMask playerMask;                                // who counts in it
    public float underItsNose;                                  // units: at who stands so near it uses its first attack, and never spits
    public Animator shadowAnimator;                             // knows "Show" and "Hide"
    public StaticEnemyWaitForPlayer staticWFP = new();
    public StaticEnemyFight staticFight = new();
    public EnemyGroundDead dead = new();

    readonly StaticEnemyBehavior staticBehavior = new();
    readonly StaticEnemyAttack staticAttack = new();

    [Runtime] public Vector3 startingPosition;                  // where it stands when it has risen

    public override void StartStateMachine()
    {
        if (staticBehavior.ParentState is null) BuildTree();
        InitStateMachine(WaitForPlayer);
    }

    void BuildTree()
    {
        rootState.AddChild(staticBehavior, StateNames.Base);
        rootState.AddChild(dead, StateNames.Dead);
        staticBehavior.AddChild(staticWFP, WaitForPlayer);
        staticBehavior.AddChild(staticFight, StateNames.FightGeneral);
        staticFight.AddChild(staticAttack, StateNames.Attack);
    }

    public bool IsSomebodyNear => detectionZone != null && detectionZone.IsTouching(playerMask);

    /// What its shadow does; a wish for the opposite is forgotten.
    public void TellShadow(string wish, string opposite)
    {
        if (shadowAnimator == null) return;
        shadowAnimator.ResetTrigger(opposite);
        if (wish is not null) shadowAnimator.SetTrigger(wish);
    }
}

/// While it lives, it is rooted.
public class StaticEnemyBehavior : EnemyState
{
    public override void FixedUpdateState()
    {
        Body.Frozen = Freeze.All;
        base.FixedUpdateState();
    }
}
