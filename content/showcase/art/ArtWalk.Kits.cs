namespace Brondelix.Content;

// The kits of ground of all worlds.
public sealed partial class ArtWalk
{
    Action[] Kits => [];
}
