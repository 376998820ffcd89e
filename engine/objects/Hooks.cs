namespace Brondelix.Engine;

/// The hooks that a component type overrides. `PhaseOrder` can set the order of those that belong to a phase.
[Flags]
public enum Hooks
{
    None = 0,
    Start = 1,
    PhysicsStep = 2,
    Frame = 4,
    Animated = 8,
    LateFrame = 16,
    Focus = 32,
    Suspend = 64,
    Seen = 128,
    Draw = 256,
    Contacts = 512,
    Wake = 1024,
    Enabled = 2048,
    Disabled = 4096,
    Destroyed = 8192,
    Picture = 16384,
    ContactStays = 32768,
}
