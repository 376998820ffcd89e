namespace Tavik.StateMachine;

// States listen to the game's messages with `Listen`. The listening ends by itself.
// It even ends when the machine is reset, released or destroyed, although `Exit` isn't called then.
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
