// How characters walk, fall and climb slopes.
public partial class GlobalGameParam
{
    // Overridden in content/tuning/GameTuning.cs.
    public float lowBonusRateRatio = 2.5f, highBonusRateRatio = 0.5f, backwardSpeedRatio = 0.5f, fastFallGravityRatio = 2;
    public float ratioGravityStickOnWall = 0.25f, timeAfterFallingWhenPlayerStillCanJump = 0.2f, delayBeforeFastFall = 0.5f;
    public float minimumHorizontalMove = 0.65f, minimumHorizontalStickValueToMove = 0.1f, resetDirectionRoofCD = 0.25f;
    public float gravityInertiaPlayer = 1.5f, gravityInertiaDampingPlayer = 1, yDownFallPlatform = 0.7f;
    public float minimumHorizontalStickValueToRun = 0.5f, minimumHorizontalWalkMove = 0.3f, maxSlopeAngle = 60;
    public float maxSlopeStep = 45, slopeStep = 0.1f, slopeFactorAsc = 10, slopeFactorDesc = 100, slopeMaxYMouvement = 1;
    public float angularGroundForce = 50, pushFactor = 200;
    public bool inversedInputInInvGrav;
    public SceneObject genericFluidEffector;
    public float timeReverseGravity = 0.5f;
}
