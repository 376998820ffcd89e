namespace Tavik.Visual;

/// What a built ground knows of a corner of its outline.
public class FriezePointData : Polyline2DPointData
{
    public Color color = Color.White;           // its alpha is the width of the band there
    public bool noCorner;                       // no mark for characters here
    public bool noSubPrefabs;                   // nothing grows beside it
}
