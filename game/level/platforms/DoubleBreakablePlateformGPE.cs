/// Holds the place of a platform that breaks in two stages. Nothing leads to its breaking, so it stays idle and nothing reads its data.
public class DoubleBreakablePlateformGPE : Behaviour
{
    public Transform[] clockwise = [], counterclockwise = [], falling = [];
    public float rotationAmplitude = 90;
    public int solidity;
    public Curve hitRotation, breakRotation;

    public override void OnStart() => TavikDebug.LogArtSettings("DoubleBreakable Enter IDLE", this);
}
