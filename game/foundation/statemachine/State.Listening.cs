namespace Tavik.StateMachine;

// States hear the game's messages through `Listen`: reset, release and destruction run no `Exit` that could take a listener away.
public partial class State
{
    bool isInInit;

    /// Until the state is left, or the machine is reset, released to its pool or destroyed; being switched off ends nothing.
    /// Begun in `Init`, it outlives exits.
    protected void Listen(CustomMessage message, Action<object> callback)
    {
        if (isInInit || isActive) StateMachine.Listeners.Add(this, message, callback, outlivesExit: isInInit);
    }
}
