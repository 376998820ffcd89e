// later: the attacks of an enemy that a hero steers, and of its allies.
public partial class EnemyFight
{
    public bool noFlipAttackType;
    public InputType[] defendActions = [];

    [Runtime] public bool allyChoosedDirectionThisFrame;

    public bool ControlledAttacksCheck() => false;
    public void UpdateAllyTarget(TrajectoryParam shot) { }
}
