/*
 * Overwrites members of an enemy, its fight, health, attacks and states with values listed by
 * name, and puts the old ones back later. `InitSpawning` applies first the preset, then the
 * modifier, and each fills a copy of itself with the values it replaces. `UndoSpawning` runs the
 * same methods on those copies in reverse order. If the template has 5, the preset 8 and the
 * modifier 10, the modifier's copy holds 8 and the preset's 5, so undoing ends at 5. Saving twice
 * without undoing in between would lose the template's values.
 */
using static EnemiesPropertiesPreset;

// Values that a spawner sets by name, in place of the template's. The template's own values are kept in a copy, and restored later.
public partial class AI2DController
{
    EnemyModifiers controllerInitialPreset;
    SpawnEnemies.EnemyModifiers controllerInitialModifier;

    /// <summary>
    /// Passes false, so that the copy being applied isn't replaced by a new one. The name serves
    /// only for warnings.
    /// </summary>
    public void ResetPreset() => ProcessPreset(controllerInitialPreset, false, "");
    public void ResetModifier() => ProcessProperties(controllerInitialModifier, false);

    public void ProcessPreset(EnemyModifiers preset, bool saveInitialValue, string name)
    {
        if (preset is null) return;
        var before = saveInitialValue ? controllerInitialPreset = new(preset) : null;
        Apply(preset.AI2DControllerModifier, this, before?.AI2DControllerModifier);
        ApplyLooks(preset, before);
        ApplyHealth(preset, before);
        Apply(preset.EnemyFightModifier, FightE, before?.EnemyFightModifier);
        if (FightE != null) ApplyAttacks(preset, before, name);
        // A null array gives a null length, which makes the comparison false, so the loop doesn't
        // run.
        for (int i = 0; i < preset.StateModifier?.Length && stateMachine != null; i++)
            if (preset.StateModifier[i]?.RealType is { } type) Apply(preset.StateModifier[i], FindState(stateMachine.rootState, type), before?.StateModifier[i]);
    }

    void ApplyLooks(EnemyModifiers preset, EnemyModifiers before)
    {
        if (!string.IsNullOrEmpty(preset.skinToApply))
        {
            // Must be read before the skin changes. If the preset names no skin, undoing leaves
            // the skin alone too.
            before?.skinToApply = GetCurrentSkinName();
            ChangeSkin(preset.skinToApply);
        }
        if (characterColliderGameObject != null) characterColliderGameObject.Active = !preset.removeCharacterCollider;
        // Undoing therefore switches the collider object on.
        before?.removeCharacterCollider = false;
        // -1 means that the preset leaves the jump ratio alone.
        if (preset.AllJumpRatio != -1)
        {
            AllJumpRatio = preset.AllJumpRatio;
            before?.AllJumpRatio = 1;
        }
        if (preset.noShadow) TavikUtility.RunAfterOneFrame(ForceShadowHidden);
    }

    // If a preset raises only the maximum, an enemy with full life still has full life.
    void ApplyHealth(EnemyModifiers preset, EnemyModifiers before)
    {
        if (HealthManager == null) return;
        var (most, left) = (HealthManager.maxLife, HealthManager.CurrentLife);
        Apply(preset.HealthModifier, HealthManager, before?.HealthModifier);
        // The second test spares a life that the preset itself has set. With 100 of 100 and a new
        // maximum of 150, life becomes 150; with 60 of 100 it stays 60.
        if (left == most && HealthManager.CurrentLife == left) HealthManager.SetFullLife();
    }

