/// How one jump of a character feels. Its curves run from the take-off (0) to the end of the longest push (1).
public class JumpValues
{
    public string name = "";
    public float jumpMinimumDuration, jumpMaximumDuration;      // seconds of push: tapped and held
    public float jumpYForce;
    public Curve jumpForceDuringTime;
    public float runXForceMultiplier = 1;                       // factor on the running speed during the jump
    public Curve runForceXDuringTime;                           // kept for stored data; nothing reads it
    public float wallJumpXForce;
    public Curve wallJumpForceXDuringTime;                      // unless it is empty, this curve also changes the running speed
    public bool randomXForce;
    public bool canGlide;
    public float gravityRatioDuringGliding;
}
