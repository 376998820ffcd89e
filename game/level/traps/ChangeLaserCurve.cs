/// Makes a beam sweep along another curve while it is activated.
public class ChangeLaserCurve : Activable
{
    public Curve newCurveAttack;                        // angles in full turns, like the beam's own curve
    [Needed] public ThrowLaser objectLaser;

    Curve own;                                          // the beam's original curve while the new one is used

    public override void Activate() => SetNewCurveAttack();

    public override void Deactivate()
    {
        if (own != null && objectLaser != null) objectLaser.ChangeSweep(own);
        own = null;
    }

    public void SetNewCurveAttack()
    {
        if (objectLaser == null) return;
        own ??= objectLaser.angleDuringTime;
        objectLaser.ChangeSweep(newCurveAttack);
    }
}
