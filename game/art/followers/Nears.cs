/// Stands far off and looks larger the further the picture has come on its way. Its foot stays on its ground.
public class Nears : Behaviour
{
    // The figures in force stand with the levels that one walks towards something in.
    public float from, to;                  // x in the world, of the picture's middle
    public float begins = 0.7f, ends = 1.2f;        // of its size
    public float foot;                      // units from its middle down to its ground

    Vector3 home, size;
    float shown;

    public override void OnStart() => (home, size) = (Transform.LocalPosition, Transform.LocalScale);

    public override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        float now = Blend(begins, ends, Math.Clamp((camera.Transform.Position.X - from) / (to - from), 0, 1));
        if (now == shown) return;
        shown = now;
        Transform.LocalScale = size * now;
        Transform.LocalPosition = home + Vector3.UnitY * (foot * (now - 1));
    }
}
