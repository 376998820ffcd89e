/// Switches the effects below its object off while `DebugParameters.SimplerScenes` is on.
public class FXActivator : Behaviour
{
    public bool m_Activated;

    public override void OnStart() => UpdateActivation();
    public override void OnFrame() => UpdateActivation();

    public void UpdateActivation()
    {
        if (DebugParameters.SimplerScenes) DeactivateAll();
        else ActivateAll();
    }

    public void ActivateAll() => Switch(true);
    public void DeactivateAll() => Switch(false);

    void Switch(bool on)
    {
        // `OnFrame` gets here in every frame, so the children are touched only when the state
        // changes. A child that other code switches in between stays that way until the next
        // change.
        if (m_Activated == on) return;
        m_Activated = on;
        foreach (var child in Transform) child.Object.Active = on;
    }
}
