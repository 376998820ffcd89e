namespace Brondelix.Content;

/// A walk past every kind of line, band, shape, grid, corner and cap that grounds are drawn with, each beside the plain points it is made from.
public sealed partial class ArtWalk() : Yard("ArtWalk")
{
    protected override Action[] Stations => [.. LineStations, .. FriezeStations, .. ShapeStations, .. CurveStations, .. BodyStations, .. ColorStations, .. LightStations, .. PictureStations];
}
