/// Runs an enemy that a hero steers. This enemy is a copy: it has taken the place of the enemy that the hero mounted.
public abstract class ControlledStateMachine : EnemyGenericStateMachine
{
    public EnemyGroundControlledWaitControl waitControl = new();
    public EnemyGroundAttackState attack = new();
    public EnemyGroundLoopAttackState loopAttack = new();
    public EnemyGroundDefend defend = new();
    public EnemyGroundControlled_Howl howl = new();

    [NotStored] public EnemyGroundControlledTransition transition = new();
    [NotStored] public PlayerState_GodMode godMode = new();

    /// The hero who steers the enemy, or the last one who did.
    public PlayerControllerCustom playerController { get; set; }

    /// The hero pressed the button to get off while the enemy was busy; it lets the hero off as soon as it can.
    public bool IsLeavingRequested { get; set; }

    public bool HasRider => playerController != null && playerController.stateMachine.GetState(StateNames.Control) is PlayerState_ControlNPC control && control.IsSteering(controller);

    bool isLifeBarShown;

    /// Starts the ride with only this share of the enemy's life left.
    public void SetLifeRatio(float lifeRatio)
    {
        controller.HealthManager.SetLifeRatioTo(lifeRatio);
        isLifeBarShown = false;
    }

    /// Shows the enemy's life on its hero's panel. The first time, the bar jumps to the value, so that it doesn't look like damage.
    public void ShowLifeBar()
    {
        if (!controller.HealthManager.Is(out var health)) return;
        int panel = playerController.GetIdPlayerUI_ID();
        if (isLifeBarShown) PlayerUI.UpdateLifeBar(health.CurrentLifeRatio, panel, controller);
        else PlayerUI.UpdateLifeBarInstant(health.CurrentLifeRatio, panel, controller);
        isLifeBarShown = true;
    }

    /// Replaces what the enemy did by itself with states that obey the hero.
    protected void BuildSteeredTree(State home, State walk)
    {
        rootState.AddChildAndClear(home, StateNames.Base);
        rootState.GetState(StateNames.Grabbed)?.RemoveState();
        rootState.GetState(StateNames.Dead)?.RemoveState();
        rootState.AddChild(waitControl, [StateNames.WaitForControl, StateNames.Dead]);
        rootState.AddChild(waitForTrigger, StateNames.WaitForTrigger);
        rootState.AddChild(godMode, StateNames.GodMode);

        home.AddChild(transition, StateNames.TransitionControlled);
        home.AddChild(walk, [StateNames.NormalMovement, StateNames.AfterAttack]);
        home.AddChild(attack, StateNames.Attack);
        home.AddChild(defend, StateNames.Defend);
        home.AddChild(dash, StateNames.Dash);
        home.AddChild(thrown, StateNames.Thrown);
        home.AddChild(grabbed, StateNames.Grabbed);
        home.AddChild(loopAttack, StateNames.LoopAttack);
        home.AddChild(howl, StateNames.Howl);
        home.AddChild(fastRunTransition, StateNames.FastRunTransition);
    }

    public override void ResetStateMachine()
    {
        base.ResetStateMachine();
        InitStateMachine(StateNames.TransitionControlled);
    }

    /// Lets the hero off, and gives the player's input and panel back to the hero.
    public void ReleaseRider()
    {
        isLifeBarShown = false;
        if (!HasRider) return;
        var hero = playerController;
        int panel = hero.GetIdPlayerUI_ID();
        controller.EnableInputs = false;
        controller.playerIdInputs = -1;                         // from now on, the player's slot belongs to the hero again
        if (controller.playerAI != null) controller.playerAI.Activate(false);
        if (PlayerUI.Current.Is(out var hud)) hud.UpdateLastPortraitSprite(panel);
        PlayerUI.EnablePowerUpBar(true, panel);
        MobileSpecialInputHandler.SetSteeredKind(hero, ControllableType.None);
        if (hero.FightP.Is(out var fight) && fight.CurrentPowerUpRessourceRatio >= 1 && !PlayerNetSpawner.IsFriend(hero)) PlayerUI.FullManaFx(panel, controller);
        EventManager.SendMessage(controller, CustomMessage.EndOfControlNPC);
        EventManager.SendMessage(hero, CustomMessage.PlayerUnspawned);
        hero.TakeMarkersBackFrom(controller);
        controller.TransferBonusToOtherController(hero, true);
        loopAttack.ResetAngle();
    }

    /// Call it before the enemy goes back to the pool.
    public void RemoveRider()
    {
        ReleaseRider();
        (playerController, overrideFirstState) = (null, null);
    }

    /// Lets the hero off, however the enemy disappears.
    public override void OnDisabled()
    {
        base.OnDisabled();
        ReleaseRider();
    }
}
