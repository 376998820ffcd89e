namespace Brondelix.Engine;

/// Shows a mesh: a shared one, or its own copy.
public sealed class MeshRenderer : Renderer
{
    [Stored] Mesh? mesh;
    [Runtime] Mesh? ownMesh;

    public Color color = Color.White;       // multiplies the mesh's colours
    public Texture? texture;                // takes the place of the material's own

    /// The mesh that others may show too. Setting it drops this renderer's own copy.
    public Mesh? SharedMesh
    {
        get => mesh;
        set => (mesh, ownMesh) = (value, null);
    }

    /// This renderer's own copy, made when it is first asked for. In templates and scenes that are being built it is the shared one.
    public Mesh? Mesh
    {
        get
        {
            if (ownMesh == null && mesh != null) Mesh = new Mesh(mesh);
            return ownMesh;
        }
        set
        {
            ownMesh = value;
            if (!Object.Scene.Plays) mesh = value;
        }
    }

    public bool HasOwnMesh => ownMesh != null;

    internal Mesh? ShownMesh => ownMesh != null ? ownMesh : mesh != null ? mesh : null;

    internal override bool IsShowing => ShownMesh is { VertexCount: > 0 };

    internal override int MaterialGroup => GroupOf(ShownMaterial, texture);

    private protected override Bounds ShownBounds => ShownMesh is { } shown ? shown.Bounds.Through(Transform.Matrix) : new(Transform.Position, default);

    internal override void Draw(Painter painter)
    {
        if (ShownMesh is { VertexCount: > 0 } shown && ShownMaterial is { } material)
            painter.Draw(shown, material, texture, Transform.Matrix, color);
    }
}
