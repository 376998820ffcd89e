/// A thing that blows break.
// later: its health, and the breaking.
public class Destructible : Behaviour
{
    public event Action DestroyedEvent;

    protected void TellOfDestruction() => DestroyedEvent?.Invoke();
}
