namespace Tavik.Visual;

/// Builds the mesh beside it anew in every frame in which it is seen. For a few pieces that move.
public class UpdateMeshBuilder : Behaviour
{
    public MeshBuilder meshbuilder;
    public bool playAlways;                     // seen or not
    public Renderer rendererComponent;

    public Renderer rend => rendererComponent != null ? rendererComponent : rendererComponent = Get<Renderer>();

    public override void OnStart()
    {
        meshbuilder = Get<MeshBuilder>();
        if (meshbuilder != null) meshbuilder.isDynamic = true;
    }

    public override void OnFrame()
    {
        if (meshbuilder != null && (playAlways || rend != null && rend.IsInView)) meshbuilder.CompleteBuildMesh();
    }
}
