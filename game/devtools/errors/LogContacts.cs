/// Writes to the log what enters its zone, stays in it and leaves it.
public class LogContacts : Behaviour
{
    public override void OnTriggerEnter(Contact contact) => Log("Enter :", contact);
    public override void OnTriggerStay(Contact contact) => Log("Stay :", contact);
    public override void OnTriggerExit(Contact contact) => Log("Exit :", contact);

    void Log(string what, Contact contact) => TavikDebug.DebugLog(what + Name + contact.Other.Name);
}
