namespace Tavik.Visual;

/// Spreads the picture of a sprite over the whole mesh, whatever the mesh showed before.
public class ApplyUV : Behaviour, IMeshModifer
{
    public Sprite sprite;

    public int priority => 50;

    public bool HasModifications() => false;

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (sprite == null)
        {
            TavikDebug.LogArtSettingsWarning(Name + " add a sprite reference to the ApplyUV component", this);
            return;
        }
        var bounds = mesh.Bounds;
        Vector2 corner = bounds.Min.Flat(), size = bounds.Size.Flat();
        if (size.X <= 0 || size.Y <= 0) return;
        var (start, window) = GridPlan.TextureAreaOf(sprite);
        mesh.uv = Array.ConvertAll(mesh.vertices, vertex => start + window * (vertex.Flat() - corner) / size);
    }
}
