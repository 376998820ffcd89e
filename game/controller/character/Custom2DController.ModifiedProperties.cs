// Settings that scripts and presets have changed by name, and their former values.
public partial class Custom2DController
{
    readonly List<(string name, TavikVar value)> controllerModifiedProperties = new(), fightModifiedProperties = new();

    public void AddControllerInitialModifiedPropertyValue(string propertyName, Type propertyType, object propertyValue) =>
        RememberProperty(controllerModifiedProperties, propertyName, propertyType, propertyValue);

    public void AddFightInitialModifiedPropertyValue(string propertyName, Type propertyType, object propertyValue) =>
        RememberProperty(fightModifiedProperties, propertyName, propertyType, propertyValue);

    /// Changes one of the character's settings until the next full reset. Returns false if there is no such setting, or if it can't have that value.
    public bool ChangeSettingUntilReset(string name, object value) => ChangeProperty(controllerModifiedProperties, this, name, value);

    /// Changes one of the character's settings for fights until the next full reset.
    public bool ChangeFightSettingUntilReset(string name, object value) => ChangeProperty(fightModifiedProperties, Fight, name, value);

    static bool ChangeProperty(List<(string name, TavikVar value)> known, object owner, string name, object value)
    {
        if (IsKnown(known, name)) return Members.TrySet(owner, name, value);
        if (!Members.TrySet(owner, name, value, out var before)) return false;
        RememberProperty(known, name, Members.TypeOf(owner.GetType(), name), before);
        return true;
    }

    static bool IsKnown(List<(string name, TavikVar value)> known, string name)
    {
        foreach (var each in known)
            if (each.name == name) return true;
        return false;
    }

    // Remembers only the first change, which knows the original value.
    static void RememberProperty(List<(string name, TavikVar value)> known, string name, Type type, object value)
    {
        if (IsKnown(known, name)) return;
        var before = new TavikVar(type);
        before.SetValue(value);
        known.Add((name, before));
    }

    public void ResetModifiedProperties()
    {
        RestoreProperties(controllerModifiedProperties, this);
        RestoreProperties(fightModifiedProperties, Fight);
    }

    static void RestoreProperties(List<(string name, TavikVar value)> known, object owner)
    {
        if (!IsMissing(owner))
            foreach (var (name, value) in known)
                if (!value.IsNone) ProcessProperty(owner, name, value);
        known.Clear();
    }

    /// Writes a value into a public field or property, and returns the former one. A `LayerMask` is given as a number with one bit for each layer.
    /// A value of the wrong kind is named in the log, with the preset that it came from, and changes nothing.
    public static object ProcessProperty(object obj, string name, TavikVar propValue, string preset = null) =>
        SetProperty(obj, name, propValue.GetValue(), propValue.intValue, preset);

    public static object ProcessField(object obj, string name, TavikVar fieldValue, string preset = null) => ProcessProperty(obj, name, fieldValue, preset);

    public static object ProcessProperty(object obj, string name, ScriptVariable propValue) => SetProperty(obj, name, propValue.Value, propValue.Value as int? ?? 0);
    public static object ProcessField(object obj, string name, ScriptVariable fieldValue) => ProcessProperty(obj, name, fieldValue);

    static object SetProperty(object obj, string name, object value, int layers, string preset = null)
    {
        if (Members.TypeOf(obj.GetType(), name) is not { } type) return null;
        if (type == typeof(LayerMask)) value = new LayerMask(layers);
        if (Members.TrySet(obj, name, value, out var before)) return before;
        string source = string.IsNullOrEmpty(preset) ? "" : $" of the preset \"{preset}\"";
        TavikDebug.DebugLogError($"{obj.GetType().Name}.{name} ({type.Name}) can't take the value {value} ({value?.GetType().Name}){source}");
        return null;
    }
}
