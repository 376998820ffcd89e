// later: playing.
public class PlayerIA : Behaviour
{
    public void Activate(bool active) { }
    public void InitAI(Custom2DController controller) { }
}
