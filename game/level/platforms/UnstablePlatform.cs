/// Tilts under the weight of those who stand on it.
// later: the limits of its tilt, righting itself, and its sounds.
public class UnstablePlatform : FallingPlatform
{
    public float rotationSpeed = 100;               // how much a character's weight counts

    readonly List<Collider> colliderOnMe = new();

    public void AddItemOnPlatform(Collider col) => colliderOnMe.AddUniqueList(col);

    public bool ShouldAddForce(Vector2 position) => true;

    public void AddForceAtPosition(Vector2 force, Vector2 position)
    {
        if (rigid != null && ShouldAddForce(position)) rigid.AddForceAt(force, position);
    }
}
