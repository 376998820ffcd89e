namespace Tavik.StateMachine;

public interface IReceiveMessageFromStateMachine
{
    void ReceiveMessage(Enum enumValue, object value);
    void ReceiveMessage(Enum enumValue, bool value);
}
