// A hero ends up facing the way in which the stick was last pushed, however short the push was, and even if the clip of the turn was interrupted.
public partial class PlayerControllerCustom
{
    const float TurnClipTimeout = 0.05f;                        // seconds until the hero turns without the clip, if the clip hasn't begun by then

    float lastStickPush;                                        // sideways tilt of the stick; 0 once the hero faces that way

    /// Whether the last push was towards the hero's back.
    bool IsTurnPending => lastStickPush * GetSpriteDirection() < 0;

    bool IsUpsideDown => SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) && WalkOnRoof();

    /// For a hero who hangs upside down, right is the player's left.
    public float FlipIfUpsideDown(float horizontal) => IsUpsideDown && !GlobalGameParam.singleton.inversedInputInInvGrav ? -horizontal : horizontal;

    /// Remembers which way the stick is pushed. Call it in each step of an attack or a dash, so that the hero turns that way afterwards.
    public void RecordStickPush(float horizontal)
    {
        if (MathF.Abs(horizontal) > minHorizontalChangeSide) lastStickPush = horizontal;
        else if (horizontal * lastStickPush < 0) lastStickPush = 0;
    }

    /// Call it in each step in which the hero is free to turn.
    public void TurnToward(float horizontal)
    {
        RecordStickPush(horizontal);
        MeshDirectionChoose(horizontal != 0 ? horizontal : lastStickPush, false, false, 1, true);
    }

    /// Turns the hero without the clip, because an attack or a dash can't wait for it.
    public void FinishPendingTurn()
    {
        if (IsTurnPending) FlipCharacter(false);
        lastStickPush = 0;
        CancelUturn();
    }

    /// Turns at once. Walls are checked again a moment later, when the body is in place.
    public override void FlipCharacter(bool force)
    {
        base.FlipCharacter(force);
        CancelUturn();
        if (force) lastStickPush = 0;
        CheckArrowInAir();
        NextNeedRefreshWall = 2;
    }

    void CancelUturn()
    {
        PerformUturn = 0;
        if (Animator != null) Animator.ResetTrigger("Uturn");
    }

    void UpdateTurn()
    {
        if (PerformUturn > 0 && Clock.Now - PerformUturn > TurnClipTimeout && !IsAnimatorStateWithTagActive("Uturn")) TurnWithoutClip();
        bool isServed = !IsTurnPending && PerformUturn <= 0;
        bool steers = IsInState(StateNames.Attack) || EnableInputs && (IsInState(StateNames.NormalMovement) || IsInState(StateNames.Dash) || IsInState(StateNames.FlyMode));
        if (isServed || !steers || NoUturnTime > 0) lastStickPush = 0;
    }

    // Turns the hero if a landing, a ledge or a hit has cut off the clip of the turn. After a hit, he flinches first.
    void TurnWithoutClip()
    {
        bool isTakenBack = lastStickPush != 0 && !IsTurnPending;
        if (isTakenBack) CancelUturn();
        else if (!IsAnimatorStateWithTagActive("Hit")) FlipCharacter(false);
    }
}
