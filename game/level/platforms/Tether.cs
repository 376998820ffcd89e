/// The drawing of a rope: it points from what hangs on it up to its hook.
public class Tether : Behaviour
{
    [Needed] public Transform hook;

    public override void OnLateFrame() => Transform.Angle = Angles.OfDirection((hook.Position - Transform.Position).Flat()) - 90;
}
