namespace Brondelix.Content;

// Grounds that are built in play.
public sealed partial class ArtWalk
{
    Action[] Friezes => [];
}
