/// What every state of a hero has at hand.
public abstract class PlayerState : State
{
    protected PlayerStateMachine_Generic playerStatemachine;
    protected PlayerControllerCustom controller;

    public override void Init()
    {
        playerStatemachine = (PlayerStateMachine_Generic)StateMachine;
        controller = playerStatemachine.controller;
        base.Init();
    }

    /// What a hero can stand on: the ground of its layer, and what carries heroes alone.
    protected LayerMask LayerGround => LayerMask.Of(controller.groundLayer, Layers.OnlyPlayerGround);

    protected InputHandler Inputs => controller.inputHandler;

    protected bool IsPressed(InputType type) => Inputs.GetInputValue(type, DisabledType.none);

    protected bool Is(string state) => playerStatemachine.IsStateActive(state);

    protected static bool IsRule(SpecialRules.RuleType rule) => SpecialRules.IsRuleActive(rule);

    protected void GoTo(string state, object param = null) => playerStatemachine.TransitionTo(state, param);

    /// Towards a point, as the sign of a stick.
    protected float SideOf(float x) => Sign(x - controller.GetPosition().X);

    /// Answers whether an attack was asked for, allowed or not.
    protected bool TryAttack()
    {
        if (controller.FightP is not { } fight || fight == null) return false;
        if (IsPressed(InputType.attack)) fight.PerformAttack(false, false, false);
        else if (fight.CanPerformHeavyAttack()) fight.PerformAttack(false, true, false);
        else return false;
        return true;
    }

    /// A jump away from the wall. No turn may spoil it.
    protected void JumpOffWall(float direction)
    {
        controller.JumpWallDirection = direction;
        SaveManager.GetSavedData().savedGameValues.IncreaseWallJumpCount(controller);
        controller.NoCanFlipTime = 0.25f;
        controller.NoUturnTime = 0.5f;
        bool glides = controller.underworldSoul != null && controller.underworldSoul.gliding;
        controller.PerformJump(2, glides ? 0 : 2, Quaternion.Identity, false);
        controller.wallJumpDoneSinceLastGrounded = true;
    }
}
