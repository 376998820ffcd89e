/// While it is activated, a beam sweeps another way.
public class ChangeLaserCurve : Activable
{
    public Curve newCurveAttack;                        // in turns, as the beam's own
    [Needed] public ThrowLaser objectLaser;

    Curve own;                                          // while it is changed

    public override void Activate() => SetNewCurveAttack();

    public override void Deactivate()
    {
        if (own != null && objectLaser != null) objectLaser.GoOnAlong(own);
        own = null;
    }

    public void SetNewCurveAttack()
    {
        if (objectLaser == null) return;
        own ??= objectLaser.angleDuringTime;
        objectLaser.GoOnAlong(newCurveAttack);
    }
}
