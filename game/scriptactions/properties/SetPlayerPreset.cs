namespace ScriptActions;

/// Gives a hero the properties of a preset, or his own again. When the hero is reset, he gets his own back too.
public class SetPlayerPreset : OneShotAction
{
    public ScriptVariable<SceneObject> targetObject = new();
    public PlayerPropertiesPreset preset;                       // none: the hero's own values

    protected override void Act()
    {
        if (!ObjectOf(targetObject).Is(out var target) || !target.Get<PlayerControllerCustom>().Is(out var hero)) return;
        if (preset == null) hero.ResetPreset();
        else hero.ProcessPreset(preset.playerModifiers, saveInitialValue: true);
    }
}