    void ApplyAttacks(EnemyModifiers preset, EnemyModifiers before, string name)
    {
        for (int i = 0; i < preset.AttackSetModifier?.Length; i++)
        {
            if (preset.AttackSetModifier[i] is not { AttackModifier.propertyNames.Length: > 0 } entry) continue;
            // An unknown set or index only causes a warning, and the other entries still apply. As
            // a `uint`, a negative index becomes huge, so one comparison rejects both -1 and an
            // index past the end.
            if (Array.Find(FightE.attackSets, each => each.Name == entry.AttackSetName) is not { } set) Warn($"AttackSets => AttackSet {entry.AttackSetName} doesnt exist");
            else if ((uint)entry.AttackIndex >= set.attacks.Length) Warn($"AttackSets => Attack index {entry.AttackIndex} doesnt exist in AttackSet {entry.AttackSetName}");
            else Apply(entry.AttackModifier, set.attacks[entry.AttackIndex], before?.AttackSetModifier[i].AttackModifier);
        }
        for (int i = 0; i < preset.SpecialAttackSetModifier?.Length; i++)
        {
            if (preset.SpecialAttackSetModifier[i] is not { AttackModifier.propertyNames.Length: > 0 } entry) continue;
            if ((uint)entry.AttackIndex >= FightE.specialAttackSet.attacks.Length) Warn($"SpecialAttackSet => Attack index {entry.AttackIndex} doesnt exist");
            else Apply(entry.AttackModifier, FightE.specialAttackSet.attacks[entry.AttackIndex], before?.SpecialAttackSetModifier[i].AttackModifier);
        }
        Apply(preset.LoopAttackModifier, FightE.loopAttack, before?.LoopAttackModifier);

        void Warn(string what) => TavikDebug.DebugLogWarning($"Process EnemiesPropertiesPreset {(string.IsNullOrEmpty(name) ? "" : $"\"{name}\" ")}({Object.Name}) : {what}");
    }

    /// <summary>
    /// Searches depth first and tests a state before its children. A derived type matches too, so a
    /// general type may hit a parent state first. If nothing matches, the result is null and
    /// `Apply` does nothing.
    /// </summary>
    static State FindState(State from, Type type) =>
        type.IsInstanceOfType(from) ? from : from.Childstates.Select(child => FindState(child, type)).FirstOrDefault(found => found is not null);

    static void Apply(Modifiers values, object owner, Modifiers before)
    {
        if (values is null || IsMissing(owner)) return;
        for (int i = 0; i < values.propertyNames.Length && i < values.propertyVarValues.Length; i++)
        {
            var was = ProcessPresetProperty(owner.GetType(), owner, values.propertyNames[i], values.propertyVarValues[i]);
            // Puts a new object into the slot instead of writing to the one there, which the copy
            // might share with the preset.
            if (before is not null) (before.propertyVarValues[i] = new()).SetValue(was);
        }
    }

    /// Sets the member and returns its old value. If the value is empty or the type lacks the member, changes nothing and returns null.
    public static object ProcessPresetProperty(Type type, object owner, string name, TavikVar value) =>
        value is null || value.IsNone || Members.TypeOf(type, name) is null ? null : ProcessProperty(owner, name, value);

    public void ProcessProperties(SpawnEnemies.EnemyModifiers modifiers, bool saveInitialValue)
    {
        if (modifiers is not { propertyNames.Length: > 0 } || string.IsNullOrEmpty(modifiers.component) || Members.FindType(modifiers.component) is not { } type) return;
        var before = saveInitialValue ? controllerInitialModifier = new(modifiers) : null;
        // Takes the first component of that type, or of one derived from it.
        if (!Array.Find(Object.GetAllBelow<Component>(true), type.IsInstanceOfType).Is(out var owner)) return;
        for (int i = 0; i < modifiers.propertyNames.Length && i < modifiers.propertyValues.Length; i++)
        {
            if (modifiers.propertyValues[i] is not { IsNone: false } value) continue;
            var was = ProcessProperty(owner, modifiers.propertyNames[i], value);
            // A layer mask is kept as its plain number.
            before?.propertyValues[i] = new SavedValue(was is LayerMask layers ? layers.Value : was);
        }
    }

    /// <summary>
    /// Wraps an old value as a script variable, so that `ProcessProperties` can read it back like
    /// any other modifier value.
    /// </summary>
    sealed class SavedValue(object value) : ScriptVariable
    {
        public override object Value => value;
    }
}
