// later: all but the parts that its state machine and its followers ask for.
public abstract class CustomBehavior : Behaviour
{
    public SceneObject graphics;

    public virtual bool GetIsPlayerIA() => false;
}
