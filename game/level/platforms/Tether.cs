/// The drawing of a rope. It points from the thing that hangs on it to the hook above.
public class Tether : Behaviour
{
    [Needed] public Transform hook;

    public override void OnLateFrame() => Transform.Angle = Angles.OfDirection((hook.Position - Transform.Position).Flat()) - 90;
}
