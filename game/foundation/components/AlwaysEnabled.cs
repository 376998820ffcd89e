/// Whoever switches its object off finds it on again.
public class AlwaysEnabled : Behaviour
{
    public override void OnDisabled() => Object.Active = true;
}
