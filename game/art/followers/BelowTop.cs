/// Hangs lower where a wide window would cut it off at the upper edge of the picture, or where the heroes' panels would hide it.
public class BelowTop : Behaviour
{
    public float height;                            // units from its middle up to its end, with some air
    public float panels;                            // share of the picture's height that they take

    float home;

    public override void OnWake() => home = Transform.Position.Y;

    public override void OnLateFrame()
    {
        if (!Camera.Main.Is(out var camera)) return;
        float top = camera.ViewToWorld(new(0.5f, 1 - panels, Transform.Position.Z - camera.Transform.Position.Z)).Y;
        Transform.Position = Transform.Position with { Y = MathF.Min(home, top - height) };
    }
}
