/// Switches its object on again whenever something switches it off.
public class AlwaysEnabled : Behaviour
{
    public override void OnDisabled() => Object.Active = true;
}
