namespace Brondelix.Content;

/// Checks that the fonts have all letters of a text.
internal sealed class FontChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit)
    {
        if (component is Text written && Fonts.MissingLetters(written.text) is { Length: > 0 } missing)
            yield return new(nameof(written.text), $"has {missing}, which no font can write");
    }
}
