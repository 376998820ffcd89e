/// The Centipede's head: it bites, guards itself and calls helpers. A `StateHolder` adds the state in which it comes nearer to a hero.
public class EnemyGroundStateMachine_Boss_Centipede : EnemyGenericStateMachine
{
    public EnemyGroundDefend defend = new();
    public EnemyGroundSpawnEnemies spawnEnemies = new();

    readonly EnemyGroundFightGeneralState fightGeneral = new();
    readonly EnemyGroundAttackState attack = new();

    public override List<BundleReference> BundleReferences => spawnEnemies.BundleReferences;

    public override void StartStateMachine()
    {
        controllerAI = Get<AI2DController>();
        controllerAI.TreatAsGrounded();
        rootState.AddChildAndClear(baseState, StateNames.Base);
        rootState.AddChild(dead, StateNames.Dead);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        disableTemporarily.AddChild(stun, StateNames.Stun);

        baseState.AddChild(fightGeneral, StateNames.FightGeneral);
        baseState.AddChild(spawnEnemies, StateNames.Spawn);
        baseState.AddChild(waitForTrigger, StateNames.WaitForTrigger);
        fightGeneral.AddChild(attack, StateNames.Attack);
        fightGeneral.AddChild(defend, StateNames.Defend);
        InitStateMachine(StateNames.FightGoNearPlayer);
    }
}
