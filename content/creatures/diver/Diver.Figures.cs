using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Diver
{
    public override SceneObject Make() => Foe.Body<EnemyGroundAndAirStatemachine>(Name, flying, life: 7, width: 3.4f, height: 5, speed: 16).WithLooks(walk: 8)
        .WithAttackBox(new(4.6f, 3.6f), new(2.4f, 2.6f)).Attacks(Specific, Blow("Dive", damage: 8, push: 320)).AttacksAfter(0.2f, 0.5f)
        .Tuned<AI2DController>(c => (c.customGravity, c.inversedGravity, c.maxSpeedY, c.overrideDistanceEnemiesStartAttack) = (2, -2, 18, 45)).KeepsAttackingWhenHit()
        .Tuned<EnemyGroundAndAirStatemachine>(m =>
        {
            SetDrops(m.dead);
            (m.airToTarget.distanceFromPlayer, m.airToTarget.maxAngleFromUp) = (14, 45);
            (m.enemy_GroundAndAir_FlyAttack.rotationSpeed, m.enemy_GroundAndAir_FlyAttack.noMoveAfterHitGround) = (7, 1);
            m.enemy_GroundAndAir_FlyAttack.fxOnTouchGround = FightEffects.Burrow;
        });
}
