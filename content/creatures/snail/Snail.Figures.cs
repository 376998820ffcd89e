using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Snail
{
    public override SceneObject Make() => Foe.Body<EnemyFSMStateMachine>(Name, average, life: 9, width: 4.4f, height: 4.6f, speed: 5).WithLooks(walk: 3)
        .WithAttackBox(new(3.6f, 3.6f), new(3.4f, 1.9f)).Attacks(Normal, Blow("Shove", damage: 5, push: 380)).AttacksAfter(1, 2)
        .Tuned<EnemyFight>(f => f.overrideRange = 6).Tuned<EnemyFSMStateMachine>(m => SetDrops(m.dead)).With<SnailScript>()
        .With<HintOnBlockedHits>(h => h.hintID = Hints.Shell);
}
