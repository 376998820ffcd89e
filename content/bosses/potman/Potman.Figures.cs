using static EnemyAttackSetType;

namespace Brondelix.Content.Puppets;

public partial class Potman
{
    const float BackDistance = 10;                 // units from his middle to his back

    public override SceneObject Make()
    {
        var shape = MakeFightingShape().With<HintOnBlockedHits>(h => h.hintID = Hints.FromBehind);
        var body = shape.Get<AI2DController>();
        MarkWeakSpot(body, new SceneObject("Back", body.graphics.Transform).At(-BackDistance, 8).Transform, default, "Defend", "HitDefend").pointsSideways = true;
        return shape;
    }

    SceneObject MakeFightingShape() => MakeShape(height: 27, hurtFrom: 0, speed: 12, walk: 7, next: nameof(PotmanOnHands))
        .WithAttackBox(new(8, 8), new(10, 5))
        .Attacks(Normal, WithShot(Blow("Stamp", damage: 14, push: 420, every: 3), PotmanShots.Dust))
        .Attacks(Special, Blow("Swing", damage: 10, push: 520, every: 3))
        .Attacks(Distance, WithShot(Blow("Pour", damage: 0, push: 0, every: 7, further: 14), PotmanShots.Puddle)).AttacksAfter(0.7f, 1.4f)
        .Tuned<EnemyFight>(f =>
        {
            (f.randomlyDefend, f.breaksOffToGuard, f.ratioRandomSpecialMoveIfInAttack) = (0.4f, false, 0);          // he stops no attack to block, or heroes on both sides could stop every attack
            (f.blocksBeforeCounterAttack, f.counterAttackClipStart, f.counterAttackType) = (3, 0.2f, Special);      // strikes back at heroes who only hammer at his belly
        })
        .Tuned<EnemyGroundStateMachine_Boss_HV>(m => (m.defend.initialDefendTime, m.defend.defendTimeAddPerParredHit) = (2.5f, 0));
}
