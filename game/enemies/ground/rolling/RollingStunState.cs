/// Thrown on its back by the end of its roll, it is dizzy, and even who blocks everything can be hurt.
public class RollingStunState : EnemyState
{
    const float AnySlope = 360;                                 // degrees
    const float FeelsAgain = 1, LandsAtLatest = 3, NoTurn = 1;  // seconds
    const float MostWait = 1.5f;                                // times the stun, for a clip that never comes
    const float ClipEnd = 0.95f;

    public string animStateStun = "", outOfStunAnim = "";
    public float stunDuration = 3;                              // seconds on the ground

    bool? wasBlockingEveryThing;                                // null while it isn't dizzy
    bool outStarted, outAnimStarted;
    float timeSinceGrounded, lastMaxSlopeAngle;

    // A life that ended on its back.
    public override void Init()
    {
        base.Init();
        Harden();
    }

    public override void Enter()
    {
        (wasBlockingEveryThing, Fight.blockEveryThing) = (Fight.blockEveryThing, false);
        controller.AnimatorPlay(animStateStun);
        (timeSinceGrounded, outStarted, outAnimStarted, lastMaxSlopeAngle) = (0, false, false, controller.maxSlopeAngle);
        controller.GroundCheckComp.CheckOnceGrounded();
        controller.GroundCheckComp.ResetMyCol();
        controller.EnableCharacterCollider(false);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (timeSinceInState > FeelsAgain && controller.maxSlopeAngle != AnySlope)
        {
            controller.maxSlopeAngle = AnySlope;
            controller.GroundCheckComp.ResetMyCol();
        }
        if (controller.IsGrounded || timeSinceInState > LandsAtLatest) timeSinceGrounded += Clock.Delta;
        controller.NoUturnTime = NoTurn;
        if (!outStarted)
        {
            if (timeSinceGrounded > stunDuration)
            {
                outStarted = true;
                controller.AnimatorPlay(outOfStunAnim);
                return;
            }
        }
        else if (HasGotUp())
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        base.UpdateState();
    }

    bool HasGotUp()
    {
        bool plays = Plays(outOfStunAnim);
        outAnimStarted |= plays;
        return (outAnimStarted || timeSinceGrounded > MostWait * stunDuration) && (!plays || ClipTime > ClipEnd);
    }

    public override void Exit()
    {
        Harden();
        controller.AlignToIdentityRatio = 1;
        controller.EnableCharacterColliderWhenPossible();
        base.Exit();
    }

    void Harden()
    {
        if (wasBlockingEveryThing is not { } blocks) return;
        (Fight.blockEveryThing, controller.maxSlopeAngle, wasBlockingEveryThing) = (blocks, lastMaxSlopeAngle, null);
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
