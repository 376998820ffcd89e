/// The parent of the barefoot Centipede's states in the fight: once he has no life left, he sits down as soon as he can.
public class CentipedeGeneralStateV2 : EnemyState
{
    public Collider[] allColliderReceiver = [];                 // parts on which he feels blows

    [NotStored] public int currentStepIndex;
    [NotStored] public bool alreadyTired;
    [NotStored] public bool isBeaten;                           // he has taken the last blow, and is still crying about it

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
        if (enumValue is EnemyStateMachineMessage.HitReceived && !IsPlayingTag("Hit")) controller.Animator.SetTrigger("Hit");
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
