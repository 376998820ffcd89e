namespace Brondelix.Engine;

/// Does nothing: an action that needs physics steps waits for them itself.
public class ScriptStepRelay : Component;
