/// Lowers an object where the screen's upper edge would cut it off, or the heroes' panels would hide it.
public class StaysBelowPanels : Behaviour
{
    public float height;                            // units from the object's middle up to its top, plus a small gap
    public float panelShare;                        // share of the screen's height that the panels take up

    float homeHeight;

    public override void OnWake() => homeHeight = Transform.Position.Y;

    public override void OnLateFrame()
    {
        if (!Camera.Main.Is(out var camera)) return;
        float top = camera.ViewToWorld(new(0.5f, 1 - panelShare, Transform.Position.Z - camera.Transform.Position.Z)).Y;
        Transform.Position = Transform.Position with { Y = MathF.Min(homeHeight, top - height) };
    }
}
