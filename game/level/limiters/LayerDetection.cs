/// Sends a message to a state machine when something on the chosen layers enters this trigger.
public class LayerDetection : Behaviour
{
    public LayerMask toDetect;
    public StateMachine stateMachineToWarn;
    public bool isPlayerMessage;
    public EnemyStateMachineMessage message;
    public PlayerStateMachineMessage messagePlayer;

    public override void OnTriggerEnter(Contact contact)
    {
        if (stateMachineToWarn != null && toDetect.Has(contact.Other.Layer)) stateMachineToWarn.SendMessageToStateMachine(isPlayerMessage ? messagePlayer : message);
    }
}
