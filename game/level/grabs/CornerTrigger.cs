/// An edge that a hero can hang on.
// later: catching him.
public class CornerTrigger : Behaviour
{
    public class CornerTriggerParam;

    public void AddPlayer(Collider collider) { }
}
