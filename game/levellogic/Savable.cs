/// Something that a checkpoint can restore to the state in which the heroes left it.
public class Savable : Behaviour
{
    public virtual void Load() { }
    public void Load(CheckPoint.LoadAction onLoad) { }
}
