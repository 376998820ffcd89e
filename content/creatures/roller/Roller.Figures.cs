using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Roller
{
    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, charging, life: 16, width: 5, height: 4.2f, speed: 13).WithLooks(walk: 7)
        .WithAttackBox(new(5, 4), new(0, 2.1f)).AlsoHitsFoes().Attacks(Normal, Roll()).AttacksAfter(0.4f, 1.2f)
        .Tuned<EnemyFight>(f => f.blockEveryThing = true).With<HintOnBlockedHits>(h => h.hintID = Hints.Wheel)
        .Tuned<AI2DController>(c => c.receiveForceFromHitsRatio = 0.3f)
        .Tuned<EnemyGroundStateMachine>(m => SetDrops(m.dead, 0.3f))
        .WithState<RollingAttackStateHolder>(StateNames.RollingAttack, h =>
        {
            (h.state.animPreparation, h.state.animRolling, h.state.fxOnHitWall) = ("EnterChargeLoop", "ChargeAttackLoop", FightEffects.Knock);
            (h.state.eventSoundStartRolling, h.state.eventSoundStopRolling) = ("Roller_Roll", "Roller_Stop");
            (h.state.forceOnHitWall, h.state.forceOnHitWallDuration) = (260, 0.25f);
        }, under: StateNames.Base)
        .WithState<RollingStunStateHolder>(StateNames.RollingStun,
            h => (h.state.animStateStun, h.state.outOfStunAnim) = ("ChargeAttackStunLoop", "ChargeStunOut"), under: StateNames.Base);

    static EnemyAttack Roll()
    {
        var roll = Blow("Roll", damage: 10, push: 500, every: 2, further: 12);
        roll.overrideStateToGo = StateNames.RollingAttack;
        return roll;
    }
}
