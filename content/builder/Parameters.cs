namespace Brondelix.Content;

/// The parameter assets that the game looks for by their names, as far as nobody tunes them elsewhere.
public class Parameters : ContentPart
{
    public override void Add(Pack pack) => pack.Resource("DebugParameters", new DebugParameters());
}
