/// A warning that isn't wanted here: it leaves before anybody sees it.
public class DrawCallWarning : Behaviour
{
    public override void OnStart() => Object.Active = false;
}
