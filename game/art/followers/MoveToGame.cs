/// An effect that flies to a place in the level.
// later: the flight, and its colour.
public class MoveToGame : Behaviour
{
    public void SetTarget(Vector3 position) { }
    public void ChangeColor(Color color) { }
}
