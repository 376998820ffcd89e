namespace Brondelix.Content;

/// The first level.
// later: the way through it.
public sealed class Orchard : ContentPart
{
    public override void Add(Pack pack) => pack.Scene("Orchard", OrchardShow.Make);
}
