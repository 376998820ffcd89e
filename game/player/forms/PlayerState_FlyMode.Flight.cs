// How the hero steers while he flies, and what else he can do.
public partial class PlayerState_FlyMode
{
    public float speedX = 1, speedY = 1;                        // multiples of the run speed
    public float driftSpeedShare;                               // share of his speed at which the hero drifts to the right while the stick rests
    public float planeSpeed, brakeSpeed, rotateSpeed, goBackToIdentityRotationSpeed = 1, maxAngle;     // `maxAngle`: degrees that the hero can tilt
    public int moveInput, brakeInput, moveJetPackInput;         // numbers of input actions
    public float jetpackSpeed = 1, maxAngleJetPack = 45, rotateSpeedJetPack = 1;

    // Pressing jump quickly makes the hero fly faster.
    public bool mashingJumpSpeedUp;
    public float bonusSpeedRatioPerInput = 0.1f, totalMaxBonusSpeed = 1;
    public float timeBeforeBonusSpeedGoBackToZero = 2, timeBonusSpeedGoBackToZero = 2;      // seconds without a press until the extra speed shrinks; seconds that it takes to shrink

    float currentBonusSpeed, lastInputWas, timeSinceDecreasing, bonusWhenStartDecreasing;
    bool bonusDecreasing, needToResetStickForNewDash = true;

    bool TiltsWithStick => FlyType is FlyMode_Type.Normal or FlyMode_Type.MixNormalPlane;
    bool LooksWhereHeGoes => FlyType is FlyMode_Type.Plane or FlyMode_Type.MixNormalPlane;

    bool IsHeld(int action) => controller.PlayerInput is { } player && player.Held(action);

    void ForgetBonus()
    {
        currentBonusSpeed = lastInputWas = bonusWhenStartDecreasing = 0;
        bonusDecreasing = false;
    }

    public override void UpdateState()
    {
        if (!controller.CanEnterFlyMode)
        {
            Land();
            return;
        }
        if (mashingJumpSpeedUp) LowerBonusSpeed();
        if (controller.MaxFlyModeTime > 0)
        {
            if (controller.FlyModeRemainingTime <= 0)
            {
                GoTo(StateNames.NormalMovement);
                return;
            }
            controller.FlyModeRemainingTime -= Clock.Delta;
        }
        PullCloudNearer();
        bool listens = !PauseManager.IsTimePaused && !CinematicManager.isInCinematic && controller.EnableInputs && !controller.LastHitWasStun;
        if (listens && TryStartAction() || !isActive) return;
        if (!controller.IsAnimatorStateWithTagActive("Attack")) controller.Fight.AttackColliderOff();
        controller.SetJumped(false);
        controller.SetIsJumping(false);
        base.UpdateState();
    }

    void LowerBonusSpeed()
    {
        if (!bonusDecreasing)
        {
            lastInputWas += Clock.Delta;
            if (lastInputWas > timeBeforeBonusSpeedGoBackToZero) (bonusDecreasing, timeSinceDecreasing, bonusWhenStartDecreasing) = (true, 0, currentBonusSpeed);
        }
        else if (timeBonusSpeedGoBackToZero > 0)
        {
            currentBonusSpeed = Blend(bonusWhenStartDecreasing, 0, timeSinceDecreasing / timeBonusSpeedGoBackToZero);
            timeSinceDecreasing += Clock.Delta;
        }
    }

    /// Returns true if nothing else can be started in this frame.
    bool TryStartAction()
    {
        if (objectAttached && mashingJumpSpeedUp && IsPressed(InputType.jump))
        {
            currentBonusSpeed = float.Min(totalMaxBonusSpeed, currentBonusSpeed + bonusSpeedRatioPerInput);
            (lastInputWas, bonusDecreasing) = (0, false);
        }
        if (LooksWhereHeGoes) controller.TurnToward(Stick.X);
        else if (FlyType == FlyMode_Type.JetPack) LeanOnJets(Stick.X);
        if (IsPressed(InputType.controlledAction))
        {
            GoTo(StateNames.NormalMovement);
            return true;
        }
        if (TryDash() || TryJumpOff() || TryStrike()) return true;
        UpdateLightning();
        return TryChangeHero();
    }

