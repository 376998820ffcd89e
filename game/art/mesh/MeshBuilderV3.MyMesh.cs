namespace Tavik.Visual;

public partial class MeshBuilderV3
{
    /// A mesh in the making. Creators fill it, modifiers change it.
    public class MyMesh
    {
        public Vector2[] uv;
        public Vector3[] vertices;
        public int[] triangles;                 // three indices for each triangle
        public Color[] colors;
        public Vector3[] normals;               // used only if there is one for each vertex

        /// The box around all vertices, measured each time.
        public Bounds Bounds
        {
            get
            {
                Vector3 min = new(float.MaxValue), max = new(float.MinValue);
                foreach (var vertex in vertices) (min, max) = (Vector3.Min(min, vertex), Vector3.Max(max, vertex));
                return Bounds.Between(min, max);
            }
        }

        public Mesh ToMesh(string name = "")
        {
            var mesh = new Mesh { Name = name };
            mesh.SetVertices(vertices);
            mesh.SetTriangles(triangles);
            mesh.SetUv(uv);
            mesh.SetColors(colors);
            if (normals?.Length == vertices.Length) mesh.SetNormals(normals);
            mesh.FitBounds();
            return mesh;
        }
    }
}
