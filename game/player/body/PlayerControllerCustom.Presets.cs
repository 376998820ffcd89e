// Tuning values that a scripted sequence sets. The old values are kept, and `ResetPreset` brings them back.
public partial class PlayerControllerCustom
{
    [NotStored] PlayerPropertiesPreset.PlayerModifiers controllerInitialPreset;

    public void ResetPreset()
    {
        ProcessPreset(controllerInitialPreset, false);
        controllerInitialPreset = null;
    }

    public void ProcessPreset(PlayerPropertiesPreset.PlayerModifiers preset, bool saveInitialValue)
    {
        if (preset is null) return;
        var saved = saveInitialValue ? controllerInitialPreset ??= new() : null;
        Apply(preset.Name, preset.PlayerControllerCustomModifier, saved?.PlayerControllerCustomModifier, ComponentFor(preset.PlayerControllerCustomModifier));
        Apply(preset.Name, preset.PlayerFightModifier, saved?.PlayerFightModifier, ComponentFor(preset.PlayerFightModifier));
        Apply(preset.Name, preset.HealthModifier, saved?.HealthModifier, HealthManager);
        foreach (var attack in preset.AttackSetModifier) Apply(preset.Name, attack, saved);
        Apply(preset.Name, preset.rigidbodyModifier, saved?.rigidbodyModifier, ComponentFor(preset.rigidbodyModifier));
        Apply(preset.Name, preset.animationEventsHandlerModifier, saved?.animationEventsHandlerModifier, ComponentFor(preset.animationEventsHandlerModifier));
        Apply(preset.Name, preset.dashStateModifier, saved?.dashStateModifier, stateMachine != null ? stateMachine.GetState(StateNames.Dash) : null);
    }

    Component ComponentFor(Modifiers modifiers)
    {
        if (modifiers.propertyNames.Length == 0 || modifiers.RealType is not { } type) return null;
        foreach (var part in Object.GetAllBelow<Component>(true))
            if (type.IsInstanceOfType(part)) return part;
        return null;
    }

    void Apply(string preset, PlayerPropertiesPreset.PlayerAttackModifier attack, PlayerPropertiesPreset.PlayerModifiers saved)
    {
        if (attack.AttackModifier.propertyNames.Length == 0) return;
        string where = $"Process PlayersPropertiesPreset ({Name}) : AttackSets => ";
        var set = FightP != null ? Array.Find(FightP.attackSets, each => each.Name == attack.AttackSetName) : null;
        if (set is null) TavikDebug.DebugLogWarning($"{where}AttackSet {attack.AttackSetName} doesnt exist");
        else if ((uint)attack.AttackIndex >= set.attacks.Length)
            TavikDebug.DebugLogWarning($"Process EnemiesPropertiesPreset ({Name}) : AttackSets => Attack index {attack.AttackIndex} doesnt exist in AttackSet {attack.AttackSetName}");
        else Apply(preset, attack.AttackModifier, saved is null ? null : SavedModifiersFor(attack, saved), set.attacks[attack.AttackIndex]);
    }

    static Modifiers SavedModifiersFor(PlayerPropertiesPreset.PlayerAttackModifier attack, PlayerPropertiesPreset.PlayerModifiers saved)
    {
        foreach (var each in saved.AttackSetModifier)
            if (each.AttackSetName == attack.AttackSetName && each.AttackIndex == attack.AttackIndex) return each.AttackModifier;
        saved.AttackSetModifier = [.. saved.AttackSetModifier, new() { AttackSetName = attack.AttackSetName, AttackIndex = attack.AttackIndex }];
        return saved.AttackSetModifier[^1].AttackModifier;
    }

    void Apply(string preset, Modifiers modifiers, Modifiers saved, object target)
    {
        if (EngineObject.IsMissing(target) || modifiers.RealType is not { } type) return;
        for (int i = 0; i < modifiers.propertyNames.Length; i++)
        {
            var before = ProcessPresetProperty(type, target, modifiers.propertyNames[i], modifiers.propertyVarValues[i], preset);
            if (before is not null && saved is not null) SaveProperty(saved, modifiers.propertyNames[i], before);
        }
    }

    // Keeps only the first value of a name: later ones come from other presets, not from the hero.
    static void SaveProperty(Modifiers saved, string name, object before)
    {
        if (saved.propertyNames.Contains(name)) return;
        saved.propertyNames = [.. saved.propertyNames, name];
        saved.propertyVarValues = [.. saved.propertyVarValues, new()];
        saved.propertyVarValues[^1].SetValue(before);
    }

    /// Sets a member and returns its old value, or null if there is no such member or no new value.
    public static object ProcessPresetProperty(Type componentType, object target, string name, TavikVar value, string preset = null) =>
        value is null || value.IsNone || Members.TypeOf(componentType, name) is null ? null : ProcessProperty(target, name, value, preset);
}
