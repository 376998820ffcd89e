namespace Brondelix.Engine;

/// Has no effect: actions that need physics steps wait for them themselves. `RemoveUselessScriptAdditionnal` removes it from objects.
public class ScriptStepRelay : Component;
