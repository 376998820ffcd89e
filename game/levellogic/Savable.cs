/// Something that `Load` can put into its final state at once: a moved gate, a broken pot. But the game never calls `Load`.
/// Checkpoints switch objects on or off, or destroy them instead.
public class Savable : Behaviour
{
    public virtual void Load() { }
    public void Load(CheckPoint.LoadAction onLoad) { }
}
