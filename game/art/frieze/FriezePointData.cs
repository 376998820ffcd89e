namespace Tavik.Visual;

/// What a built ground stores for each corner of its outline.
public class FriezePointData : Polyline2DPointData
{
    public Color color = Color.White;           // its alpha is the width of the band there
    public bool noCorner;                       // no trigger that tells characters of a corner here
    public bool noSubPrefabs;                   // nothing grows beside it
}
