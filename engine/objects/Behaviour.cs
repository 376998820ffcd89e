namespace Brondelix.Engine;

/// A component with a switch of its own: scripts, colliders, animators, effectors, cameras.
public abstract class Behaviour : Component
{
    [Stored] bool enabled = true;

    /// Off, it gets no step, frame or late hook; contacts, direct calls and its routines go on.
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Life.Switched(this);
        }
    }

    internal override bool SwitchedOn => enabled;
}
