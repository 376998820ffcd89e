namespace Brondelix.Engine;

/// A component with a switch of its own: scripts, colliders, animators, effectors, cameras.
public abstract class Behaviour : Component
{
    [Stored] bool enabled = true;

    /// While off, no step, frame or late hooks run. Contacts, direct calls and the component's routines carry on.
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Life.SwitchOnOrOff(this);
        }
    }

    internal override bool SwitchedOn => enabled;
}
