/// An enemy of a yard that waits at its station, however far away the heroes are.
public class StaysAtStation : Behaviour
{
    AI2DController enemy;

    public override void OnWake() => enemy = Get<AI2DController>();
    public override void OnFrame() => enemy.KillWhenOffCamera = false;      // in every frame, because it is switched on again each time the enemy comes out of the pool
}
