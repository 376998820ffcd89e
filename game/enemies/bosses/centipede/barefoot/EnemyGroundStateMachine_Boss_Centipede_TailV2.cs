/// The Centipede without his boots. He has only a few states of his own.
public class EnemyGroundStateMachine_Boss_Centipede_TailV2 : StateMachine
{
    public Transform rootBone, lastBone;

    public TailAttackStateV2 tailAttack = new();
    public FightTailV2 fightTail = new();
    public SpawnEnemiesTailV2 spawnEnemiesTail = new();
    public CentipedeWaitingForDeathV2 waitingForDeath = new();
    public CentipedeGeneralStateV2 fightGeneral = new();
    public SpitPoisonV2 spitPoison = new();
    public SpawnLavaMonstersTailV2 spawnLavaMonstersTail = new();
    public CentipedeTired tired = new();

    readonly EnemyGroundBaseState baseState = new();

    [NotStored] public float tailSize;                          // units

    public override IEnumerator<Wait> Preload() => CustomAnimator.Preload(spawnLavaMonstersTail.prefabEnemy);

    public override void StartStateMachine()
    {
        controllerAI = Get<AI2DController>();
        controllerAI.TreatAsGrounded();
        rootState.ClearChilds();
        rootState.AddChildAndClear(baseState, StateNames.Base);
        baseState.AddChild(waitingForDeath, StateNames.Dead);
        baseState.AddChild(fightGeneral, StateNames.FightGeneral);

        fightGeneral.AddChild(fightTail, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        fightGeneral.AddChild(tired, StateNames.Tired);
        fightGeneral.AddChild(tailAttack, StateNames.Attack);
        fightGeneral.AddChild(spawnEnemiesTail, StateNames.SpawnEnemies);
        fightGeneral.AddChild(spitPoison, StateNames.SpitPoison);
        fightGeneral.AddChild(spawnLavaMonstersTail, StateNames.SpawnLavaMonsters);
        tailSize = EnemyGroundStateMachine_Boss_Centipede_Tail.SizeOf(rootBone, lastBone);
        InitStateMachine(StateNames.FightGoNearPlayer);
    }
}
