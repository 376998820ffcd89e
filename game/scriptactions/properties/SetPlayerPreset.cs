namespace ScriptActions;

/// Gives a hero other figures, or his own again. They come back by themselves when he is reset.
public class SetPlayerPreset : OneShotAction
{
    public ScriptVariable<SceneObject> targetObject = new();
    public PlayerPropertiesPreset preset;                       // none: his own

    protected override void Act()
    {
        if (!ObjectOf(targetObject).Is(out var target) || !target.Get<PlayerControllerCustom>().Is(out var hero)) return;
        if (preset == null) hero.ResetPreset();
        else hero.ProcessPreset(preset.playerModifiers, saveInitialValue: true);
    }
}
