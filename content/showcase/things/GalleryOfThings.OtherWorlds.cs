/*
 * Builds seven stations whose things stand at distances from the x that Station returns. Four of
 * them begin with a mint leaf in a pot, ahead of the columns or slugs. Columns that stand on the
 * ground go through PutColumn, while those from a wall or a pipe are placed directly. ColdAir
 * shares Ditch with the stations that have beams.
 */
namespace Brondelix.Content;

// The stations with things from the embers and the glasshouse.
public sealed partial class GalleryOfThings
{
    Action[] OtherWorldStations => [MintAndClay, ColdAir, CrackedColumn, FromWallAndPipe, DrawersOut, StampersRow, PostTubeRide];

    void MintAndClay()
    {
        float x = Station(96, "Mint leaf", "grab it, wave it");
        Put(MintLeaf.InPot(), x + 8);
        PutColumn(Columns.Column(2, patient: true, stone: 8), x + 44);
        pips.Arc(3, (x + 38, 24), (x + 50, 24));
    }

    void ColdAir()
    {
        float x = Station(86, "Cold air", "who can't bear it?");
        Put(MintLeaf.InPot(), x + 8);
        Ditch(x + 16, x + 46, deep: 7);                 // too deep for the slugs to follow anybody out of it
        // The ditch's floor lies at -7, from x + 16.4 to x + 45.6, so both slugs start 1 above it.
        foreach (int along in new[] { 30, 38 }) Put(Creatures.Of("EmberSlug"), x + along, -6);
        Put(Hazards.SpearBush(), x + 66);
    }

    void CrackedColumn()
    {
        float x = Station(66, "Cracked clay", "cool it, strike its foot");
        Put(MintLeaf.InPot(), x + 8);
        PutColumn(Columns.Column(3, cracked: true, stone: 12), x + 32);
    }

    /// <summary>
    /// Column and bed must share one x, or the column would rise beside its bed.
    /// </summary>
    static void PutColumn(SceneObject column, float x)
    {
        Put(column, x);
        Put(Columns.Bed(), x);
    }

    void FromWallAndPipe()
    {
        float x = Station(90, "Wall and pipe", "cool them, climb up");
        Put(MintLeaf.InPot(), x + 12);
        Masonry.Bricks((x + 2, 12), (x + 2, 28), (x + 24, 28), (x + 24, 12));
        // The bricks end at x + 24, between heights 12 and 28, so a column at 19 comes out of
        // their right side.
        Put(Columns.Column(2, Columns.Right), x + 24, 19);
        Put(Columns.Pipe(), x + 66, 30);
        Put(Columns.Column(2, Columns.Down), x + 66, 30);
    }

    void DrawersOut()
    {
        float x = Station(116, "Drawers", "strike their knobs");
        Put(Drawers.Cabinet(), x + 30);
        Drawers.At(x + 30, 9);
        Drawers.At(x + 30, 18);
        // The long drawer is mirrored because it sits CabinetWidth farther on, at the cabinet's
        // other side.
        Drawers.At(Drawers.Long().Scaled(-1, 1), x + 30 + Drawers.CabinetWidth, 10, stays: 5);
        pips.Arc(4, (x + 40, 29), (x + 60, 29));
    }

    void StampersRow()
    {
        float x = Station(84, "Stampers", "the mark glows first");
        foreach (float along in new[] { 12, 26, 40 }) Put(Stampers.Stamper(), x + along);
        Stampers.SoftAt(x + 58, 0);
    }

    void PostTubeRide()
    {
        float x = Station(84, "Post", "step into the tube");
        Put(Boughs.Perch(30), x + 52, 26);
        Put(PostTubes.Tube(new(20, 30)), x + 14, 4);
    }
}
