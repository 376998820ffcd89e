/// How a hero moved when another took his place. There is one record: each swap writes over the last.
public class ChangePlayerData
{
    public static readonly ChangePlayerData data = new();

    public Vector2 velocity;
    public int availableJumps, availableAirDash;
    public float spriteDirection;
    public CornerTrigger cornerTrigger;         // the corner that the hero hung on
    public Vector2 soulPos;                     // place of the hero's light in the Underworld; (0, 0) if he had none
    public float soulGlideRatio, soulGlideSpeedRatio;
    public Vector2 slideLastForce;
    public Vector2 lastFlyModeObjPos;           // where the hero left his flying cloud; (0, 0) if he was still flying
    public Vector2 lastPos;

    static bool IsSoulMode => SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode);
    static bool AllFly => SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode);

    /// Returns null unless the hero hangs on a corner.
    public static PlayerState_GrabCorner CornerStateOf(PlayerControllerCustom hero) =>
        hero.stateMachine.IsStateActive(StateNames.GrabCorner) ? hero.stateMachine.GetState(StateNames.GrabCorner) as PlayerState_GrabCorner : null;

    static PlayerState_Slide SlideOf(PlayerControllerCustom hero) => hero.stateMachine.GetState(StateNames.Slide) as PlayerState_Slide;

    public static ChangePlayerData GetTransferData(PlayerControllerCustom controller)
    {
        (data.lastPos, data.velocity, data.spriteDirection) = (controller.GetRigidPosition(), controller.RigidB2D.Velocity, controller.GetSpriteDirection());
        (data.availableJumps, data.availableAirDash) = (controller.AvailableJumps, controller.AvailableAirDash);
        data.cornerTrigger = CornerStateOf(controller)?.GetCornerComponentToAdd();
        data.slideLastForce = SlideOf(controller)?.slideLastForceTransfert ?? Vector2.Zero;
        (data.soulPos, data.soulGlideRatio, data.soulGlideSpeedRatio) =
            IsSoulMode && controller.underworldSoul.Is(out var soul) ? (soul.Transform.Position.Flat(), soul.glidingRatio, soul.glideOutSpeedRatio) : default;
        data.lastFlyModeObjPos = AllFly && HasLeftHisCloud(controller) && controller.GetFlyModeObject().Is(out var cloud) ? cloud.Transform.Position.Flat() : Vector2.Zero;
        return data;
    }

    static bool HasLeftHisCloud(PlayerControllerCustom hero) =>
        hero.IsGrounded && !hero.stateMachine.IsStateActive(StateNames.FlyMode) && hero.stateMachine.previousState?.tags.Contains(StateNames.FlyMode) != true;

    public static void SetTransferData(PlayerControllerCustom controller, ChangePlayerData data)
    {
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule)) controller.RigidB2D.Velocity = data.velocity;
        controller.AvailableJumps = Math.Clamp(data.availableJumps, 0, Math.Max(controller.maxPossibleJumps - 1, 0));
        controller.AvailableAirDash = Math.Clamp(data.availableAirDash, 0, controller.maxAirDashPerJump);
        if (data.spriteDirection != controller.GetSpriteDirection()) controller.FlipCharacter(true);
        if (data.cornerTrigger != null && controller.cornerTriggerCheck != null) data.cornerTrigger.AddPlayer(controller.cornerTriggerCheck.Get<Collider>());
        if (SlideOf(controller) is { } slide) slide.slideLastForce = data.slideLastForce;
        if (IsSoulMode && !Same(data.soulPos, Vector2.Zero)) WhenSoulExists(controller, soul =>
        {
            controller.TeleportSoulPlayerTo(data.soulPos, data.lastPos);
            if (data.soulGlideRatio > 0) soul.ForceGlideAtRatio(data.soulGlideRatio, data.soulGlideSpeedRatio);
        });
        if (AllFly && !Same(data.lastFlyModeObjPos, Vector2.Zero) && controller.onSpawnPlayer != null) controller.onSpawnPlayer.lastFlyModeObjPos = data.lastFlyModeObjPos;
    }

    public static void TransferGlideSoulTo(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        if (from == null || to == null || !IsSoulMode || !from.underworldSoul.Is(out var gliding) || gliding.glidingRatio <= 0 && gliding.glideOutSpeedRatio <= 0) return;
        WhenSoulExists(to, soul => soul.ForceGlideAtRatio(gliding.glidingRatio, gliding.glideOutSpeedRatio));
    }

    // Stops waiting if the hero goes.
    static void WhenSoulExists(PlayerControllerCustom hero, Action<SoulReferences> act) =>
        TavikUtility.RunWhenTrue(hero, () => act(hero.underworldSoul), () => hero.underworldSoul != null);
}
