namespace Brondelix.Engine;

/// Shows a mesh, either a shared one or its own copy.
public sealed class MeshRenderer : Renderer
{
    [Stored] Mesh? mesh;
    [NotStored] Mesh? ownMesh;
    [NotStored] Texture? seenTexture;
    [NotStored] int seenVersion;

    public Color color = Color.White;       // multiplies the mesh's colours
    public Texture? texture;                // replaces the material's own texture
    public Material? outlineMaterial;       // the mesh is drawn with this material first, shifted a little to all sides
    public float outlineWidth;              // units of the world

    /// The mesh that other renderers may show too. Setting it drops this renderer's own copy.
    public Mesh? SharedMesh
    {
        get => mesh;
        set
        {
            (mesh, ownMesh) = (value, null);
            MarkChanged();
        }
    }

    /// This renderer's own mesh: a copy, made on first use.
    /// In templates and scenes that are still being built, the copy also replaces the shared mesh.
    /// In templates and scenes that are still being built, the copy also replaces the shared mesh.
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
            if (!Object.Scene.RunsHooks) mesh = value;
            MarkChanged();
        }
    }

    public bool HasOwnMesh => ownMesh != null;

    /// The alpha of the renderer's colour times that of its material's colour.
    public float Opacity => color.A * (ShownMaterial is { } material ? material.Color.A : 1);

    internal Mesh? ShownMesh => ownMesh != null ? ownMesh : mesh != null ? mesh : null;

    // A renderer's own mesh may be rewritten at any time, so it always counts as new.
    internal override bool HasChangedSinceLastCall()
    {
        int version = ShownMesh is { } shown ? shown.Version : -1;
        bool isSame = ReferenceEquals(texture, seenTexture) && version == seenVersion;
        (seenTexture, seenVersion) = (texture, version);
        return ConsumeChange() || !isSame || HasOwnMesh;
    }

    internal override bool HasContent => ShownMesh is { VertexCount: > 0 };

    internal override int MaterialGroup => GroupOf(ShownMaterial, texture);

    private protected override Bounds ShownBounds => ShownMesh is { } shown ? shown.Bounds.Transformed(Transform.Matrix) : new(Transform.Position, default);

    internal override void Draw(Painter painter)
    {
        if (ShownMesh is not { VertexCount: > 0 } shown || ShownMaterial is not { } material) return;
        if (outlineMaterial != null) DrawOutline(painter, shown, material, outlineMaterial);
        painter.Draw(shown, material, texture, Transform.Matrix, color);
    }

    void DrawOutline(Painter painter, Mesh shown, Material material, Material paint)
    {
        const int Sides = 8;
        var picture = texture != null ? texture : material.Texture;
        var strength = Color.White.WithAlpha(Opacity);
        for (int i = 0; i < Sides; i++)
        {
            var place = Transform.Matrix;
            place.Translation += new Vector3(Angles.ToDirection(360f * i / Sides) * outlineWidth, 0);
            painter.Draw(shown, paint, picture, place, strength);
        }
    }
}
