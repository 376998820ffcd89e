namespace Brondelix.Content;

/// A font can write what a text says.
internal sealed class LetterChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit)
    {
        if (component is Text written && Fonts.MissingOf(written.text) is { Length: > 0 } missing)
            yield return new(nameof(written.text), $"has {missing}, which no font can write");
    }
}
