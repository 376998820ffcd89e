/// Writes to the log what enters its zone, stays in it and leaves it.
public class LogContacts : Behaviour
{
    public override void OnTriggerEnter(Contact contact) => Say("Enter :", contact);
    public override void OnTriggerStay(Contact contact) => Say("Stay :", contact);
    public override void OnTriggerExit(Contact contact) => Say("Exit :", contact);

    void Say(string what, Contact contact) => TavikDebug.DebugLog(what + Name + contact.Other.Name);
}
