namespace Tavik.StateMachine;

// Messages run down the active path from the root. If a message makes a state start a transition, the message goes on along the new path.
public partial class StateMachine
{
    public void SendMessageToStateMachine(Enum enumValue, object value = null) => SendMessageToState(rootState, enumValue, value);
    public void SendMessageToStateMachineRef(Enum enumValue, ref object value) => SendMessageToState(rootState, enumValue, ref value);
    public void SendMessageToStateMachineRef(Enum enumValue, ref bool value) => SendMessageToState(rootState, enumValue, ref value);

    protected void SendMessageToState(State state, Enum enumValue, object value)
    {
        for (bool goesOn = true; goesOn && state is not null; state = state.ActiveChildState)
        {
            goesOn = state.ActiveChildState is not null;
            state.ReceiveMessage(enumValue, value);
        }
    }

    protected void SendMessageToState(State state, Enum enumValue, ref object value)
    {
        for (bool goesOn = true; goesOn && state is not null; state = state.ActiveChildState)
        {
            goesOn = state.ActiveChildState is not null;
            state.ReceiveMessage(enumValue, ref value);
        }
    }

    protected void SendMessageToState(State state, Enum enumValue, ref bool value)
    {
        for (bool goesOn = true; goesOn && state is not null; state = state.ActiveChildState)
        {
            goesOn = state.ActiveChildState is not null;
            state.ReceiveMessage(enumValue, ref value);
        }
    }
}
