namespace Tavik.Visual;

/// Puts a mesh behind the grid, cut to the outline of its sprite. The mesh has no material, so nobody sees it.
public class OptimizeMeshBySpriteSphape : Behaviour
{
    const float Scale = 0.002927f;              // units for each pixel of the sprite

    public ProceduralGridMesh proceduralGridMesh;

    public override void OnStart()
    {
        proceduralGridMesh = Get<ProceduralGridMesh>();
        if (proceduralGridMesh == null || proceduralGridMesh.sprite == null) return;
        var sprite = proceduralGridMesh.sprite;
        var size = Scale * new Vector2(sprite.rect.Height, sprite.rect.Width);
        var shape = new Mesh { Name = sprite.Name };
        shape.SetVertices(Array.ConvertAll(sprite.mesh.Vertices.ToArray(), vertex => (vertex.Flat() * size).WithZ(1)));
        shape.SetTriangles(sprite.mesh.Triangles);
        shape.FitBounds();

        var shown = new SceneObject("tmp").Add<MeshRenderer>();
        shown.SharedMesh = shape;
        shown.Transform.SetParent(Transform);
        shown.Transform.LocalPosition = Vector3.Zero;
    }
}
