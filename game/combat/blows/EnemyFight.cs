// later: the enemies' attacks.
public class EnemyFight : Controller2DFightComponent
{
    public bool imAmInFightZone;
    public bool CanChooseToAttack { get; set; } = true;
    public EnemySizeType enemySizeType;

    public EnemySizeCategory enemySizeCategory;

    public EnemySizeCategory GetEnemySizeCategory() => enemySizeCategory;
}
