// later: steering an enemy.
public class PlayerState_ControlNPC : State
{
    public void NextControlIsFake() { }
    public void ControlNPCStarted() { }
}
