// Clips move the character: when the bone "TavikBox" moves from one frame to the next, the body follows in the next physics step.
// Meanwhile, gravity, wind and pushes only add offsets to these moves.
public partial class AnimationEventsHandler
{
    const float LongestMoveIntoWall = 0.5f;                       // units; a longer move toward a wall isn't made
    const float PlatformSpeedShare = 0.75f;                       // share of a moving platform's speed that a body on it takes on while a clip moves the body

    public TavikBoxMovementType tavikBoxMovementType = TavikBoxMovementType.Translation;
    public float maxTavikBoxTargetTranslateSpeed = 5;             // units in a step; a longer move is cut short
    public float tavikBoxMoveRatio = 1;

    bool canMoveTavikBox;
    CustomAnimator.CustomBoneFloat tavikBox;
    string lastPlayingAnim = "";
    Vector2 lastTavikBoxPos, totalTavikBoxPosDiff;                              // the bone's last position, and its movement since the last step
    Vector2 targetTavikBoxTranslate, initialTavikBoxPosition, doneTavikBoxMvmt; // goal of the clip's move (zero if there is none); start of the move; the way covered so far
    Vector2 offsetTavikBox;

    public void SetCanMoveTavikBox() => canMoveTavikBox = true;

    public void SetCannotMoveTavikBox()
    {
        canMoveTavikBox = false;
        ResetTavikBox();
    }

    public void ResetTavikBox() => totalTavikBoxPosDiff = lastTavikBoxPos = offsetTavikBox = targetTavikBoxTranslate = Vector2.Zero;

    public bool GetCanMoveTavikBox() => canMoveTavikBox;

    /// Whether the clip moves the body. While it does, push the body with `AddOffsetToNextTavikBoxPos`.
    public bool OverrideForces() => canMoveTavikBox && tavikBoxMovementType == TavikBoxMovementType.Translation;

    bool IsTranslating => OverrideForces() && !Same(targetTavikBoxTranslate, Vector2.Zero);

    public bool OverrideForcesWithMovement() => IsTranslating && !Same(targetTavikBoxTranslate, initialTavikBoxPosition);
    public bool OverrideForcesWithYMovement() => IsTranslating && targetTavikBoxTranslate.Y != initialTavikBoxPosition.Y;

    public void AddOffsetToNextTavikBoxPos(Vector2 offset) => offsetTavikBox += offset;
    public void AddOffsetToNextTavikBoxPos(float x, float y) => AddOffsetToNextTavikBoxPos(new Vector2(x, y));

    public bool IsInAttackState() => IsIn(StateNames.Attack) || IsIn(StateNames.NormalAttack) || IsIn(StateNames.GroundAir_FlyAttack)
        || IsIn(StateNames.TeleportToPlayer) || IsIn(StateNames.BearAttack);

    bool IsIn(string state) => customBehavior != null && customBehavior.stateMachine.Is(out var machine) && machine.IsStateActive(state);

    bool FindRootMotionBone()
    {
        tavikBox = default;
        return customBehavior != null && customBehavior.customAnimator.Is(out var frames) && frames.TryGetBoneData("TavikBox", out tavikBox);
    }

    Vector2 RootMotionBonePosition => new Vector2(tavikBox.x, tavikBox.y) * graphics.LocalScale.Flat();

    /// Runs late in the frame, once the animator has posed the character.
    public override void OnLateFrame()
    {
        if (controller == null) return;
        if (!canMoveTavikBox)
        {
            ResetTavikBox();
            return;
        }
        if (!FindRootMotionBone()) return;
        string name = controller.GetCurrentAnimNameNoAlloc();
        if (name == lastPlayingAnim)
        {
            var at = RootMotionBonePosition;
            totalTavikBoxPosDiff += (at - lastTavikBoxPos) * new Vector2(controller.GetSpriteDirection(), 1);
            lastTavikBoxPos = at;
        }
        lastPlayingAnim = name;
    }

    public override void OnPhysicsStep()
    {
        if (!canMoveTavikBox || controller == null || controller.Frozen) return;
        var move = AnimatedMove() * tavikBoxMoveRatio;
        if (IsStoppedByCliff(move.X)) move.X = 0;
        if (controller.IsGrounded) move.Y = float.Max(move.Y, 0);
        if (tavikBoxMovementType == TavikBoxMovementType.Translation) AddTranslation(move);
        else controller.AddForceToRigidBody(RotateWithBody(move), false);
        offsetTavikBox = totalTavikBoxPosDiff = Vector2.Zero;
    }

