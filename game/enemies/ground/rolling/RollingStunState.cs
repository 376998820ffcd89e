/// An enemy lies on its back after a roll. It is dizzy and can be hurt, even if it usually blocks everything.
/// While gravity is reversed, the enemy doesn't get up.
public class RollingStunState : EnemyState
{
    const float AnySlope = 360;                                         // degrees
    const float GroundCheckDelay = 1, MaxFallTime = 3, NoTurnTime = 1;  // seconds until it can lie on any slope; seconds until it counts as landed, even in mid-air; seconds in which it can't turn
    const float RecoveryTime = 0.7f;                                    // seconds on the ground until it gets up, if gravity was upside down before
    const float MaxWaitFactor = 1.5f;                                   // longest wait for a clip that may never come, as a multiple of `stunDuration`
    const float ClipEnd = 0.95f;

    public string animStateStun = "", outOfStunAnim = "";
    public float stunDuration = 3;                              // seconds on the ground

    bool wasUpsideDown;
    bool? wasBlockingEveryThing;                                // null while it isn't dizzy
    bool outStarted, outAnimStarted;
    float timeSinceGrounded, lastMaxSlopeAngle;

    // Lets the enemy block again, because it may have been removed while it lay on its back.
    public override void Init()
    {
        base.Init();
        RestoreHitBlocking();
    }

    public override void Enter()
    {
        (wasBlockingEveryThing, Fight.blockEveryThing) = (Fight.blockEveryThing, false);
        controller.AnimatorPlay(animStateStun);
        (timeSinceGrounded, outStarted, outAnimStarted, lastMaxSlopeAngle) = (0, false, false, controller.maxSlopeAngle);
        wasUpsideDown = false;
        controller.GroundCheckComp.CheckOnceGrounded();
        controller.GroundCheckComp.ResetMyCol();
        controller.EnableCharacterCollider(false);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (timeSinceInState > GroundCheckDelay && controller.maxSlopeAngle != AnySlope)
        {
            controller.maxSlopeAngle = AnySlope;
            controller.GroundCheckComp.ResetMyCol();
        }
        if (controller.WalkOnRoof() != Footing.Up.Y < 0) controller.AlignAroundCenter(Footing.Up.Y < 0 ? 180 : 0);   // turns the enemy over when gravity reverses, or it would hover off the ground
        if (Footing.Up.Y < 0) (wasUpsideDown, timeSinceGrounded) = (true, 0);
        else if (controller.IsGrounded || timeSinceInState > MaxFallTime) timeSinceGrounded += Clock.Delta;
        controller.NoUturnTime = NoTurnTime;
        if (!outStarted)
        {
            if (timeSinceGrounded > (wasUpsideDown ? RecoveryTime : stunDuration))
            {
                outStarted = true;
                controller.AnimatorPlay(outOfStunAnim);
                return;
            }
            if (IsPlaying("Idle")) controller.AnimatorCrossFade(animStateStun, 0.1f);    // a blow or the end of the clip has made the enemy stand up: it must look dizzy again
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
        bool plays = IsPlaying(outOfStunAnim);
        outAnimStarted |= plays;
        return (outAnimStarted || timeSinceGrounded > MaxWaitFactor * stunDuration) && (!plays || ClipProgress > ClipEnd);
    }

    public override void Exit()
    {
        RestoreHitBlocking();
        controller.AlignToIdentityRatio = 1;
        controller.EnableCharacterColliderWhenPossible();
        base.Exit();
    }

    void RestoreHitBlocking()
    {
        if (wasBlockingEveryThing is not { } blocks) return;
        (Fight.blockEveryThing, controller.maxSlopeAngle, wasBlockingEveryThing) = (blocks, lastMaxSlopeAngle, null);
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
