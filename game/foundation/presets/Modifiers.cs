/// Values for members of one type of component: how designers tune a character without code.
public class Modifiers
{
    [NotStored] public Type type;
    public string typeName = "";
    public string[] propertyNames = [];
    public int version;
    public TavikVar[] propertyVarValues = [];       // one for each name

    public Modifiers() { }

    public Modifiers(Type myType) => (type, typeName) = (myType, myType.AssemblyQualifiedName);

    /// Makes a copy with values of its own, in which a component's previous values can be saved.
    public Modifiers(Modifiers mod)
    {
        type = mod.RealType;
        typeName = type?.AssemblyQualifiedName ?? mod.typeName;
        propertyNames = [.. mod.propertyNames];
        version = mod.version;
        propertyVarValues = Array.ConvertAll(mod.propertyVarValues, each => new TavikVar(each));
    }

    /// Adds a value for the public property or field of that name.
    public Modifiers Set(string name, object value)
    {
        var given = new TavikVar(value.GetType());
        given.SetValue(value);
        (propertyNames, propertyVarValues) = ([.. propertyNames, name], [.. propertyVarValues, given]);
        return this;
    }

    public Type RealType => type ??= string.IsNullOrEmpty(typeName) ? null : Members.FindType(typeName);
}
