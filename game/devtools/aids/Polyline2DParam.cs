/// How the points of a line look while somebody edits it.
public class Polyline2DParam : Asset
{
    public Texture pointTex, selectedPointTex, deletePointTex, flyoverPointTex;
    public Color polyLineEditionColor;
}
