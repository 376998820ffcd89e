/// An enemy curls up and rolls through everybody in its way. When it tires or hits a wall, it is thrown on its back.
public class RollingAttackState : EnemyState
{
    const float AlignSpeed = 15;
    const float AnySlope = 360;                                 // degrees

    public EnemyAttackSetType attackSetIn;                      // the attack that it makes while it rolls
    public int attackIndexIn;
    public float preparationDuration = 2.5f, rollingDuration = 4;       // seconds
    public float runSpeedRatio = 2;
    public float forceOnHitWall = 1000, forceOnHitWallDuration = 0.5f;
    /// <summary>
    /// With `turnsAtWalls` set, this doesn't end the roll. With both off, only `rollingDuration`
    /// leads to the crash.
    /// </summary>
    public bool goOutWhenWallFront = true;
    public bool turnsAtWalls;                                   // no wall throws it on its back: it rolls to and fro until it tires
    public string animPreparation = "", animRolling = "";
    public float startSoundDelay = 1.5f;                        // seconds
    [AudioEvent] public string eventSoundStartRolling = "", eventSoundStopRolling = "";
    public string fxOnHitWall = "";

    /// <summary>
    /// `moveStarted` is true from StartRolling to Uncurl, and only then do the saved values below
    /// hold the enemy's own settings.
    /// </summary>
    bool moveStarted, soundFired;
    float timeSinceRolling;                                     // seconds
    float lastAlignToGroundSpeed, lastMaxSlopeAngle;

    public override List<string> FxReferences => [fxOnHitWall];

    public override bool IsStrike => true;

    // Ends the roll, because the enemy may have been removed in the middle of it.
    public override void Init()
    {
        base.Init();
        // A state that has never rolled has saved nothing: without the test, it would set the
        // enemy's align speed and slope limit to 0.
        if (moveStarted) Uncurl();
    }

    public override void Enter()
    {
        controller.StandStill();
        controller.AnimatorPlay(animPreparation);
        (moveStarted, soundFired, timeSinceRolling) = (false, false, 0);
        base.Enter();
    }

    public override void UpdateState()
    {
        if (!soundFired && timeSinceInState > startSoundDelay)
        {
            soundFired = true;
            Sound(eventSoundStartRolling, "Start Rolling attack state");
        }
        // With the default values, the enemy starts to roll 2.5 seconds after it enters and tires
        // 4 seconds later, at about 6.5 seconds.
        if (moveStarted) timeSinceRolling += Clock.Delta;
        else if (timeSinceInState > preparationDuration) StartRolling();
        if (moveStarted && turnsAtWalls && controller.WallFront) controller.FlipCharacter(false);
        if (moveStarted && (timeSinceRolling > rollingDuration || goOutWhenWallFront && !turnsAtWalls && controller.WallFront)) Crash();
        else base.UpdateState();
    }

    void StartRolling()
    {
        moveStarted = true;
        Fight.ChooseAttack(attackIndexIn, (int)attackSetIn, true);
        Fight.InitAttack(false);
        Fight.AttackColliderOn(true, false);
        (lastAlignToGroundSpeed, lastMaxSlopeAngle) = (controller.alignToGroundSpeed, controller.maxSlopeAngle);
        (controller.alignToGroundSpeed, controller.maxSlopeAngle) = (AlignSpeed, AnySlope);
        // The controller's own limit is now 360 degrees, so the wall check gets the saved one;
        // otherwise no wall would be too steep.
        if (controller.WallFrontComp != null) controller.WallFrontComp.overrideMaxSlopeAngle = lastMaxSlopeAngle;
        controller.AnimatorPlay(animRolling);
    }

    void Crash()
    {
        FxSpawner.SpawnFx(fxOnHitWall, controller, null);
        // Both directions turn with the body, so on a slope the throw leads away from its surface.
        // At angle 0 and sprite direction 1, up is (0, 1) and back is (-1, 0): times 1000, this
        // gives (-1000, 1000), a push of about 1414.
        var up = Vector2.Transform(Vector2.UnitY, Angles.PlaneRotation(Body.Angle));
        var back = Vector2.Transform(-controller.GetSpriteDirection() * Vector2.UnitX, Angles.PlaneRotation(Body.Angle));
        controller.Run(RaskoToTavikLib.RaskoToTavikAnimation.ApplyForce(controller, (up + back) * forceOnHitWall, forceOnHitWallDuration));
        GoTo(StateNames.RollingStun);
    }

    public override void FixedUpdateState()
    {
        if (moveStarted)
        {
            controller.RushAhead(LayerGround, runSpeedRatio);
            if (goOutWhenWallFront && controller.WallFrontComp.Is(out var wall)) wall.ForceCheck();         // it is too fast for the usual check, which comes only now and then
        }
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        // The sound can start before the roll, by default at 1.5 against 2.5 seconds, so it has
        // its own flag and is stopped even if the enemy is interrupted while it curls up.
        if (soundFired) Sound(eventSoundStopRolling, "End of Rolling attack state ");
        if (moveStarted)
        {
            Fight.EndStrike();
            // This must happen before RollingStunState enters, because that state saves
            // `maxSlopeAngle` to restore it later and would otherwise save 360.
            Uncurl();
        }
        base.Exit();
    }

    void Uncurl()
    {
        moveStarted = false;
        (controller.alignToGroundSpeed, controller.maxSlopeAngle) = (lastAlignToGroundSpeed, lastMaxSlopeAngle);
        if (controller.WallFrontComp != null) controller.WallFrontComp.overrideMaxSlopeAngle = 0;
    }

    void Sound(string name, string origin)
    {
        if (controller.AnimationEventHandler.Is(out var clips) && clips.eventSound != null) Audio.Fire(name, clips.eventSound.Object, origin);
    }

    /// <summary>
    /// An ordinary stun can't interrupt the preparation or the roll. The crash isn't refused here,
    /// since it goes to the separate tag `RollingStun`.
    /// </summary>
    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
