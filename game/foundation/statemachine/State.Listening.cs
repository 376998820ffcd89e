namespace Tavik.StateMachine;

// States listen to the game's messages with `Listen`. This ends by itself, even when the machine is reset, released or destroyed, where `Exit` isn't called.
public partial class State
{
    bool isInInit;

    /// Listens until the state is left, or the machine is reset, released to its pool or destroyed. Switching the machine off doesn't end it.
    /// If called in `Init`, it goes on after the state is left.
    protected void Listen(CustomMessage message, Action<object> callback)
    {
        if (isInInit || isActive) StateMachine.Listeners.Add(this, message, callback, outlivesExit: isInInit);
    }
}
