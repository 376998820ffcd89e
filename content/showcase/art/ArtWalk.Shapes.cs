namespace Brondelix.Content;

// Closed shapes and grids.
public sealed partial class ArtWalk
{
    Action[] Shapes => [];
}
