using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class WaspSergeant
{
    const float SwoopTime = 2;                   // seconds of his swoop, the salute included

    public override SceneObject Make()
    {
        var swoop = Blow("Swoop", damage: 8, push: 300);
        swoop.rangeBonus = 10;
        return Foe.Body<EnemyFlyingStateMachine>(Name, flying, life: 14, width: 2.8f, height: 6, speed: 17).WithLooks(walk: 8)
            .WithAttackBox(new(6, 2), new(3.8f, 1.9f)).Attacks(Specific, swoop).AttacksAfter(0.3f, 0.7f)
            .Tuned<AI2DController>(c =>
            {
                (c.customGravity, c.inversedGravity) = (0.5f, -0.5f);
                (c.maxSpeedY, c.overrideDistanceEnemiesStartAttack) = (14, 24);
            })
            .Tuned<EnemyFight>(f =>
            {
                (f.canAttackInTheAir, f.maxYRange, f.minAttackDistance) = (true, 14, 7);
                f.loopAttack = new() { Name = "Fencing", damageValue = 4, ForceApplied = new(60, 0), duration = 3 };         // the push is so weak that heroes who stand still stay within his reach
            }).KeepsAttackingWhenHit()
            .Tuned<EnemyFlyingStateMachine>(m =>
            {
                SetDrops(m.dead);
                m.behaviorType = FlyingBehaviorType.humanoid;
                (m.goNearPlayer.xPlayerMinOffset, m.goNearPlayer.xPlayerMaxOffset) = (12, 14);
                (m.goNearPlayer.yPlayerMinOffset, m.goNearPlayer.yPlayerMaxOffset, m.goNearPlayer.maxTimeGoToTarget) = (8, 9, 3);

                // he swoops down, flat over the ground to where the hero stands, and stays there to fence
                (m.specialAttack.maxTimePerTarget, m.specialAttack.dragDuringAttack, m.specialAttack.normalY) = (SwoopTime, Foe.Drag, 8);
                m.specialAttack.xCurve = SpeedCurve((0, 0), (0.9f, 0), (1, 1.9f), (1.6f, 1.9f), (1.8f, 0.3f), (SwoopTime, 0));
                m.specialAttack.yCurve = SpeedCurve((0, 0), (0.78f, 0), (0.84f, -2.8f), (1, -2.4f), (1.1f, -0.4f), (1.16f, 0), (SwoopTime, 0));
                m.specialAttack.nextState = StateNames.LoopAttack;
                (m.loopAttack.minDuration, m.loopAttack.maxDuration) = (3, 3);
            });
    }

    // His speed at certain seconds, as a multiple of his usual one.
    static Curve SpeedCurve(params (float Second, float Speed)[] points) => new([.. points.Select(point => new CurveKey(point.Second / SwoopTime, point.Speed))]);
}
