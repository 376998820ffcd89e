namespace Brondelix.Content.Puppets;

/// Told to let nobody through, he lets no blow through either: it only pushes him. Now and then he just stands in the way, and strikes afterward.
/// Belts and stampers get him all the same.
public class GateGuard : Guard
{
    public override SceneObject Make() => base.Make().With<Armour>(a => (a.coversAllSides, a.pushForce) = (true, 900))
        .With<HintWhenBlocked>(h => (h.hintID, h.hitsUntilHint, h.repeatAfter) = (Hints.OnDuty, 3, 15))
        .SometimesEnters<FightZoneSpecialBehaviorCondition>(StateNames.blockEverything, often: 0.5f)
        .Tuned<EnemyGroundStateMachine>(m => m.blockEverything.initialTime = 1.5f);
}
