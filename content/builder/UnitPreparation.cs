using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Brondelix.Content;

/// Makes a unit ready to be written: calls the hooks of its objects, fills in empty texts, lists and records,
/// and finds everything that it refers to. A broken reference ends the build, and so does a designer's mistake.
internal sealed class UnitPreparation(Unit unit, Func<EngineObject, Unit> unitOf)
{
    [KeepOnReset] static readonly ConcurrentDictionary<FieldInfo, bool> neededFields = new();

    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    readonly Stack<Type> typesBeingFilled = new(); // types of the records that are being filled in. An empty field of one of these types stays null, or records inside records would never end

    public void Run()
    {
        unit.GatherObjects();
        if (unit.Scene is not null) CullingGrid.AddTo(unit);
        CallHooks();
        foreach (var each in unit.Objects)
        {
            if (each is SceneObject) continue;
            CheckType(each.GetType(), Describe(each));
            Complete(each, Describe(each));
        }
        string[] mistakes = [.. Check.Mistakes(unit).Select(found => $"{Describe(found.at)}.{found.mistake.Field} {found.mistake.Problem}")];
        if (mistakes.Length > 0) throw new ContentException(string.Join('\n', mistakes));
    }

    // A hook may make new objects that have hooks too, so this goes on until no new ones appear.
    void CallHooks()
    {
        var called = new HashSet<EngineObject>();
        for (int before = -1; called.Count > before;)
        {
            before = called.Count;
            unit.GatherObjects();
            foreach (var each in unit.Objects)
                if (called.Add(each) && each != null && each is IStoreHooks hooks) hooks.BeforeStoring();
        }
    }

    static string Describe(EngineObject each) => $"{PathOf(each)}: {each.GetType().Name}";

    static string PathOf(EngineObject each)
    {
        if (each is not Component component) return each.Name;
        var path = component.Name;
        for (var at = component.Transform.Parent; at != null; at = at.Parent) path = $"{at.Name}/{path}";
        return path;
    }

    static void CheckType(Type type, string where)
    {
        if (type.Assembly == typeof(UnitPreparation).Assembly)
            throw new ContentException($"{where} comes from content/, which isn't part of the finished game: move the class to game/");
        if (type.IsClass && !type.IsArray && type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes) is null)
            throw new ContentException($"{where} holds a {type.Name}, which the game can't make: give the class a constructor without arguments");
    }

    void Complete(object owner, string where)
    {
        typesBeingFilled.Push(owner.GetType());
        foreach (var member in TypeTable.Of(owner.GetType()).Members)
        {
            if (IsNeeded(member.Field)) CheckFilled(member.Field.GetValue(owner), $"{where}.{member.Name}");
            if (HoldsNoReferences(member.Field.FieldType)) continue;
            var value = member.Field.GetValue(owner);
            var complete = Completed(value, member.Field.FieldType, $"{where}.{member.Name}");
            if (!member.Field.IsInitOnly) member.Field.SetValue(owner, complete);
        }
        typesBeingFilled.Pop();
    }

    static bool IsNeeded(FieldInfo field) => neededFields.GetOrAdd(field, static each => each.IsDefined(typeof(NeededAttribute)));

    static void CheckFilled(object value, string where)
    {
        if (value is null or "" or ICollection { Count: 0 } or ScriptVariable { IsNone: true } or ScriptVariable { readsVariable: false, Value: null }
            || value.Equals(default(LayerMask)))
            throw new ContentException($"{where} is empty, but it is needed: fill it in");
        if (value is not IList list) return;
        for (int i = 0; i < list.Count; i++) CheckFilled(list[i], $"{where}[{i}]");
    }

    static bool HoldsNoReferences(Type type) => type != typeof(string) && ValueKind.Of(type) is { CopiesByAssignment: true };

    object Completed(object value, Type declared, string where)
    {
        value ??= EmptyOf(declared);
        if (value is null or string || HoldsNoReferences(value.GetType()) || ValueKind.Of(value.GetType()) is null) return value;
        if (value is EngineObject target)
        {
            Follow(target, where);
            return value;
        }
        if (!value.GetType().IsValueType && !seen.Add(value)) return value;
        CheckType(value.GetType(), where);
        if (value is IStoreHooks hooks) hooks.BeforeStoring();
        CompleteItems(value, where);
        if (value is not Array) Complete(value, where);
        return value;
    }

    void CompleteItems(object value, string where)
    {
        if (value is IDictionary map)
        {
            foreach (DictionaryEntry pair in map)
            {
                Completed(pair.Key, typeof(object), $"{where} key");
                Completed(pair.Value, typeof(object), $"{where}[{pair.Key}]");
            }
            return;
        }
        var element = value.GetType().IsArray ? value.GetType().GetElementType() : CollectionItems.ElementTypeOf(value.GetType());
        if (element is null || HoldsNoReferences(element)) return;
        if (value is IList list)
        {
            for (int i = 0; i < list.Count; i++)
            {
                var complete = Completed(list[i], element, where + ScriptChecks.DescribeItem(list[i], i));
                if (!ReferenceEquals(complete, list[i])) list[i] = complete;
            }
            return;
        }
        foreach (var each in (IEnumerable)value) Completed(each, element, where);
    }

    // References and curves stay null, as they may be missing. So do interfaces, because nobody can guess what they should hold.
    object EmptyOf(Type type)
    {
        if (type == typeof(string)) return "";
        if (type.IsArray) return Array.CreateInstance(type.GetElementType(), 0);
        if (type.IsValueType || type.IsAbstract || type == typeof(object) || type == typeof(Curve) || typeof(EngineObject).IsAssignableFrom(type)) return null;
        return typesBeingFilled.Contains(type) || type.GetConstructor(Type.EmptyTypes) is null ? null : TypeTable.Of(type).New();
    }

    void Follow(EngineObject target, string where)
    {
        if (target == null) throw new ContentException($"{where} refers to something that was destroyed");
        if (unit.IndexOf(target) >= 0) return;
        if (Pack.RootOf(target) is SceneObject { IsTemplate: false } root)
            throw new ContentException($"{where} refers to \"{PathOf(target)}\" in the scene \"{root.Scene.Name}\": choose something in the same scene, a template or an asset");
        if (target is Activable or SwitchCondition or Reference && unit.IsUnplaced(target))
            throw new ContentException($"{where} is \"{target.Name}\", {Unit.NeverPlaced}");
        unit.ReferredUnits.Add(unitOf(target));
    }
}
