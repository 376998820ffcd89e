using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Wasp
{
    // When she stings, she darts nine units ahead, so she waits until a hero is that near.
    public override SceneObject Make()
    {
        var sting = Blow("Sting", damage: 6, push: 240);
        (sting.movementRatioX, sting.rangeBonus, sting.attackCoolDown) = (1.25f, 3, 2.2f);
        return Foe.Body<EnemyFlyingStateMachine>(Name, flying, life: 6, width: 2.6f, height: 5.4f, speed: 14).WithLooks(walk: 7)
            .WithAttackBox(new(4.4f, 1.8f), new(2.6f, 2.1f)).Attacks(Specific, sting).AttacksAfter(0.2f, 0.5f)
            .Tuned<AI2DController>(c =>
            {
                (c.customGravity, c.inversedGravity) = (0.5f, -0.5f);
                (c.maxSpeedY, c.overrideDistanceEnemiesStartAttack) = (14, 18);
            })
            .Tuned<EnemyFight>(f => (f.canAttackInTheAir, f.maxYRange, f.minAttackDistance) = (true, 14, 5)).KeepsAttackingWhenHit()
            .Tuned<EnemyFlyingStateMachine>(m =>
            {
                SetDrops(m.dead);
                (m.goNearPlayer.xPlayerMinOffset, m.goNearPlayer.xPlayerMaxOffset) = (6, 9);
                (m.goNearPlayer.yPlayerMinOffset, m.goNearPlayer.yPlayerMaxOffset) = (8, 9.5f);        // too high for a blow straight ahead, low enough for one upward
                (m.goNearPlayer.maxTimeGoToTarget, m.specialAttack.rotationSpeed, m.specialAttack.yPlayerOffset) = (1.5f, 4, 1);
                m.specialAttack.aimTime = 0.5f;
            });
    }
}
