/// For an enemy that both walks and flies, or only flies: it hovers over a hero and dives at him.
public class EnemyGroundAndAirStatemachine : EnemyGenericStateMachine
{
    public bool haveGroundState;                                // it also fights on foot; after an attack, it runs away and takes off
    public EnemyGroundAttackState attack = new();
    public EnemyGroundKeepDistanceFromOthersState keepDistanceFromOthers = new();
    public Enemy_GroundAndAir_AirGoToTarget airToTarget = new();
    public Enemy_GroundAndAir_GroundGoToTarget enemy_GroundAndAir_GroundGoToTarget = new();
    public Enemy_GroundAndAir_RunFarFromPlayers enemy_GroundAndAir_RunFarFromPlayers = new();
    public Enemy_GroundAndAir_FlyAttack enemy_GroundAndAir_FlyAttack = new();

    readonly EnemyGroundFightGeneralState fightGeneral = new();

    public override List<string> FxReferences => enemy_GroundAndAir_FlyAttack.FxReferences;

    public override void DoItOnlyOnce()
    {
        if (fightGeneral.ParentState is not null) return;
        base.DoItOnlyOnce();
        normalMovState.AddChild(fightGeneral, StateNames.FightGeneral);
        fightGeneral.AddChild(keepDistanceFromOthers, StateNames.FightKeepDistanceFromOthers);
        if (haveGroundState) fightGeneral.AddChild(enemy_GroundAndAir_GroundGoToTarget, StateNames.FightGoNearPlayer);
        fightGeneral.AddChild(attack, StateNames.Attack);
        fightGeneral.AddChild(enemy_GroundAndAir_FlyAttack, StateNames.GroundAir_FlyAttack);
        fightGeneral.AddChild(enemy_GroundAndAir_RunFarFromPlayers, haveGroundState ? [StateNames.RunFromPlayer, StateNames.AfterAttack] : [StateNames.RunFromPlayer]);
        fightGeneral.AddChild(airToTarget, haveGroundState ? [StateNames.GroundAir_AirToTarget] : [StateNames.GroundAir_AirToTarget, StateNames.FightGoNearPlayer, StateNames.AfterAttack]);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.Spawning);
    }

    /// Begins to fly, from the ground or out of a dive.
    public void TakeOff(bool fromGround)
    {
        controller.NoUturnTime = 1;
        if (fromGround) controller.AnimatorPlay("GroundToFly");
        TransitionTo(StateNames.GroundAir_AirToTarget);
    }
}
