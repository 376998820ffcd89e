/// A hero rides this enemy, and the hero's panel shows the enemy's face and life.
/// The ride goes on through a stun and while somebody grabs the enemy.
public abstract class EnemyControlledBaseState : EnemyState
{
    public float animatorSpeed = 1, walkAnimationSpeed = 1;
    public bool canPerformUturn = true;

    bool nextStateIsStun, nextStateIsGodMode, wasPushingGodModeButtons;

    protected ControlledStateMachine Machine => (ControlledStateMachine)StateMachine;

    public override void Init()
    {
        base.Init();
        controller.CanPerformUturn = canPerformUturn;
        (nextStateIsStun, nextStateIsGodMode) = (false, false);
    }

    /// Does nothing without a hero.
    public override void Enter()
    {
        if (!Machine.HasRider) return;
        int panel = Machine.playerController.GetIdPlayerUI_ID();
        PlayerUI.NotFullManaFx(panel);
        PlayerUI.UpdatePortraitSprite(controller.UIspritePortrait, panel, false);
        PlayerUI.EnablePowerUpBar(false, panel);
        controller.SetAnimatorSpeed(animatorSpeed);
        Show("WalkAnimationSpeed", walkAnimationSpeed);
        controller.IsGrounded = true;
        controller.CheckGroundCheckOnce();
        wasPushingGodModeButtons = true;
        Machine.IsLeavingRequested = false;
        base.Enter();
    }

    public override void UpdateState()
    {
        base.UpdateState();
        if (!isActive || !Machine.HasRider) return;
        if (WantsGodMode())
        {
            GoTo(StateNames.GodMode);
            return;
        }
        if (!controller.IsIn(StateNames.NormalMovement) && !controller.IsIn(StateNames.TransitionControlled) && controller.EnableInputs && EnemySteeredState.WantsToLeave(controller)) Machine.IsLeavingRequested = true;
        Machine.ShowLifeBar();
        if (!canPerformUturn) controller.CanPerformUturn = false;
    }

    // Whether the player asks for the god mode. The buttons must be released before they count again.
    bool WantsGodMode()
    {
        if (PauseManager.IsTimePaused || GlobalParam.GlobalSettingsInfo is not { godModeEnabled: true } || controller.PlayerInput is not { } player) return false;
        bool pushes = player.Held(ActionId.RightStickClick) && player.Held(ActionId.Select);
        if (wasPushingGodModeButtons) wasPushingGodModeButtons = pushes;
        else return pushes;
        return false;
    }

    public override void FixedUpdateState()
    {
        if (Machine.HasRider) base.FixedUpdateState();
        else if (!controller.Hidden) GoTo(StateNames.WaitForControl);       // a script or another object has switched it on without a hero
    }

    /// This may be called several times for one change of state, or for one that never happens, so it only remembers what may come next.
    public override bool CanExitState(string nextStateTag)
    {
        nextStateIsStun = nextStateTag is StateNames.Stun or StateNames.Grabbed;
        nextStateIsGodMode = nextStateTag == StateNames.GodMode;
        return base.CanExitState(nextStateTag);
    }

    public override void Exit()
    {
        if (!nextStateIsStun && !nextStateIsGodMode) Machine.ReleaseRider();
        (nextStateIsStun, nextStateIsGodMode) = (false, false);
        base.Exit();
    }
}
