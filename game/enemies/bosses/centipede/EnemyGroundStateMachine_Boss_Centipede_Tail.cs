/// The Centipede's tail: it lies in wait out of sight, and comes from the left, the right and above.
public class EnemyGroundStateMachine_Boss_Centipede_Tail : EnemyGenericStateMachine
{
    public Transform rootBone, lastBone;
    public Transform invisiblePosition;
    public Animator hundredEyesAnimator;                        // the Centipede's face, which looks on from elsewhere
    public SceneObject strikeSign, grabSign;                    // signs shown before it strikes, and before it grabs
    public SceneObject landingMark;                             // on the ground where it falls from above, and shown until it lands there

    public TailAttackState tailAttack = new();
    public BeforeAttackTailState beforeAttackTail = new();
    public GrabPlayerTailAttackState grabPlayerTailAttackState = new();
    public FightTail fightTail = new();
    public SpawnEnemiesTail spawnEnemiesTail = new();
    public CentipedeWaitingForDeath waitingForDeath = new();
    public CentipedeGeneralState fightGeneral = new();
    public SpitPoison spitPoison = new();

    /// The tail's length in units.
    public float tailSize { get; private set; }

    public override IEnumerator<Wait> Preload() => CustomAnimator.Preload(spawnEnemiesTail.prefabEnemy);

    public override void StartStateMachine()
    {
        controllerAI = Get<AI2DController>();
        controllerAI.TreatAsGrounded();
        rootState.ClearChilds();
        rootState.AddChildAndClear(baseState, StateNames.Base);
        baseState.AddChild(waitingForDeath, StateNames.Dead);
        baseState.AddChild(fightGeneral, StateNames.FightGeneral);

        fightGeneral.AddChild(fightTail, [StateNames.AfterAttack, StateNames.FightGoNearPlayer]);
        fightGeneral.AddChild(tailAttack, StateNames.Attack);
        fightGeneral.AddChild(beforeAttackTail, StateNames.BeforeAttack);
        fightGeneral.AddChild(grabPlayerTailAttackState, StateNames.GrabPlayerTailAttackState);
        fightGeneral.AddChild(spawnEnemiesTail, StateNames.SpawnEnemies);
        fightGeneral.AddChild(spitPoison, StateNames.SpitPoison);
        tailSize = SizeOf(rootBone, lastBone);
        InitStateMachine(StateNames.FightGoNearPlayer);
    }

    /// Plays a clip on the Centipede's face. A clip that is already playing isn't started again, or the blows of a whole team would keep him at its first picture.
    public void ShowFace(string state)
    {
        if (hundredEyesAnimator != null && !hundredEyesAnimator.State().IsName(state)) hundredEyesAnimator.Play(state);
    }

    public static float SizeOf(Transform rootBone, Transform lastBone) => Vector2.Distance(rootBone.Position.Flat(), lastBone.Position.Flat());
}
