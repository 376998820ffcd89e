/// Drops a while after somebody stepped on it.
// later: the drop, and coming back.
public class FallingPlatform : PlatformMover
{
    public RigidBody rigid;
    public bool alreadyFalling { get; set; }

    public void StartFalling() => alreadyFalling = true;
}
