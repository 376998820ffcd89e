using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace Brondelix.Content;

/// Checks that something in the game asks for an object's tag.
internal sealed class TagChecks : Check
{
    /// All texts in the game's code: any of them may be the name of a tag.
    [KeepOnReset] static readonly Lazy<HashSet<string>> tagsInCode = new(() => [.. TextsIn(typeof(GroundTags)), .. TextsIn(typeof(SceneObject)), RootCamera]);

    const string RootCamera = "RootCamera";         // marks the camera rig for tools

    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit)
    {
        if (component is not Transform { Object.Tag: var tag } || tagsInCode.Value.Contains(tag) || IsNamedIn(unit, tag)) yield break;
        string[] usual = [.. typeof(GroundTags).GetFields().Select(each => (string)each.GetRawConstantValue())];
        string meant = Spelling.Hint(tag, usual);
        // Levels may look for the tags of templates. So in templates, only likely misspellings are reported.
        if (unit.Scene is not null || meant != "") yield return new(nameof(SceneObject.Tag), $"is \"{tag}\", a tag that nothing looks for{meant}");
    }

    static bool IsNamedIn(Unit unit, string tag) =>
        unit.Objects.OfType<Component>().SelectMany(each => MarkedTexts.Of(each)).Any(each => each.Mark == typeof(TagNameAttribute) && each.Text == tag);

    static IEnumerable<string> TextsIn(Type type)
    {
        using var image = new PEReader(File.OpenRead(type.Assembly.Location));
        var texts = image.GetMetadataReader();
        for (var at = MetadataTokens.UserStringHandle(1); !at.IsNil; at = texts.GetNextHandle(at)) yield return texts.GetUserString(at);
    }
}
