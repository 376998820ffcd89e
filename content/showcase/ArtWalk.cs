namespace Brondelix.Content;

/// A walk past every kind of line, band, shape, grid, corner and cap that grounds are drawn with, each beside its plain data, and past what moves in the scenery, beside what stands still.
public sealed partial class ArtWalk() : Yard("ArtWalk")
{
    protected override Action[] Stations => [.. Lines, .. Friezes, .. Shapes, .. Curves, .. Bodies, .. ClothStations, .. MoverStations];
}
