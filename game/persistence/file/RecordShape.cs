using System.Reflection;

/// How a type is written in a record's bytes, which follow the published format MS-NRBF. Only the three root records and the types that they contain have a shape.
sealed class RecordShape
{
    public enum ShapeKind { Primitive, Text, Enumeration, List, Record }

    public const string AssemblyName = "Brondelix", EnumMember = "value__", ListItemsMember = "_items", ListSizeMember = "_size", ListVersionMember = "_version";
    public const string ListPrefix = "System.Collections.Generic.List`1[[";

    [KeepOnReset]
    static readonly Dictionary<Type, byte> primitives = new()
    {
        [typeof(bool)] = 1,
        [typeof(byte)] = 2,
        [typeof(int)] = 8,
        [typeof(float)] = 11,
        [typeof(DateTime)] = 13,
        [typeof(ushort)] = 14,
    };

    [KeepOnReset] static readonly Dictionary<Type, RecordShape> knownShapes = new();
    [KeepOnReset] public static readonly RecordShape[] Roots = [Of(typeof(SavedData)), Of(typeof(SkillSaveData)), Of(typeof(LevelGhostSaveData))];

    public readonly Type Type;
    public readonly ShapeKind Kind;
    public readonly string Name;
    public readonly byte PrimitiveCode;
    public readonly RecordShape Element;                                    // for a list: the shape of its items
    public readonly (FieldInfo Field, RecordShape Shape)[] Members = [];    // for a record: its fields, in the order of their declaration

    static RecordShape Of(Type type) => knownShapes.TryGetValue(type, out var shape) ? shape : knownShapes[type] = new(type);

    RecordShape(Type type)
    {
        (Type, Name) = (type, type.FullName);
        if (primitives.TryGetValue(type, out PrimitiveCode)) Kind = ShapeKind.Primitive;
        else if (type == typeof(string)) Kind = ShapeKind.Text;
        else if (type.IsEnum) Kind = ShapeKind.Enumeration;
        else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            (Kind, Element) = (ShapeKind.List, Of(type.GenericTypeArguments[0]));
            Name = $"{ListPrefix}{Element.Name}, {(Element.Kind == ShapeKind.Primitive ? "mscorlib" : AssemblyName)}]]";
        }
        else if (type.IsClass && type.BaseType == typeof(object) && type.Namespace is null)
        {
            Kind = ShapeKind.Record;
            Members = [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .OrderBy(static field => field.MetadataToken).Select(static field => (field, Of(field.FieldType)))];
        }
        else throw new NotSupportedException($"A save can't hold a {type}");
    }
}
