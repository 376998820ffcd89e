namespace Brondelix.Content;

/// Every thing that levels are furnished with, once, to be worked by a player.
public sealed partial class GalleryOfThings() : Yard("GalleryOfThings")
{
    /// A family of stations lists itself in its own file.
    protected override Action[] Stations =>
    [
        .. GroundStations,
        .. FindStations,
        .. OtherWorldStations,
        .. LightStations,
    ];
}
