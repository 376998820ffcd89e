/// For an enemy that walks: it comes, waits for a place beside a hero, attacks, defends or charges.
public class EnemyGroundStateMachine : EnemyGenericStateMachine
{
    public enum LoopAttackType { normal = 0, laser = 1 }

    public EnemyGroundDefend defend = new();
    public EnemyGroundSpawnEnemies spawnEnemies = new();
    public EnemyGroundAttackState attack = new();
    public EnemyGroundKeepDistanceFromOthersState keepDistanceFromOthers = new();
    public EnemyGroundFightGoNearTarget goNearPlayer = new();
    public BlockEveryThing blockEverything = new();
    public EnemyGroundChargeState charge = new();
    public EnemyGroundChargeStunState chargeStun = new();
    public LoopAttackType loopAttackType;
    public EnemyGroundLoopAttackState loopAttack = new();
    public EnemyLaserAttack laserAttack = new();

    readonly EnemyGroundFightGeneralState fightGeneral = new();
    bool alreadyDone;

    public override List<string> FxReferences => followAlly.FxReferences;

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (alreadyDone) return;
        alreadyDone = true;
        baseState.AddChild(charge, StateNames.charge);
        baseState.AddChild(chargeStun, StateNames.chargeStun);
        normalMovState.AddChild(fightGeneral, StateNames.FightGeneral);
        normalMovState.AddChild(spawnEnemies, StateNames.Spawn);

        fightGeneral.AddChild(keepDistanceFromOthers, StateNames.FightKeepDistanceFromOthers);
        fightGeneral.AddChild(goNearPlayer, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        fightGeneral.AddChild(attack, StateNames.Attack);
        fightGeneral.AddChild(loopAttackType == LoopAttackType.laser ? (State)laserAttack : loopAttack, StateNames.LoopAttack);
        fightGeneral.AddChild(defend, StateNames.Defend);
        fightGeneral.AddChild(blockEverything, StateNames.blockEverything);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.Spawning);
    }
}
