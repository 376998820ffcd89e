/// Says what the tail is up to. It stays upright beside its tip, whichever way that points.
public class TailSign : Behaviour
{
    [Needed] public Transform tip;
    public Vector2 beside;                                      // units from the tip

    public override void OnEnabled() => OnLateFrame();

    public override void OnLateFrame() => Transform.Position = (tip.Position.Flat() + beside).At(Transform.Position.Z);
}
