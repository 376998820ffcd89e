using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Charger
{
    const float Run = 35;                          // units a second, in a charge

    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, charging, life: 16, width: 5, height: 5.4f, speed: 7).WithLooks(walk: 7)
        .WithAttackBox(new(5, 4.2f), new(2.5f, 2.2f)).Attacks(Normal, Horns(), Toss()).AttacksAfter(0.6f, 1.4f).KeepsAttackingWhenHit().NeverCalm()
        .With<Helmet>(h => (h.onlyOpenWhenHelpless, h.waryTime) = (true, 0))
        .Tuned<EnemyFight>(f => (f.blocksBeforeCounterAttack, f.counterAttackClipStart, f.counterAttackIndex) = (2, 0.2f, 1))
        .Tuned<AI2DController>(c => (c.maxRunSpeedX, c.receiveForceFromHitsRatio) = (Run, 0.3f))
        .Tuned<EnemyGroundStateMachine>(m =>
        {
            SetDrops(m.dead, 0.3f);
            (m.charge.rangeEnterLoopAnim, m.charge.maxTimeInCharge) = (new(0.6f, 0.6f), 3);
        });

    static EnemyAttack Horns()
    {
        var horns = Blow("Horns", damage: 12, push: 600, every: 3, further: 10);
        horns.overrideStateToGo = StateNames.charge;
        return horns;
    }

    // Strikes back at heroes who keep hitting his forehead.
    static EnemyAttack Toss()
    {
        var toss = Blow("Toss", damage: 8, push: 420, every: 0);
        (toss.ForceApplied.Y, toss.chanceToHappenRatio) = (380, 0);
        return toss;
    }
}
