/// The parent of all that a walking bomb does in a fight.
public class ExplosiveFightGeneralState : EnemyInFightState
{
    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        base.Exit();
    }
}
