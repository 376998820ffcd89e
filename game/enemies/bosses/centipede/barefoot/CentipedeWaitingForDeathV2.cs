/// The Centipede is beaten. The level decides what happens next.
public class CentipedeWaitingForDeathV2 : EnemyState
{
    public Activable toActivateOnDeath, toDeactivateOnDeath;

    public override void Enter()
    {
        if (StateMachine.GetState(StateNames.FightGeneral) is CentipedeGeneralStateV2 general) general.DesactivateAllColliderReceiver();
        Activable.Set(toActivateOnDeath, true);
        Activable.Set(toDeactivateOnDeath, false);
        base.Enter();
    }
}
