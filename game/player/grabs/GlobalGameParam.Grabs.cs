// Grabbing, aiming and throwing.
public partial class GlobalGameParam
{
    public ChangeTransformRigidbodyRandom.ChangeRigidbody2DValues changeRigidbody2DValuesInThrownState;
    // Overridden in content/tuning/GameTuning.cs.
    public float cornerTriggerForceRatioPlayerDash = 0.5f, forceOnLeaveCliffHangerRatio = 1, thrownBaseForce = 1000;
    public float thrownBaseDuration = 0.1f;
    public bool canGrabOtherPlayersInAdventure;
    public float aimingSpeed = 5, aimingSpeedSlow = 5, switchRatioAimingSpeed = 1;
    public Curve aimingSpeedDependingOnStickMagnitude;
    public float maxUpGrabAngle = 45, maxDownGrabAngle = 45, timeBeforeLeaveGrab = 4, backwardGrabDistRatio = 0.3f;
    public float thrownStayInTheAirRatio = 1, timeBeforeGrabSameLantern = 0.5f;
    public SceneObject aimingUIArrowPrefab;

    public float GetAimingSpeed(bool slow) => slow ? aimingSpeedSlow : aimingSpeed;
}
