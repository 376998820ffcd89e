using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Thistle
{
    public override SceneObject Make()
    {
        EnemyAttack elbows = Blow("Elbows", damage: 3, push: 200, every: 1.2f), thorns = Blow("Thorns", damage: 5, push: 160, every: 2.6f);
        elbows.rangeBonus = -20;
        (thorns.projectile, thorns.projectilesInfos, thorns.overrideTargetTrajectory, thorns.overrideTrajectory) =
            (Shots.Of(Shots.Thorn), [new(), new(), new()], true, new(38, 0));
        thorns.projectileAlwaysSameDirectionAsOwner = true;
        var thistle = Foe.Body<EnemyGroundStateMachine>(Name, distance, life: 7, width: 2.8f, height: 6.6f, speed: 20).WithLooks(walk: 6)
            .WithAttackBox(new(3, 3), new(2, 3)).Attacks(Normal, elbows).Attacks(Distance, thorns).AttacksAfter(0.4f, 1).KeepsAttackingWhenHit()
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                SetDrops(m.dead);
                m.dash.dashForceXDuringTime = new(new CurveKey(0, 20), new(0.5f, 12), new(1, 0));
            });

        // She dashes away from heroes who come near, but then needs a rest: heroes who follow at once catch her out of breath.
        return thistle.With<AttackWhenPlayerNear>(r =>
        {
            (r.controller, r.forwardRange, r.backwardRange) = (thistle.Get<AI2DController>(), 11, 11);
            (r.upRange, r.cooldown) = (8, 6);
            (r.atkTypeToTrigger, r.stateToGo) = (AttackWhenPlayerNear.AtkTypeToTrigger.GoToState, StateNames.Dash);
            r.onlyTriggerInThisStates = [StateNames.FightGoNearPlayer, StateNames.FightKeepDistanceFromOthers];
        });
    }
}
