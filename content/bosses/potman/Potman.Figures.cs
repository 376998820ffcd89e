using static EnemyAttackSetType;

namespace Brondelix.Content.Puppets;

public partial class Potman
{
    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine_Boss_HV>(Name, EnemySizeType.big, life: 80, width: 16, height: 30, speed: 12).Dressed(walk: 7);
}
