/// Passes the events in an object's clips on to another object.
public class AnimationEventCatcher : Behaviour
{
    public SceneObject ObjectToSendMessages;

    /// Calls every method named `messageToSend` on `ObjectToSendMessages`.
    public void CatchEvent(string messageToSend)
    {
        if (ObjectToSendMessages != null) ObjectToSendMessages.CallAll(messageToSend);
    }

    public void EndOfPowerUp() => CatchEvent("EndOfPowerUp");
}
