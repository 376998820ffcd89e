/// Plays a sound on a chosen object whenever something enters this zone.
public class CustomEventOnTrigger : Behaviour
{
    [AudioEvent] public string eventName = "";
    [Needed] public SceneObject eventTarget;
    public bool needTag;
    public string neededTag = "";

    public override void OnTriggerEnter(Contact contact)
    {
        if (eventTarget != null && (!needTag || contact.Other.Object.Tag == neededTag)) Audio.Fire(eventName, eventTarget, " event from CustomEventOnTrigger");
    }
}
