/// Tells a state machine when something on its layers comes into it.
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
