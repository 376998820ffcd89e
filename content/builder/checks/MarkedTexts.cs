using System.Reflection;
using RaskoToTavikLib;

namespace Brondelix.Content;

/// Finds the texts in a component or an asset that are the name of something.
/// An attribute tells what kind of thing has that name, such as an effect: `[FxName] public string onArrival`.
/// Names that are put together during play are listed by a property with such an attribute: `[AudioEvent] IEnumerable<string> SoundNames`.
static class MarkedTexts
{
    public record struct MarkedText(string Field, Type Mark, string Text);

    const BindingFlags DeclaredMembers = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [KeepOnReset] static readonly Dictionary<MemberInfo, Type> marks = new();
    [KeepOnReset] static readonly Dictionary<Type, PropertyInfo[]> markedProperties = new();

    public static IEnumerable<MarkedText> Of(EngineObject owner) =>
    [
        .. from found in StoredMembers.Of(owner)
           from each in Marks(found.path, found.member.Field, found.owner)
           select each,
        .. TextPropertiesOf(owner.GetType()).SelectMany(property => Marks(property.Name, property, owner)),
    ];

    /// Finds texts in the code itself that have an attribute such as `[FxName]`: constants, and what static properties return.
    public static IEnumerable<MarkedText> InCode(Assembly code) =>
        from type in code.GetTypes()
        where !type.ContainsGenericParameters
        from member in (MemberInfo[])[.. type.GetFields(DeclaredMembers | BindingFlags.Static), .. type.GetProperties(DeclaredMembers | BindingFlags.Static)]
        from each in Marks($"{type.Name}.{member.Name}", member, null)
        select each;

    static PropertyInfo[] TextPropertiesOf(Type type)
    {
        if (!markedProperties.TryGetValue(type, out var properties))
            markedProperties[type] = properties = [.. type.GetProperties(DeclaredMembers | BindingFlags.Instance).Where(each => MarkOf(each) is not null)];
        return properties;
    }

    static IEnumerable<MarkedText> Marks(string path, MemberInfo member, object owner)
    {
        if (MarkOf(member) is not { } mark) return [];
        var value = member is PropertyInfo property ? property.GetValue(owner) : ((FieldInfo)member).GetValue(owner);
        return Texts(value).Select(text => new MarkedText(path + text.place, mark, text.said ?? ""));
    }

    static IEnumerable<(string place, string said)> Texts(object value) => value switch
    {
        string text => [("", text)],
        IEnumerable<string> texts => texts.Select((text, place) => ($"[{place}]", text)),
        _ => [],
    };

    static Type MarkOf(MemberInfo member)
    {
        if (!marks.TryGetValue(member, out var mark))
            marks[member] = mark = member.CustomAttributes.Select(each => each.AttributeType)
                .FirstOrDefault(each => each.Namespace == typeof(FxNameAttribute).Namespace || each == typeof(StateName));
        return mark;
    }
}
