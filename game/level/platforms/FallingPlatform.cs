/// Drops a while after somebody stepped on it.
// later: pushing itself along, the drop, and coming back.
public class FallingPlatform : Behaviour
{
    public RigidBody rigid;
    public bool alreadyFalling { get; set; }

    public void StartFalling() => alreadyFalling = true;
}
