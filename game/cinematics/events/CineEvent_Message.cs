/// Tells the whole game something.
public class CineEvent_Message : CutsceneEvent
{
    public CustomMessage message;

    public override void Trigger() => EventManager.SendMessage(message);
}
