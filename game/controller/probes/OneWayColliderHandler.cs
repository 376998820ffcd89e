/// Lets a character through one-way platforms: from below, from the side, and when it drops through them.
public class OneWayColliderHandler : Behaviour
{
    public Custom2DController controller;

    public bool ContainsCol(Collider col) => throw new NotImplementedException();
    public void ForceIgnore(Collider col, float minTime) => throw new NotImplementedException();
    public static bool AllCollidersAboveIt(Custom2DController controller, Collider col, Vector2 point, float offset) => throw new NotImplementedException();
    public static bool AllInside(Custom2DController controller, Collider col, Vector2 point, float offset) => throw new NotImplementedException();
}
