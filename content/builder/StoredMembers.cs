using System.Collections;

namespace Brondelix.Content;

/// The stored members of a component or an asset, and of the records that it holds, each with its path and its owner.
static class StoredMembers
{
    public static IEnumerable<(string path, object owner, TypeTable.Member member)> Of(object owner) => Of(owner, "", new(ReferenceEqualityComparer.Instance));

    // Records may refer to each other, so each is visited only once.
    static IEnumerable<(string path, object owner, TypeTable.Member member)> Of(object owner, string path, HashSet<object> seen)
    {
        if (!seen.Add(owner)) yield break;
        foreach (var member in TypeTable.Of(owner.GetType()).Members)
        {
            yield return (path + member.Name, owner, member);
            if (member.Field.FieldType.IsValueType || member.Field.FieldType == typeof(string)) continue;
            foreach (var inner in Within(member.Field.GetValue(owner), path + member.Name, seen)) yield return inner;
        }
    }

    static IEnumerable<(string, object, TypeTable.Member)> Within(object value, string path, HashSet<object> seen) => value switch
    {
        IList list => list.Cast<object>().SelectMany((each, place) => IsRecord(each) ? Of(each, $"{path}{ScriptChecks.DescribeItem(each, place)}.", seen) : []),
        _ => IsRecord(value) ? Of(value, path + ".", seen) : [],
    };

    static bool IsRecord(object value) => value is not (null or string or EngineObject or ValueType or IEnumerable or Delegate)
        && TypeTable.IsOurs(value.GetType());
}
