namespace ScriptActions;

/// A base for script actions that read or change settings of a character. `properties` lists these settings by name.
public abstract class ListProperties<T> : OneShotAction, IChecked where T : Component
{
    public class PropertyInfo
    {
        public string name = "";                                // name of a public property or field that is a float or a bool
        public string type = "";                                // type of the component that has it; only `ControllerProperties` needs it
        public bool isFloat;
        public float floatValue;
        public bool boolValue;

        object boxed;

        public PropertyInfo() { }
        public PropertyInfo(string name, float value) => (this.name, isFloat, floatValue) = (name, true, value);
        public PropertyInfo(string name, bool value) => (this.name, boolValue) = (name, value);
        public PropertyInfo(Type type, string name, float value) : this(name, value) => this.type = type.Name;
        public PropertyInfo(Type type, string name, bool value) : this(name, value) => this.type = type.Name;

        public Type ValueType => isFloat ? typeof(float) : typeof(bool);

        /// Boxed only once, so that reading it in each frame makes no garbage.
        public object Value => boxed ??= isFloat ? floatValue : boolValue;
    }

    public ScriptVariable<SceneObject> targetObject = new();
    public bool everyFrame;
    [Needed] public PropertyInfo[] properties = [];

    protected override bool ActsEachFrame => everyFrame;

    /// Returns the type that has this setting, or null if there is no type of that name.
    protected virtual Type OwnerOf(PropertyInfo setting) => typeof(T);

    protected abstract void ProcessProperties(T target);

    public virtual IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var each in properties)
            if (OwnerOf(each) is not { } owner) yield return new(nameof(properties), $"names the type \"{each.type}\", which doesn't exist");
            else if (Members.TypeOf(owner, each.name) != each.ValueType) yield return new(nameof(properties), $"names {owner.Name}.{each.name}, which is no public {each.ValueType.Name}");
    }

    protected override void Act()
    {
        if (ObjectOf(targetObject).Is(out var target) && target.Get<T>().Is(out var component)) ProcessProperties(component);
    }

    protected static void Complain(T target, PropertyInfo setting) => TavikDebug.DebugLogError($"{target.Name} has no {setting.type}.{setting.name} that could be {setting.Value}", target);
}
