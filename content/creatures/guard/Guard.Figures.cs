using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Guard
{
    public override SceneObject Make()
    {
        var guard = Foe.Body<EnemyGroundStateMachine>(Name, average, life: 9, width: 3.8f, height: 6, speed: 12).WithLooks(walk: 7)
            .WithAttackBox(new(4.4f, 4.8f), new(4.2f, 2.5f)).Attacks(Normal, Blow("Cap", damage: 8, push: 420)).AttacksAfter(0.6f, 1.2f)
            .Tuned<EnemyFight>(f =>
            {
                (f.randomlyDefend, f.minAttackDistance) = (1, 4.5f);
                (f.blocksBeforeCounterAttack, f.hitsBeforeAnswer) = (3, 3);
            }).KeepsAttackingWhenHit().LiesOnItsBack()
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                SetDrops(m.dead);
                (m.defend.initialDefendTime, m.defend.defendTimeAddPerParredHit, m.defend.sometimeAttackAfterHit) = (1.2f, 0.8f, 0.3f);
                (m.defend.openFromAbove, m.defend.defendBreakIsPermanent, m.defend.permanentBreakAfter) = (true, true, 2);
            });
        var cap = guard.Get<AI2DController>().graphics.GetBelow<SpriteRenderer>(inactiveToo: true);
        guard.Freezes(new(4, 6), new(0, 3))
            .Tuned<Transform>(t => t.Find("Cold").Get<ReactToFan>().Tuned(r => (r.controller, r.freeze) = (guard.Get<AI2DController>(), true)));
        return guard.With<ShieldWear>(s => (s.shield, s.whole, s.dented) = (cap, cap.sprite, Drawings.Art("creatures/guard/cap-dented")));
    }
}
