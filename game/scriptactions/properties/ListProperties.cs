namespace ScriptActions;

/// Works on settings of a character by their names.
public abstract class ListProperties<T> : ScriptAction, IChecked where T : Component
{
    public class PropertyInfo
    {
        public string name = "";                                // of a public property or field that holds a float or a bool
        public string type = "";                                // of the component that has it
        public bool isFloat;
        public float floatValue;
        public bool boolValue;

        public PropertyInfo() { }
        public PropertyInfo(Type type, string name, float value) => (this.type, this.name, isFloat, floatValue) = (type.Name, name, true, value);
        public PropertyInfo(Type type, string name, bool value) => (this.type, this.name, boolValue) = (type.Name, name, value);

        public Type ValueType => isFloat ? typeof(float) : typeof(bool);
        public object Value => isFloat ? floatValue : boolValue;
    }

    public ScriptVariable<SceneObject> targetObject = new();
    public bool everyFrame;
    [Needed] public PropertyInfo[] properties = [];

    protected abstract void ProcessProperties(T target);

    public virtual IEnumerable<Mistake> Mistakes()
    {
        foreach (var each in properties)
            if (Members.FindType(each.type) is not { } type) yield return new(nameof(properties), $"names the type \"{each.type}\", which doesn't exist");
            else if (Members.TypeOf(type, each.name) != each.ValueType) yield return new(nameof(properties), $"names {each.type}.{each.name}, which is no public {each.ValueType.Name}");
    }

    public override void OnEnter()
    {
        Process();
        if (!everyFrame) Finish();
    }

    public override void OnFrame() => Process();

    void Process()
    {
        if (ObjectOf(targetObject).Is(out var target) && target.Get<T>().Is(out var component)) ProcessProperties(component);
    }
}