    Vector2 AnimatedMove()
    {
        if (IsInAttackState() && fightComp != null && fightComp.CurrentAttack is { overrideTavikBoxMovement: true } attack) return MoveOf(attack);
        if (controller.CurrentXAnimMovementRatio == 0 && controller.CurrentYAnimMovementRatio == 0)
            controller.CurrentXAnimMovementRatio = controller.CurrentYAnimMovementRatio = 1;
        var ratio = IsInAttackState() || IsIn(StateNames.Dash) || IsIn(StateNames.SlideDash) || IsIn(StateNames.LD_Specific)
            ? new Vector2(controller.CurrentXAnimMovementRatio, controller.CurrentYAnimMovementRatio)
            : controller.IsAnimatorStateWithTagActive("Birth") ? new(2) : Vector2.One;
        return totalTavikBoxPosDiff * ratio * new Vector2(controller.animationForceXValue, controller.animationForceYValue);
    }

    // An attack moves the character only while its clip really plays; a special attack charges on the spot first.
    Vector2 MoveOf(Attack attack)
    {
        bool charges = attack is PlayerAttack { isSpecialAttack: true } && !controller.IsAnimatorStateWithNameActive("ReleaseSpecialAttack");
        if (charges || !controller.IsAnimatorStateWithTagActive("Attack")) return Vector2.Zero;
        var force = new Vector2(controller.GetSpriteDirection() * attack.xMovementForce * controller.CurrentXAnimMovementRatio, attack.yMovementForce * controller.CurrentYAnimMovementRatio);
        return force * (Clock.Step * 50 * (controller.isInSlowMotionOnline ? 0.1f : 1));
    }

    // An attack never carries its character off a ledge.
    bool IsStoppedByCliff(float x)
    {
        if (!IsInAttackState() || controller.nearCliffCheck is var cliffs && cliffs == null) return false;
        return controller.GetSpriteDirection() > 0 ? x > 0 && cliffs.CliffRight : x < 0 && cliffs.CliffLeft;
    }

    Vector2 RotateWithBody(Vector2 move) => Vector3.Transform(move.WithZ(0), controller.Transform.Rotation).Flat();

    void AddTranslation(Vector2 move)
    {
        if (Same(targetTavikBoxTranslate, Vector2.Zero))
        {
            initialTavikBoxPosition = targetTavikBoxTranslate = controller.GetRigidPosition();
            doneTavikBoxMvmt = Vector2.Zero;
        }
        targetTavikBoxTranslate += move;
        var left = targetTavikBoxTranslate - (initialTavikBoxPosition + doneTavikBoxMvmt);
        doneTavikBoxMvmt += left;
        var step = RotateWithBody(ClampLength(left, TimeManager.normalTimeScale * maxTavikBoxTargetTranslateSpeed * Clock.Step * 50));
        if (controller.IsGrounded && controller.GroundCheckComp.Is(out var ground) && ground.isOnPlatformMover)
            step += controller.GroundVelocity * (PlatformSpeedShare * Clock.Step);
        MoveBody(step + offsetTavikBox);
    }

    static Vector2 ClampLength(Vector2 way, float most) => way.Length() is var length && length > most ? way * (most / length) : way;

    void MoveBody(Vector2 way)
    {
        if (Same(way, Vector2.Zero)) return;
        if (GlobalParam.GlobalEditorParam is { debug1: true } && controller.isPlayer) TavikDebug.DebugLogError("TavikBox " + way);
        if (!MayMove(way.X)) return;
        controller.RigidB2D.MoveTo(controller.RigidB2D.Position + way);
        if (playerController != null && playerController.underworldSoul.Is(out var soul) && soul.rigid != null)
            soul.rigid.MoveTo(soul.rigid.Position + way);
    }

    bool MayMove(float x) => MathF.Abs(x) <= LongestMoveIntoWall || playerController != null && playerController.HollywoodMode
        || !(x < 0 ? controller.GetWallAtLeft() : controller.GetWallAtRight());
}
