/// He has had enough. What comes of it, the level knows.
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
