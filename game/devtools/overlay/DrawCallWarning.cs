/// A warning that isn't needed here: it switches itself off before anybody sees it.
public class DrawCallWarning : Behaviour
{
    public override void OnStart() => Object.Active = false;
}
