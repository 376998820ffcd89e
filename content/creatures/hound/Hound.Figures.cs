using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Hound
{
    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, average, life: 14, width: 4, height: 5.4f, speed: 34).Dressed(walk: 9)
        .Strikes(new(5, 3.4f), new(3.4f, 2.4f)).Attacks(Normal, Blow("Bite", damage: 7, push: 260, further: 4)).Rests(0.5f, 1.1f);
}
