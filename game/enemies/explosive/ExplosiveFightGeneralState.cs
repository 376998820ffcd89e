/// The state of a walking bomb in a fight. Its child states make the bomb go to a hero, or wait in line.
public class ExplosiveFightGeneralState : EnemyInFightState
{
    public override void Exit()
    {
        controller.SetAlwaysFace(false);
        base.Exit();
    }
}
