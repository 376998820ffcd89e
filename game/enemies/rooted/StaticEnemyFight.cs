/// Once a rooted enemy has risen, it attacks now and then. It goes down after a blow, or when it has been left alone.
public class StaticEnemyFight : StaticEnemyState
{
    public float minimumTimeToAttack = 1, maximumTimeToAttack = 3;  // seconds from one attack to the next
    public float timeToWaitAfterPlayerLost = 3;                     // seconds without a hero nearby until the enemy hides again
    public float speed = 2;                                         // how quickly it rises out of hiding: the higher, the quicker

    float timeSinceStarted, timeToWait, timeSinceNoPlayer;      // seconds
    bool noPlayerInZone;

    public override void Init()
    {
        base.Init();
        Machine.startingPosition = controller.Transform.Position;
    }

    public override void Enter()
    {
        ResetTrigger("Hide");
        if (IsPlayingTag("Hide")) SetTrigger("Rising");
        controller.ActivateDamageReceiver();
        controller.physicCol.Object.Active = true;
        RestartAttackTimer();
        noPlayerInZone = false;
        Machine.SetShadowTrigger("Show", "Hide");
        FaceHero();
        base.Enter();
    }

    void RestartAttackTimer() => (timeSinceStarted, timeToWait) = (0, Dice.Shared.Float(minimumTimeToAttack, maximumTimeToAttack));

    public override void UpdateState()
    {
        base.UpdateState();
        if (!isActive) return;
        if (Machine.IsSomebodyNear)
        {
            noPlayerInZone = false;
            if ((timeSinceStarted += Clock.Delta) <= timeToWait) return;
            RestartAttackTimer();
            GoTo(StateNames.Attack);
        }
        else if (!noPlayerInZone) (noPlayerInZone, timeSinceNoPlayer) = (true, 0);
        else if (timeSinceNoPlayer > timeToWaitAfterPlayerLost) GoTo(StaticEnemyStateMachine.WaitForPlayer);
        else timeSinceNoPlayer += Clock.Delta;
    }

    public override void FixedUpdateState()
    {
        base.FixedUpdateState();
        if (IsPlayingTag("Rising")) controller.Transform.Position = Blend(controller.Transform.Position, Machine.startingPosition, Clock.Step * speed);
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.HitReceived) return;
        SetTrigger("Hit");
        GoTo(StaticEnemyStateMachine.WaitForPlayer, false);
    }
}
