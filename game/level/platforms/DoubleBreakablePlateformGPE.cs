/// Keeps the settings of a platform that would break in two stages. Nothing ever breaks it, so they aren't used.
public class DoubleBreakablePlateformGPE : Behaviour
{
    public Transform[] clockwise = [], counterclockwise = [], falling = [];
    public float rotationAmplitude = 90;
    public int solidity;
    public Curve hitRotation, breakRotation;

    public override void OnStart() => TavikDebug.LogArtSettings("DoubleBreakable Enter IDLE", this);
}
