namespace Tavik.Visual;

/// Shows a sprite on a mesh that fits tightly around the sprite's visible part.
public class MeshCreator_Sprite : MeshCreator, ISprite
{
    public Sprite sprite;
    public bool flipX, flipY;

    public Sprite Sprite { get => sprite; set => sprite = value; }

    public override MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild) =>
        CopyMesh(sprite, flipX, flipY, meshBuilderGenericParameters.color);

    public static MeshBuilderV3.MyMesh CopyMesh(Sprite sprite, bool flipX, bool flipY, Color color)
    {
        if (sprite == null) return null;
        var flip = new Vector3(flipX ? -1 : 1, flipY ? -1 : 1, 1);
        var colors = new Color[sprite.mesh.VertexCount];
        Array.Fill(colors, color);
        return new()
        {
            vertices = Array.ConvertAll(sprite.mesh.Vertices.ToArray(), vertex => vertex * flip),
            triangles = sprite.mesh.Triangles.ToArray(),
            uv = sprite.mesh.Uv.ToArray(),
            colors = colors,
        };
    }
}
