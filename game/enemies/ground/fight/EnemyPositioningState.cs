/// A state in which an enemy looks for its place around the heroes, and for a chance to attack.
public abstract partial class EnemyPositioningState : EnemyState
{
    static readonly List<EnemyAttackSetType> diveAttackSets = [EnemyAttackSetType.Specific];

    protected EnemySizeCategory sizeCategory;
    protected float randomXValue;

    float waitTime;                                             // seconds until the enemy next decides where to go or whether to attack

    public static bool HasHeroToFight => EnemiesManager.singleton.Is(out var manager) && manager.HasHeroToFight;

    public override void Enter()
    {
        (sizeCategory, randomXValue) = (Fight.GetEnemySizeCategory(), Fight.GetRandomXValue());
        controller.SetAlwaysFace(true);
        Show(CombatQueueParameters.Waiting, 0);
        base.Enter();
    }

    /// True now and then, with random pauses of at most this many seconds, so that a crowd never decides all at once.
    protected bool IsTimeToDecide(float longestPause)
    {
        bool isTime = waitTime <= 0;
        waitTime = isTime ? Dice.Shared.Float(0, longestPause) : waitTime - Clock.Step;
        return isTime;
    }

    /// Returns whether it has begun an attack or a special behaviour, or reels from a blow.
    protected bool TryAttackOrKeepReeling(bool mayAttack)
    {
        bool reels = IsPlayingTag("Hit"), isAble = Fight.canAttackWhileInHitAnim ? !IsPlaying("JumpHit") : !reels;
        return mayAttack && isAble && !IsPlayingTag("Uturn") && controller.PerformUturn <= 0 && TryAttack() || reels;
    }

    // Enemies that can fly may not choose the attacks in `diveAttackSets` here: on the ground, they have no room to dive.
    bool TryAttack() => VisibilityUtility.AttackPlayerCheck(controller, ref sizeCategory, ref Fight.attackWaitTime, StateNames.Attack, false,
            StateMachine is EnemyGroundAndAirStatemachine ? diveAttackSets : null, -1, true)
        || Fight.specialBehaviors.CheckGoToSpecialBehavior(controller, ref sizeCategory, Clock.Step);

    protected void WalkTo(Vector2 point)
    {
        if (!IsPlaying("LightHit")) controller.CanChooseToMove = true;
        controller.SetTarget(point);
    }
}
