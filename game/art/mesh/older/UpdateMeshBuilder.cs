namespace Tavik.Visual;

/// Builds its object's mesh again in every frame while it is on screen. Use it for a few moving pieces only.
public class UpdateMeshBuilder : Behaviour
{
    public MeshBuilder meshbuilder;
    public bool playAlways;                     // even off screen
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
