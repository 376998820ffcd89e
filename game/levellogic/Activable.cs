/// Something in a level that can be set off.
// later: delays, conditions and what is stored.
public abstract class Activable : Behaviour
{
    public virtual void Activate() { }
    public virtual void Deactivate() { }
}
