/// A rope across the way: foes and whoever rides one stop at it, and those on foot don't notice. Its feeler reaches further than its wall.
public class StopsBeasts : Behaviour
{
    public Collider wall;
    public bool letsRidersPass;                             // it only pens up those who are wild

    public override void OnTriggerEnter(Contact contact)
    {
        var who = contact.Other.GetAbove<Custom2DController>();
        if (who is PlayerControllerCustom || letsRidersPass && who != null && who.isControlled) Physics.Ignore(contact.Other, wall);
    }
}
