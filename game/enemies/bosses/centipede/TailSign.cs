/// Shows what the tail is up to. The sign hangs beside the tail's tip, and stays upright however the tail turns.
/// If the tip is off screen, the sign stays at the edge of the screen, so that heroes see the tail coming.
public class TailSign : Behaviour
{
    static readonly Vector2 margin = new(0.04f, 0.09f);         // shares of the screen

    [Needed] public Transform tip;
    public Vector2 tipOffset;                                   // units from the tail's tip to the sign

    public override void OnEnabled() => OnLateFrame();

    public override void OnLateFrame()
    {
        var place = (tip.Position.Flat() + tipOffset).WithZ(Transform.Position.Z);
        if (PlayerCamera.singleton.Is(out var rig) && rig.cameraComp != null)
        {
            var seen = rig.cameraComp.WorldToView(place);
            place = rig.cameraComp.ViewToWorld(Vector2.Clamp(seen.Flat(), margin, Vector2.One - margin).WithZ(seen.Z));
        }
        Transform.Position = place;
    }
}
