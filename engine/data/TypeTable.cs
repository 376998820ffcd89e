using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Brondelix.Engine;

/// What the engine knows about the stored members of a type, for copies and bundles. Found and compiled only once.
internal sealed class TypeTable
{
    public sealed record Member(FieldInfo Field, string Name, ValueKind Kind)
    {
        /// Whether every new instance gets its own value for this member. Copying and reading then fill that value instead of replacing it.
        public bool FillsExistingValue { get; set; }
    }

    delegate void Copier(object from, object to, Copying copying);
    delegate void Writer(object from, DataWriter to);
    delegate void Reader(object to, DataReader from);

    [KeepOnReset] static readonly ConcurrentDictionary<Type, TypeTable> all = new();
    [KeepOnReset] static readonly ConcurrentDictionary<Assembly, bool> ours = new();

    public readonly Type Type;
    Member[]? members;
    ulong hash;                             // kept, because every bundle that is opened needs the hash
    CollectionItems? items;
    volatile bool knowsItems, knowsReusableValues;
    bool isPreparationClaimed;
    Copier? copier;
    Writer? writer;
    Reader? reader;

    TypeTable(Type type) => Type = type;

    public static TypeTable Of(Type type) => all.TryGetValue(type, out var table) ? table : all.GetOrAdd(type, static t => new TypeTable(t));

    /// Whether the type belongs to the engine or to code built on it. The fields of other classes are left alone.
    public static bool IsOurs(Type type) => IsOurs(type.Assembly);

    public static bool IsOurs(Assembly assembly) => ours.GetOrAdd(assembly, static assembly =>
    {
        var engine = typeof(TypeTable).Assembly;
        return assembly == engine || Array.Exists(assembly.GetReferencedAssemblies(), name => name.FullName == engine.FullName);
    });

    public object New() => Activator.CreateInstance(Type, true)!;

    /// Handles the content of a list, set or map; null for other types.
    public CollectionItems? Items
    {
        get
        {
            if (!knowsItems) (items, knowsItems) = (Type.IsValueType ? null : CollectionItems.Of(Type), true);
            return items;
        }
    }

    /// Whether all fields of a value type can be written.
    public bool HasOnlyWritableFields => Fields(Type).All(each => !each.IsInitOnly);

    /// Stored members, those of base types first, in the order in which they are declared.
    /// All threads get the same array, because `FindReusableValues` leaves marks in it.
    public Member[] Members => members ?? LazyInitializer.EnsureInitialized(ref members, FindMembers);

    /// Depends on the names and types of the members. If a bundle has another hash, it was written for other members and is refused.
    public ulong Hash => hash != 0 ? hash : hash = Checksum.Of(string.Concat(Members.Select(member => $"{member.Name}:{Describe(member.Field.FieldType)};")));

    static string Describe(Type type)
    {
        if (type.IsEnum) return $"{type}:{type.GetEnumUnderlyingType()}";
        if (!type.IsValueType || type.IsPrimitive) return type.ToString();
        return $"{type}({string.Concat(Fields(type).Select(each => $"{each.Name}:{Describe(each.FieldType)};"))})";
    }

    public void CopyMembers(object from, object to, Copying copying)
    {
        Items?.Copy(from, to, copying);
        (copier ??= CompileCopier())(from, to, copying);
    }

    public void WriteMembers(object from, DataWriter to)
    {
        Items?.Write(from, to);
        (writer ??= CompileWriter())(from, to);
    }

    public void ReadMembers(object to, DataReader from)
    {
        Items?.Read(to, from);
        (reader ??= CompileReader())(to, from);
    }

    /// Whether this type's code should now be compiled ahead of time. Returns true only once.
    public bool ClaimPreparation()
    {
        if (isPreparationClaimed || reader is not null && copier is not null || !Type.IsClass || Type.IsAbstract || !IsOurs(Type) || Type.IsArray) return false;
        return isPreparationClaimed = true;
    }

    /// Compiles what the first reading needs. Works on any thread, once `FindReusableValues` has run on the main thread.
    public void PrepareReading()
    {
        Items?.Prepare();
        foreach (var member in Members) member.Kind.Prepare();
        reader ??= CompileReader();
    }

    /// Compiles what the first copy needs.
    public void PrepareCopying() => copier ??= CompileCopier();

    /// Compiles what both reading and copying need.
    /// Call it only for value types and collections: for other types, it would create instances, whose constructors are game code.
    public void Prepare()
    {
        PrepareReading();
        PrepareCopying();
    }

    static IEnumerable<FieldInfo> Fields(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).OrderBy(field => field.MetadataToken);

