using System.Reflection;
using RaskoToTavikLib;

namespace Brondelix.Content;

/// The texts of a component whose fields say what they name: `[FxName] public string onArrival`.
static class MarkedTexts
{
    public record struct Marked(string Field, Type Mark, string Text);

    [Lasting] static readonly Dictionary<FieldInfo, Type> marks = new();

    public static IEnumerable<Marked> Of(Component component) =>
        from found in StoredMembers.Of(component)
        let mark = MarkOf(found.member.Field)
        where mark is not null
        from text in Texts(found.member.Field.GetValue(found.owner))
        select new Marked(found.path + text.place, mark, text.said ?? "");

    static IEnumerable<(string place, string said)> Texts(object value) => value switch
    {
        string text => [("", text)],
        IEnumerable<string> texts => texts.Select((text, place) => ($"[{place}]", text)),
        _ => [],
    };

    static Type MarkOf(FieldInfo field)
    {
        if (!marks.TryGetValue(field, out var mark))
            marks[field] = mark = field.CustomAttributes.Select(each => each.AttributeType).FirstOrDefault(each => each.Namespace == typeof(FxNameAttribute).Namespace || each == typeof(StateName));
        return mark;
    }
}
