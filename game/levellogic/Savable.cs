/// Something that a checkpoint could put into the state in which the heroes left it.
public class Savable : Behaviour
{
    public virtual void Load() { }
    public void Load(CheckPoint.LoadAction onLoad) { }
}
