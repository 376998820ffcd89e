namespace Brondelix.Content.Puppets;

/// He lets nobody through: blows from any side only push him back. Now and then he just stands in the way for a while, and strikes afterwards.
/// Conveyor belts and stampers can still beat him.
public class GateGuard : Guard
{
    public override SceneObject Make() => base.Make().With<Armour>(a => (a.coversAllSides, a.pushForce) = (true, 900))
        .With<HintOnBlockedHits>(h => (h.hintID, h.hitsUntilHint, h.repeatAfter) = (Hints.OnDuty, 3, 15))
        .SometimesEnters<FightZoneSpecialBehaviorCondition>(StateNames.blockEverything, often: 0.5f)
        .Tuned<EnemyGroundStateMachine>(m => m.blockEverything.initialTime = 1.5f);
}
