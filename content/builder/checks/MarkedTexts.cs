using System.Collections;
using System.Reflection;
using RaskoToTavikLib;
using Tavik.Helpers;

namespace Brondelix.Content;

/// The texts of a component, and of the records that it holds, whose fields say what they name: `[FxName] public string onArrival`.
static class MarkedTexts
{
    public record struct Marked(string Field, Type Mark, string Text);

    [Lasting] static readonly Dictionary<FieldInfo, Type> marks = new();

    public static IEnumerable<Marked> Of(object owner, string path = "")
    {
        foreach (var member in TypeTable.Of(owner.GetType()).Members)
        {
            if (member.Field.FieldType.IsValueType) continue;
            var (value, field) = (member.Field.GetValue(owner), path + member.Name);
            foreach (var found in MarkOf(member.Field) is { } mark ? Texts(value, field, mark) : Records(value, field)) yield return found;
        }
    }

    static IEnumerable<Marked> Texts(object value, string field, Type mark) => value switch
    {
        string text => [new(field, mark, text)],
        IEnumerable<string> texts => texts.Select((text, place) => new Marked($"{field}[{place}]", mark, text ?? "")),
        _ => [],
    };

    static IEnumerable<Marked> Records(object value, string field) => value switch
    {
        IList list => list.Cast<object>().Where(IsRecord).SelectMany((each, place) => Of(each, $"{field}{ScriptChecks.Place(each, place)}.")),
        _ => IsRecord(value) ? Of(value, field + ".") : [],
    };

    static bool IsRecord(object value) => value is not (null or string or EngineObject or ValueType or IEnumerable or Delegate) && TypeTable.IsOurs(value.GetType());

    static Type MarkOf(FieldInfo field)
    {
        if (!marks.TryGetValue(field, out var mark)) marks[field] = mark = field.CustomAttributes.Select(each => each.AttributeType).FirstOrDefault(each => each.Namespace == typeof(FxNameAttribute).Namespace || each == typeof(StateName));
        return mark;
    }
}
