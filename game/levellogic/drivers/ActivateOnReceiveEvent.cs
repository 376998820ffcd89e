/// Switches its activables some time after a message was sent.
public class ActivateOnReceiveEvent : ActivationDriver
{
    public CustomMessage eventToWait;
    public float delay = 1;                         // seconds
    public bool onlyOnce = true;                    // reacts only to the first message, until it is enabled again

    public override void OnEnabled() => EventManager.AddListener(eventToWait, OnMessage);
    public override void OnDisabled() => EventManager.RemoveListener(eventToWait, OnMessage);

    void OnMessage(object sender)
    {
        if (onlyOnce) EventManager.RemoveListener(eventToWait, OnMessage);
        TavikUtility.RunAfter(ActivateAll, delay);                   // even if this was destroyed meanwhile
    }
}
