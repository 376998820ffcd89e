/// The enemy sleeps where it was put, and nothing can harm it, until the level wakes it.
public class EnemyWaitForTrigger : EnemyState
{
    public const string Sleep = "WaitToAlive";

    static List<AI2DController> allWaitingControllers = new();

    public bool noGravity;
    public bool removeCharacterCollisionDuringWaitForTrigger = true;

    bool startedAlive;

    public static List<AI2DController> AllWaitingControllers
    {
        get
        {
            allWaitingControllers.RemoveAll(static enemy => enemy == null || !enemy.Object.ActiveInHierarchy || !enemy.IsIn(StateNames.WaitForTrigger));
            return allWaitingControllers;
        }
        set => allWaitingControllers = value;
    }

    public override void Enter()
    {
        allWaitingControllers.RemoveNull();                     // or sleepers of earlier levels would keep those levels in memory
        PlayerNetSpawner.RemoveControllableBody(controller);
        (startedAlive, controller.Invisible, Body.Velocity) = (false, true, Vector2.Zero);
        Fight.AttackColliderOff();
        controller.AnimatorPlay(Sleep);
        controller.DesactivateDamageReceiver(true);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        startedAlive |= IsPlaying("Alive");
        if (!startedAlive && !IsPlaying(Sleep)) controller.AnimatorPlay(Sleep);
        Float();
        if (removeCharacterCollisionDuringWaitForTrigger && (!controller.UseSecondaryGround || controller.isControlled || controller.separatedPhysicAndCharacterCol))
            controller.EnableCharacterCollider(false);
        if (controller.IsGrounded) controller.OnlyComputeGround(LayerGround);
        if (CustomSceneManager.LastLoadedSceneName?.Contains("SC1-") == true) controller.DesactivateDamageReceiver(true);
        allWaitingControllers.AddUniqueList(controller);
    }

    public override void UpdateState()
    {
        Float();
        base.UpdateState();
    }

    public override void LateUpdateState()
    {
        Float();
        base.LateUpdateState();
    }

    void Float() => controller.NoGravityNextFrame |= noGravity;

    public override void Exit()
    {
        SleepsUnseen.Wake(controller);
        base.Exit();                                            // first, because the manager takes no enemy that still sleeps
        allWaitingControllers.Remove(controller);
        if (removeCharacterCollisionDuringWaitForTrigger && !controller.UseSecondaryGround) controller.EnableCharacterCollider(true);
        if (controller.colliders != null) controller.colliders.Active = true;
        controller.Invisible = false;
        controller.ActivateDamageReceiver();
        Show("IsGrounded", controller.IsGrounded);
        EventManager.SendMessage(controller.Object, CustomMessage.EnemySpawned);
    }
}
