using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class WingedBeetle
{
    // He rams, runs off, takes to the air, dives, sticks and walks again.
    public override SceneObject Make() => Foe.Body<EnemyGroundAndAirStatemachine>(Name, average, life: 11, width: 3.6f, height: 5.4f, speed: 16).Dressed(walk: 8)
        .Strikes(new(5, 3.4f), new(2.5f, 1.9f)).Attacks(Normal, Blow("Ram", damage: 8, push: 300, further: 3)).Attacks(Specific, Blow("Dive", damage: 10, push: 360)).Rests(0, 0.3f)
        .Tuned<AI2DController>(c => c.maxSpeedY = 20)
        .Tuned<EnemyFight>(f => (f.roomToAttack, f.patience) = (5.5f, 3)).HoldsItsWindUps()
        .Tuned<EnemyGroundAndAirStatemachine>(m =>
        {
            Drops(m.dead);
            m.haveGroundState = true;
            (m.enemy_GroundAndAir_RunFarFromPlayers.distanceFromPlayer, m.enemy_GroundAndAir_RunFarFromPlayers.maxTimeInState) = (20, 2);
            (m.airToTarget.distanceFromPlayer, m.airToTarget.maxAngleFromUp) = (15, 40);
            (m.enemy_GroundAndAir_FlyAttack.rotationSpeed, m.enemy_GroundAndAir_FlyAttack.goToGroundAtEnd, m.enemy_GroundAndAir_FlyAttack.noMoveAfterHitGround) = (7, true, 1);
            m.enemy_GroundAndAir_FlyAttack.fxOnTouchGround = FightEffects.Burrow;
        });
}
