/// Hangs lower where a wide window would cut it off at the upper edge of the picture.
public class BelowTop : Behaviour
{
    public float height;                            // units from its middle up to its end, with some air

    float home;

    public override void OnWake() => home = Transform.Position.Y;

    public override void OnLateFrame()
    {
        if (!Camera.Main.Is(out var camera)) return;
        float top = camera.ViewToWorld(new(0.5f, 1, Transform.Position.Z - camera.Transform.Position.Z)).Y;
        Transform.Position = Transform.Position with { Y = MathF.Min(home, top - height) };
    }
}
