/// Drives its activables a while after a message has gone round.
public class ActivateOnReceiveEvent : ActivationDriver
{
    public CustomMessage eventToWait;
    public float delay = 1;                         // seconds
    public bool onlyOnce = true;                    // until it is enabled anew

    public override void OnEnabled() => EventManager.AddListener(eventToWait, OnMessage);
    public override void OnDisabled() => EventManager.RemoveListener(eventToWait, OnMessage);

    void OnMessage(object sender)
    {
        if (onlyOnce) EventManager.RemoveListener(eventToWait, OnMessage);
        TavikUtility.RunAfter(ActivateAll, delay);                   // also when it is destroyed by then
    }
}
