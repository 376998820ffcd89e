/// Brings the heroes' panels onto the screen when somebody walks in.
public class ShowPlayerUIOnTrigger : Behaviour
{
    public LayerMask mask;

    public override void OnTriggerEnter(Contact contact)
    {
        if (mask.Has(contact.Other.Layer)) PlayerUI.SetPlayerInfoVisibility(true, false);
    }
}
