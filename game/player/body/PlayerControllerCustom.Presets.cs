// Tuning that a scripted sequence puts in place. What was there before is kept by its name, and comes back with the reset.
public partial class PlayerControllerCustom
{
    [Runtime] PlayerPropertiesPreset.PlayerModifiers controllerInitialPreset;

    public void ResetPreset() => ProcessPreset(controllerInitialPreset, false);

    public void ProcessPreset(PlayerPropertiesPreset.PlayerModifiers preset, bool saveInitialValue)
    {
        if (preset is null) return;
        var saved = saveInitialValue ? controllerInitialPreset ??= new(preset) : null;
        Apply(preset.PlayerControllerCustomModifier, saved?.PlayerControllerCustomModifier, PartOf(preset.PlayerControllerCustomModifier));
        Apply(preset.PlayerFightModifier, saved?.PlayerFightModifier, PartOf(preset.PlayerFightModifier));
        Apply(preset.HealthModifier, saved?.HealthModifier, HealthManager);
        foreach (var attack in preset.AttackSetModifier) Apply(attack, saved);
        Apply(preset.rigidbodyModifier, saved?.rigidbodyModifier, PartOf(preset.rigidbodyModifier));
        Apply(preset.animationEventsHandlerModifier, saved?.animationEventsHandlerModifier, PartOf(preset.animationEventsHandlerModifier));
        Apply(preset.dashStateModifier, saved?.dashStateModifier, stateMachine != null ? stateMachine.GetState(StateNames.Dash) : null);
    }

    Component PartOf(Modifiers modifiers)
    {
        if (modifiers.propertyNames.Length == 0 || modifiers.RealType is not { } type) return null;
        foreach (var part in Object.GetAllBelow<Component>(true))
            if (type.IsInstanceOfType(part)) return part;
        return null;
    }

    void Apply(PlayerPropertiesPreset.PlayerAttackModifier attack, PlayerPropertiesPreset.PlayerModifiers saved)
    {
        if (attack.AttackModifier.propertyNames.Length == 0) return;
        string where = $"Process PlayersPropertiesPreset ({Name}) : AttackSets => ";
        var set = FightP != null ? Array.Find(FightP.attackSets, each => each.Name == attack.AttackSetName) : null;
        if (set is null) TavikDebug.DebugLogWarning($"{where}AttackSet {attack.AttackSetName} doesnt exist");
        else if ((uint)attack.AttackIndex >= set.attacks.Length)
            TavikDebug.DebugLogWarning($"Process EnemiesPropertiesPreset ({Name}) : AttackSets => Attack index {attack.AttackIndex} doesnt exist in AttackSet {attack.AttackSetName}");
        else Apply(attack.AttackModifier, saved is null ? null : SlotFor(attack, saved), set.attacks[attack.AttackIndex]);
    }

    static Modifiers SlotFor(PlayerPropertiesPreset.PlayerAttackModifier attack, PlayerPropertiesPreset.PlayerModifiers saved)
    {
        foreach (var each in saved.AttackSetModifier)
            if (each.AttackSetName == attack.AttackSetName && each.AttackIndex == attack.AttackIndex) return each.AttackModifier;
        saved.AttackSetModifier = [.. saved.AttackSetModifier, new(attack)];
        return saved.AttackSetModifier[^1].AttackModifier;
    }

    void Apply(Modifiers modifiers, Modifiers saved, object target)
    {
        if (EngineObject.IsMissing(target) || modifiers.RealType is not { } type) return;
        for (int i = 0; i < modifiers.propertyNames.Length; i++)
        {
            var before = ProcessPresetProperty(type, target, modifiers.propertyNames[i], modifiers.propertyVarValues[i]);
            if (before is not null && saved is not null) Keep(saved, modifiers.propertyNames[i], before);
        }
    }

    // Another preset may name other members, or the same ones in another order.
    static void Keep(Modifiers saved, string name, object before)
    {
        int at = Array.IndexOf(saved.propertyNames, name);
        if (at < 0)
        {
            at = saved.propertyNames.Length;
            saved.propertyNames = [.. saved.propertyNames, name];
            saved.propertyVarValues = [.. saved.propertyVarValues, new()];
        }
        saved.propertyVarValues[at].SetValue(before);
    }

    /// What the member held before; null when there is no such member or no value.
    public static object ProcessPresetProperty(Type componentType, object target, string name, TavikVar value)
    {
        if (value is null || value.IsNone) return null;
        if (componentType.GetProperty(name) is { CanWrite: true, CanRead: true } property)
        {
            var before = property.GetValue(target);
            property.SetValue(target, ValueFor(property.PropertyType, value));
            return before;
        }
        if (componentType.GetField(name) is { } field)
        {
            var before = field.GetValue(target);
            field.SetValue(target, ValueFor(field.FieldType, value));
            return before;
        }
        return null;
    }

    static object ValueFor(Type type, TavikVar value) => type == typeof(LayerMask) ? new LayerMask(value.intValue) : value.GetValue();
}
