/// Moves an object along with the camera, so that it seems farther away than it is.
public class Parallax : Behaviour
{
    // Overridden in content/scenery/FarScenery.cs.
    public float followShare = 0.9f;        // share of the camera's movement
    public float sinkRatio;                 // units down for each unit that the camera moves to the right

    Vector3 home;

    public override void OnStart() => home = Transform.Position;

    public override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var view = camera.Transform.Position with { Z = 0 };
        Transform.Position = home + view * followShare - Vector3.UnitY * (view.X * sinkRatio);
    }
}
