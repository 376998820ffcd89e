namespace Brondelix.Content;

// Ground along curves: pieces, corners and caps.
public sealed partial class ArtWalk
{
    Action[] Curves => [];
}
