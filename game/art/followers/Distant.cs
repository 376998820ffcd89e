/// Belongs to something far away although it lies nearer: it moves along with the camera as the far thing seems to.
public class Distant : Behaviour
{
    // The figure in force stands in content/scenery/Evening.cs.
    public float share = 0.9f;              // of the camera's way
    public float sinking;                   // units for each that the camera goes to the right

    Vector3 home;

    public override void OnStart() => home = Transform.Position;

    public override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var view = camera.Transform.Position with { Z = 0 };
        Transform.Position = home + view * share - Vector3.UnitY * (view.X * sinking);
    }
}
