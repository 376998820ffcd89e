/// Shows one thing while this component is on, and another while it is off.
public class SwapsWhileOn : Behaviour
{
    [Needed] public SceneObject on, off;

    public override void OnEnabled() => (on.Active, off.Active) = (true, false);
    public override void OnDisabled() => (on.Active, off.Active) = (false, true);
}
