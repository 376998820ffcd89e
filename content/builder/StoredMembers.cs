using System.Collections;

namespace Brondelix.Content;

/// The stored members of a component or an asset, and of the records that it holds, each with its path and its owner.
static class StoredMembers
{
    public static IEnumerable<(string path, object owner, TypeTable.Member member)> Of(object owner, string path = "")
    {
        foreach (var member in TypeTable.Of(owner.GetType()).Members)
        {
            yield return (path + member.Name, owner, member);
            if (member.Field.FieldType.IsValueType || member.Field.FieldType == typeof(string)) continue;
            foreach (var inner in Within(member.Field.GetValue(owner), path + member.Name)) yield return inner;
        }
    }

    static IEnumerable<(string, object, TypeTable.Member)> Within(object value, string path) => value switch
    {
        IList list => list.Cast<object>().SelectMany((each, place) => IsRecord(each) ? Of(each, $"{path}{ScriptChecks.Place(each, place)}.") : []),
        _ => IsRecord(value) ? Of(value, path + ".") : [],
    };

    static bool IsRecord(object value) => value is not (null or string or EngineObject or ValueType or IEnumerable or Delegate) && TypeTable.IsOurs(value.GetType());
}
