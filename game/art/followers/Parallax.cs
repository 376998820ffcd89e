/// Makes a near object seem as far away as the thing it belongs to: it moves along with the camera.
public class Parallax : Behaviour
{
    // Overridden in content/scenery/Evening.cs.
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