    Member[] FindMembers()
    {
        var found = new List<Member>();
        var line = new Stack<Type>();
        for (var at = Type; at is not null && at != typeof(object) && at != typeof(ValueType); at = at.BaseType)
            if (at.IsValueType || IsOurs(at)) line.Push(at);
        foreach (var at in line)
            foreach (var field in Fields(at))
            {
                bool marked = field.IsDefined(typeof(StoredAttribute));
                if (!marked && !field.IsPublic && !at.IsValueType || field.IsDefined(typeof(NotStoredAttribute))) continue;
                var kind = ValueKind.Of(field.FieldType);
                if (kind is null || field.IsInitOnly && !kind.FillsInPlace)
                {
                    if (marked) throw new NotSupportedException($"{at.Name}.{field.Name} can't be stored: {(kind is null ? $"{field.FieldType.Name} is never stored" : "it is read-only")}");
                    continue;
                }
                found.Add(new(field, NameOf(field), kind));
            }
        return found.ToArray();
    }

    // The field behind `[field: Stored] public int Speed { get; set; }` is called "<Speed>k__BackingField".
    static string NameOf(FieldInfo field) => field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    /// Finds the members for which each new instance makes an object of its own, such as a list.
    /// When an instance is copied or loaded, these objects are filled instead of replaced.
    /// The first call makes two instances to compare.
    public void FindReusableValues()
    {
        if (knowsReusableValues) return;
        MarkReusableValues();
        knowsReusableValues = true;
    }

    void MarkReusableValues()
    {
        if (Type.IsValueType || !Array.Exists(Members, member => member.Kind.FillsInPlace)) return;
        if (Type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes) is null)
        {
            foreach (var member in Members) member.FillsExistingValue = member.Kind.FillsInPlace;
            return;
        }
        object one = New(), other = New();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        foreach (var member in Members)
            if (member.Kind.FillsInPlace && member.Field.GetValue(one) is { } value)
                member.FillsExistingValue = seen.Add(value) && !ReferenceEquals(value, member.Field.GetValue(other));
    }

    Copier CompileCopier()
    {
        if (Members.Length == 0) return static (_, _, _) => { };
        FindReusableValues();
        var (from, to, copying) = (Expression.Parameter(typeof(object)), Expression.Parameter(typeof(object)), Expression.Parameter(typeof(Copying)));
        var code = new FunctionBuilder(Type, to, from);
        foreach (var member in Members)
        {
            var value = code.ValueOf(from, member);
            code.AddAssignment(member, to, member.Kind.CopiesByAssignment ? value : code.Call(member, "Copy", value, code.ExistingValue(member, to), copying));
        }
        return BackgroundCompiled<Copier>.Compile(Expression.Lambda<Copier>(code.Body, from, to, copying));
    }

    Writer CompileWriter()
    {
        var (from, to) = (Expression.Parameter(typeof(object)), Expression.Parameter(typeof(DataWriter)));
        var code = new FunctionBuilder(Type, from);
        foreach (var member in Members) code.Add(code.Call(member, "Write", code.ValueOf(from, member), to));
        return Expression.Lambda<Writer>(code.Body, from, to).Compile();
    }

    Reader CompileReader()
    {
        if (Members.Length == 0) return static (_, _) => { };
        FindReusableValues();
        var (to, from) = (Expression.Parameter(typeof(object)), Expression.Parameter(typeof(DataReader)));
        var code = new FunctionBuilder(Type, to);
        foreach (var member in Members) code.AddAssignment(member, to, code.Call(member, "Read", code.ExistingValue(member, to), from));
        return BackgroundCompiled<Reader>.Compile(Expression.Lambda<Reader>(code.Body, to, from));
    }

    /// Collects the lines of a compiled function. The function gets its objects as `object`, and casts each of them only once.
    sealed class FunctionBuilder
    {
        readonly Dictionary<ParameterExpression, Expression> typedObjects = new();
        readonly List<Expression> lines = new();
        readonly List<ParameterExpression> variables = new();

        public FunctionBuilder(Type type, params ParameterExpression[] objects)
        {
            foreach (var each in objects)
            {
                if (type.IsValueType)
                {
                    typedObjects[each] = Expression.Unbox(each, type);
                    continue;
                }
                var variable = Expression.Variable(type);
                variables.Add(variable);
                typedObjects[each] = variable;
                lines.Add(Expression.Assign(variable, Expression.Convert(each, type)));
            }
        }

        public Expression Body => Expression.Block(typeof(void), variables, lines.Append(Expression.Empty()));

        public void Add(Expression line) => lines.Add(line);

        public Expression ValueOf(ParameterExpression target, Member member) => Expression.Field(typedObjects[target], member.Field);

        public Expression ExistingValue(Member member, ParameterExpression target) =>
            member.FillsExistingValue ? ValueOf(target, member) : Expression.Default(member.Field.FieldType);

        public void AddAssignment(Member member, ParameterExpression target, Expression value) =>
            lines.Add(member.Field.IsInitOnly ? value : Expression.Assign(ValueOf(target, member), value));

        public Expression Call(Member member, string method, params Expression[] arguments)
        {
            var kind = typeof(ValueKind<>).MakeGenericType(member.Field.FieldType);
            return Expression.Call(Expression.Constant(member.Kind, kind), kind.GetMethod(method)!, arguments);
        }
    }
}
