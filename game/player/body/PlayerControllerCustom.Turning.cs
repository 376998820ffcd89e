// He ends up looking the way of the last push, however short it was and whatever became of the clip that should have turned him.
public partial class PlayerControllerCustom
{
    const float TurnClipIsDue = 0.05f;                          // seconds after which it should play

    float lastPush;                                             // of the stick, sideways; 0 once he looks that way

    /// The last push was to his back.
    bool OwesTurn => lastPush * GetSpriteDirection() < 0;

    bool IsUpsideDown => SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule) && WalkOnRoof();

    /// Under the roof his right is the player's left.
    public float AsHeStands(float horizontal) => IsUpsideDown && !GlobalGameParam.singleton.inversedInputInInvGrav ? -horizontal : horizontal;

    /// Each step of a blow or a dash: he turns when it is over.
    public void NotePush(float horizontal)
    {
        if (MathF.Abs(horizontal) > minHorizontalChangeSide) lastPush = horizontal;
        else if (horizontal * lastPush < 0) lastPush = 0;
    }

    /// Each step of a hero who is free to turn.
    public void TurnToward(float horizontal)
    {
        NotePush(horizontal);
        MeshDirectionChoose(horizontal != 0 ? horizontal : lastPush, false, false, 1, true);
    }

    /// A blow or a dash doesn't wait for the clip.
    public void MakeOwedTurn()
    {
        if (OwesTurn) FlipCharacter(false);
        lastPush = 0;
        CancelUturn();
    }

    /// Turns at once; the walls are felt for again when the body has arrived.
    public override void FlipCharacter(bool force)
    {
        base.FlipCharacter(force);
        CancelUturn();
        if (force) lastPush = 0;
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
        if (PerformUturn > 0 && Clock.Now - PerformUturn > TurnClipIsDue && !IsAnimatorStateWithTagActive("Uturn")) TurnWithoutClip();
        bool isServed = !OwesTurn && PerformUturn <= 0;
        bool steers = Is(StateNames.Attack) || EnableInputs && (Is(StateNames.NormalMovement) || Is(StateNames.Dash) || Is(StateNames.FlyMode));
        if (isServed || !steers || NoUturnTime > 0) lastPush = 0;
    }

    // A landing, a ledge or a wound has cut it off. A flinch plays to its end first.
    void TurnWithoutClip()
    {
        bool isTakenBack = lastPush != 0 && !OwesTurn;
        if (isTakenBack) CancelUturn();
        else if (!IsAnimatorStateWithTagActive("Hit")) FlipCharacter(false);
    }
}
