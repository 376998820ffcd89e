/// For a boss made of pieces: he begins by calling them together, fights on foot, and falls apart when he is beaten.
public class EnemyGroundStateMachine_Boss_HV : EnemyGenericStateMachine
{
    public EnemyGroundDefend defend = new();
    public EnemyGroundSpawnEnemies spawnEnemies = new();
    public EnemyReconstruction enemyReconstruction = new();
    public EnemyDeconstruction enemyDeconstruction = new();

    readonly EnemyGroundFightGeneralState fightGeneral = new();
    readonly EnemyGroundFightGoNearTarget goNearPlayer = new() { maxWaitingTime = 0.1f };
    readonly EnemyGroundAttackState attack = new();
    readonly EnemyGroundKeepDistanceFromOthersState keepDistanceFromOthers = new();

    /// Runs again each time the boss is switched on. Adding a state that is already there only makes it the last child of its parent.
    public override void StartStateMachine()
    {
        rootState.AddChild(enemyDeconstruction, StateNames.Dead);
        baseState.AddChild(enemyReconstruction, EnemyReconstruction.StateName);
        normalMovState.AddChild(fightGeneral, StateNames.FightGeneral);
        normalMovState.AddChild(spawnEnemies, StateNames.Spawn);

        fightGeneral.AddChild(keepDistanceFromOthers, StateNames.FightKeepDistanceFromOthers);
        fightGeneral.AddChild(goNearPlayer, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        fightGeneral.AddChild(attack, StateNames.Attack);
        fightGeneral.AddChild(defend, StateNames.Defend);
        InitStateMachine(EnemyReconstruction.StateName);
    }
}
