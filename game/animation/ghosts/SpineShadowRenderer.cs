/// The shadow that a `SpineShadow` makes. It colours a copy of the character's mesh, so the character keeps its own colours.
public class SpineShadowRenderer : Behaviour
{
    readonly Mesh copy = new();
    MeshRenderer model, meshRenderer;
    Color color;

    public bool initDone { get; private set; }

    public override void OnWake() => meshRenderer = Object.GetOrAdd<MeshRenderer>();

    public void Initialize(MeshRenderer model, Mesh mesh, Material material, Color color, bool additive, float fadeSpeed, int sortingLayer, int order)
    {
        Object.Active = true;
        (this.model, this.color, initDone) = (model, color, true);
        (meshRenderer.SharedMesh, meshRenderer.SharedMaterial, meshRenderer.texture) = (copy, material, model.texture);
        (meshRenderer.sortingLayer, meshRenderer.order) = (sortingLayer, order);
        Show(mesh);
    }

    /// Runs late in the frame, once the character's mesh is up to date.
    public override void OnLateFrame()
    {
        if (initDone && model != null) Show(model.SharedMesh);
    }

    void Show(Mesh mesh)
    {
        if (mesh == null)
        {
            copy.Clear();
            return;
        }
        copy.CopyFrom(mesh);
        if (color.R + color.G + color.B + color.A <= 0) return;
        copy.Resize(copy.VertexCount, copy.IndexCount);
        copy.Colors.Fill(color);
        copy.Changed();
    }

    public void Cleanup() => Destroy(Object);

    public override void OnDestroyed() => DestroyNow(copy);
}
