namespace Brondelix.Content;

/// Everything that levels are furnished with, one of each, for players to try.
public sealed partial class GalleryOfThings() : Yard("GalleryOfThings")
{
    /// Each group of stations is listed in its own file.
    protected override Action[] Stations =>
    [
        .. GroundStations,
        .. FindStations,
        .. OtherWorldStations,
        .. LightStations,
    ];
}