    void LeanOnJets(float horizontal)
    {
        float lean = float.Min(horizontal, maxAngleJetPack / 90);
        var up = new Vector2(lean, controller.GetSpriteDirection() * MathF.Cos(lean));
        controller.SetRotation(Quaternion.Lerp(controller.Transform.Rotation, Angles.PlaneRotation(Angles.OfDirection(up) - 90), Clock.Step * rotateSpeedJetPack));
    }

    bool TryDash()
    {
        needToResetStickForNewDash &= !IsDashReleased;
        if (!objectAttached || needToResetStickForNewDash || !IsDashReady || !WantsDash) return false;
        GoTo(StateNames.Dash);
        return true;
    }

    bool TryStrike()
    {
        bool strikes = IsPressed(InputType.attack) || IsPressed(InputType.attackHold) && SaveManager.GetSavedData().optionsGameValues.autoCombo;
        return strikes && controller.FightP.PerformAttack(true, false, false);
    }

    bool TryJumpOff()
    {
        if (mashingJumpSpeedUp || !physicInitDone || !IsPressed(InputType.jump)) return false;
        TryRevertRigidBodyValues();
        physicInitDone = false;
        playerStatemachine.walkRun.NoteJumpTime();
        controller.PerformJump(0, 0, Quaternion.Identity, false);
        GoTo(StateNames.NormalMovement);
        return true;
    }

    bool TryChangeHero()
    {
        bool next = IsPressed(InputType.changePlayerShortPress);
        if (!next && !IsPressed(InputType.changePlayerLeftShortPress) || !playerStatemachine.baseState.CanChangeHero || controller.IsAnimatorStateWithTagActive("Hit")) return false;
        GoTo(StateNames.ChangePlayer, PlayerState_ChoosePlayer.SwapTarget(controller, next));
        return true;
    }

    // ---- physics steps

    public override void FixedUpdateState()
    {
        if (onlyFlyIfObjectAttached && !objectAttached)
        {
            WaitOnFoot();
            return;
        }
        var stick = CinematicManager.isInCinematic || !controller.EnableInputs ? Vector2.Zero : Stick;
        Push(stick);
        if (objectAttached && TiltsWithStick) Tilt(stick.Y);
        AttachCloudWhenNear();
        controller.StickOnMovingPlatform();
        base.FixedUpdateState();
    }

    public override void FixedUpdatePlayerIAState()
    {
        controller.playerAI.FlyAlong(mayKick: mashingJumpSpeedUp);
        base.FixedUpdatePlayerIAState();
    }

    void WaitOnFoot()
    {
        controller.HandleGravity(LayerGround.Value, true);
        controller.NormalMovement(controller.FlipIfUpsideDown(Stick.X), LayerGround, false);
        AttachCloudWhenNear();
    }

    void Push(Vector2 stick)
    {
        switch (FlyType)
        {
            case FlyMode_Type.Plane:
                var body = controller.RigidB2D;
                if (IsHeld(brakeInput)) body.Velocity = Blend(body.Velocity, Vector2.Zero, Clock.Step * brakeSpeed);
                else if (IsHeld(moveInput)) Fly(Angles.ToDirection(body.Angle) * (controller.GetSpriteDirection() * planeSpeed));
                break;
            case FlyMode_Type.JetPack:
                controller.AirXInertia();
                if (IsHeld(moveJetPackInput)) Fly(controller.Transform.Up.Flat() * jetpackSpeed);
                break;
            default:
                if (stick.X == 0 && objectAttached && !CinematicManager.isInCinematic) stick.X = driftSpeedShare;
                var force = new Vector2(speedX, speedY) * stick * (controller.RunSpeed * (1 + currentBonusSpeed));
                Fly(objectAttached ? force : new(force.X / 2, 0));
                break;
        }
    }

    void Fly(Vector2 force) => controller.AddForceToRigidBody(force, false);

    void Tilt(float vertical)
    {
        float angle = Angles.OfDirection(new(1 - MathF.Abs(vertical), vertical * controller.GetSpriteDirection()));
        float speed = vertical == 0 ? goBackToIdentityRotationSpeed : rotateSpeed;
        controller.SetRotation(Quaternion.Lerp(controller.Transform.Rotation, Angles.PlaneRotation(Math.Clamp(Angles.ShortestTurn(0, angle), -maxAngle, maxAngle)), Clock.Step * speed));
    }
}
