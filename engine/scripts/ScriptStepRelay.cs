namespace Brondelix.Engine;

/// Passes the physics step on to the scripts of its object.
// later: passing it on.
public class ScriptStepRelay : Component;
