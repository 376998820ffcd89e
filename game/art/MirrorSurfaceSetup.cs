/// Tells a surface's material where in the world the surface is.
public class MirrorSurfaceSetup : Behaviour
{
    static readonly int positionId = Shader.PropertyId("_objectPosition");

    public override void OnStart()
    {
        if (Get<Renderer>().Is(out var drawing) && drawing.Material.Is(out var surface)) surface.Set(positionId, new Vector4(Transform.Position, 0));
    }
}
