/// A rope across the way: foes and whoever rides one stop at it, and those on foot don't notice. Its feeler reaches further than its wall.
public class StopsBeasts : Behaviour
{
    public Collider wall;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<CustomBehavior>() is PlayerControllerCustom) Physics.Ignore(contact.Other, wall);
    }
}
