/// A value of one of several types, together with the type's name. Presets write it into a field or property.
public class TavikVar
{
    public string typeName = "";            // empty: no value
    [NotStored] public Type realType;
    public int intValue;                    // also holds a layer mask
    public float floatValue;
    public bool boolValue;
    public Vector2 vector2Value;
    public Vector3 vector3Value;
    public Enum enumValue;
    public Color colorValue;
    public Curve animCurveValue = new();
    public string stringValue = "";

    public TavikVar() { }

    public TavikVar(Type type)
    {
        SetType(type);
        if (type.IsEnum) enumValue = (Enum)Activator.CreateInstance(type);
    }

    /// Copies the source, but shares its curve.
    public TavikVar(TavikVar source)
    {
        (typeName, realType) = (source.typeName, source.RealType);
        (intValue, floatValue, boolValue, stringValue) = (source.intValue, source.floatValue, source.boolValue, source.stringValue);
        (vector2Value, vector3Value, colorValue) = (source.vector2Value, source.vector3Value, source.colorValue);
        (enumValue, animCurveValue) = (source.enumValue, source.animCurveValue);
    }

    /// Null if no type has that name.
    public Type RealType => realType ??= string.IsNullOrEmpty(typeName) ? null : Members.FindType(typeName);

    public bool IsNone => realType is null && string.IsNullOrEmpty(typeName);

    void SetType(Type type) => (realType, typeName) = (type, type?.AssemblyQualifiedName ?? "");

    /// Stores a value of one of the types below. Any other type leaves this without a value.
    public void SetValue(object value)
    {
        switch (value)
        {
            case null: return;
            case int number: intValue = number; break;
            case float number: floatValue = number; break;
            case bool flag: boolValue = flag; break;
            case Vector2 vector: vector2Value = vector; break;
            case Vector3 vector: vector3Value = vector; break;
            case Enum choice: enumValue = choice; break;
            case Color color: colorValue = color; break;
            case Curve curve: animCurveValue = curve; break;
            case string text: stringValue = text; break;
            case LayerMask layers:
                intValue = layers.Value;
                SetType(typeof(int));
                return;
            default:
                SetType(null);
                return;
        }
        SetType(value.GetType());
    }

    public object GetValue()
    {
        var type = RealType;
        if (type is null) return null;
        if (type == typeof(int)) return intValue;
        if (type == typeof(float)) return floatValue;
        if (type == typeof(bool)) return boolValue;
        if (type == typeof(Vector2)) return vector2Value;
        if (type == typeof(Vector3)) return vector3Value;
        if (type.IsEnum) return enumValue;
        if (type == typeof(Color)) return colorValue;
        if (type == typeof(Curve)) return animCurveValue;
        if (type == typeof(string)) return stringValue;
        return null;
    }
}
