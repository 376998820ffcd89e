/// Over all that he does in the fight: without any life left he sits down as soon as he can.
public class CentipedeGeneralStateV2 : EnemyState
{
    public Collider[] allColliderReceiver = [];                 // on which he feels blows

    [Runtime] public int currentStepIndex;
    [Runtime] public bool alreadyTired;
    [Runtime] public bool isBeaten;                             // by the last blow, which he is still crying about

    public override void Init()
    {
        base.Init();
        (currentStepIndex, alreadyTired, isBeaten) = (0, false, false);
        ActivateAllColliderReceiver();
    }

    public override void Enter()
    {
        Fight.StartFight();
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (!alreadyTired && controller.HealthManager.CurrentLifeRatio <= 0)
        {
            alreadyTired = true;
            ((FightTailV2)StateMachine.GetState(StateNames.AfterAttack)).ForceNextStateTired();
        }
        base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is EnemyStateMachineMessage.HitReceived && !Shows("Hit")) controller.Animator.SetTrigger("Hit");
    }

    public void DesactivateAllColliderReceiver() => Switch(false);
    public void ActivateAllColliderReceiver() => Switch(true);

    void Switch(bool on)
    {
        foreach (var receiver in allColliderReceiver) receiver.Enabled = on;
    }

    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        Fight.StopFight();
        base.Exit();
    }
}
