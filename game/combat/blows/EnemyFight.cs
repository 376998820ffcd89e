// later: the enemies' attacks.
public partial class EnemyFight : Controller2DFightComponent
{
    public bool imAmInFightZone;
    public bool CanChooseToAttack { get; set; } = true;
    public EnemySizeType enemySizeType;

    public EnemySizeCategory enemySizeCategory;

    public float randomXValue;

    public EnemyAttack CurrentEnemyAttack => CurrentAttack as EnemyAttack;

    public EnemySizeCategory GetEnemySizeCategory() => enemySizeCategory;

    public override void OnFrame()
    {
        base.OnFrame();
        UpdateStunnableState();
    }

    public override bool CanOnlyHitOneTimeThisObject() => enemySizeCategory.hitOnlyOneInGroup;

    public void UpdateAllyTarget(TrajectoryParam shot) { }
}
