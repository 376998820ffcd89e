namespace Brondelix.Content;

// Lines, and the meshes that builders make.
public sealed partial class ArtWalk
{
    Action[] Lines => [Line];

    void Line() => Station(30, "A line", "and what it is for");
}
