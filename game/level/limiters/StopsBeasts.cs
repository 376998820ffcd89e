/// A rope across the way: foes and whoever rides one stop at it, and those on foot don't notice. Its feeler reaches further than its wall.
public class StopsBeasts : Behaviour
{
    static readonly List<StopsBeasts> stretched = new();

    public Collider wall;
    public bool letsRidersPass;                             // it only pens up those who are wild

    public static bool AnyIsStretched => stretched.Count > 0;

    /// Whether one of them keeps a foe here from a hero there.
    public static bool StandsBetween(float x, float otherX)
    {
        foreach (var rope in stretched)
            if (rope.Transform.Position.X is var at && at > MathF.Min(x, otherX) && at < MathF.Max(x, otherX)) return true;
        return false;
    }

    public override void OnEnabled() => stretched.Add(this);
    public override void OnDisabled() => stretched.Remove(this);

    public override void OnTriggerEnter(Contact contact)
    {
        var who = contact.Other.GetAbove<Custom2DController>();
        if (who is PlayerControllerCustom || letsRidersPass && who != null && who.isControlled) Physics.Ignore(contact.Other, wall);
    }
}
