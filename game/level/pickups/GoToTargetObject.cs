/// A body that homes in on a target.
// later: its flight.
public class GoToTargetObject : Behaviour
{
    public Transform target;

    public void Reset() { }
}
