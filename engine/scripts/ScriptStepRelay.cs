namespace Brondelix.Engine;

/// Scripts do without it: an action that needs physics steps waits for them itself.
public class ScriptStepRelay : Component;
