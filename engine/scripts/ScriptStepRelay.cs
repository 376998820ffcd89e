namespace Brondelix.Engine;

/// Scripts don't need this component: an action that needs physics steps waits for them itself.
public class ScriptStepRelay : Component;
