namespace Tavik.Visual;

/// A block of ground that is built from the closed line beside it when it appears, and anew when that line changes.
/// For ground that is made or moved in play: what a level stands on from the start is drawn by its builder.
// later: what it builds.
public partial class Frieze : BandedGround
{
    /// Which edges a set of plants is for.
    public enum LevelArtPointType { horizontal = 0, vertical = 1, roof = 2 }

    protected override PopulatedObject[] GrowingOn(eFriezeOrientation side) => null;
    protected override void Tint(PopulatedObject plant, int point, Dice dice) { }
}
