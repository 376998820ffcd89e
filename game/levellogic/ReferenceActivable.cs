/// Something in a level that acts on other objects when it is set off.
// later: sets of objects among its targets, and what it does with each kind.
public abstract class ReferenceActivable : Activable
{
    public EngineObject[] references = [];
}
