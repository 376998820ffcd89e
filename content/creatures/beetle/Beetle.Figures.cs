using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Beetle
{
    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, average, life: 9, width: 3.6f, height: 5.4f, speed: 15).WithLooks(walk: 8)
        .WithAttackBox(new(5, 3.4f), new(2.5f, 1.9f)).Attacks(Normal, Blow("Ram", damage: 8, push: 300, further: 3)).AttacksAfter(0, 0.3f)
        .With<Helmet>().With<HintOnBlockedHits>(h => h.hintID = Hints.Helmet)
        .Tuned<EnemyFight>(f => (f.minAttackDistance, f.blocksBeforeCounterAttack, f.counterAttackClipStart) = (5.5f, 1, 0.14f))
        .Tuned<EnemyGroundStateMachine>(m => SetDrops(m.dead)).FollowsHowls();
}
