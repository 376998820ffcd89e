using Tavik.Visual;

/// Builds a level's straight ground along a drawn line.
// later: all that it builds.
public partial class QuorCurveToBoxCollider : BandedGround
{
    /// The kinds of places for which a point has art.
    public enum LevelArtPointType
    {
        horizontal = 0, vertical = 1, roof = 2,
        cornerExt = 3, cornerInt = 4, cornerExtRoof = 5, cornerIntRoof = 6,
        horizontalEdge = 7, verticalEdge = 8,
    }

    protected override PopulatedObject[] GrowingOn(eFriezeOrientation side) => null;

    protected override void Tint(PopulatedObject plant, int point, Dice dice) { }
}
