/// A warning about too many draw calls. This game doesn't need it, so it switches itself off before anybody sees it.
public class DrawCallWarning : Behaviour
{
    public override void OnStart() => Object.Active = false;
}
