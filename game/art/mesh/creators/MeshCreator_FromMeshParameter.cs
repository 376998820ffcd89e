namespace Tavik.Visual;

/// Shows a tinted copy of a mesh.
public class MeshCreator_FromMeshParameter : MeshCreator
{
    public Mesh meshLinked;

    public override MeshBuilderV3.MyMesh BuildMesh(MeshBuilderGenericParameters meshBuilderGenericParameters, bool isBuild) =>
        meshLinked == null ? null : CopyMesh(meshLinked, meshBuilderGenericParameters.color);

    public static MeshBuilderV3.MyMesh CopyMesh(Mesh mesh, Color globalColor) => new()
    {
        vertices = mesh.Vertices.ToArray(),
        triangles = mesh.Triangles.ToArray(),
        uv = mesh.Uv.ToArray(),
        colors = Array.ConvertAll(mesh.Colors.ToArray(), color => color * globalColor),
        normals = mesh.Normals.ToArray(),
    };
}
