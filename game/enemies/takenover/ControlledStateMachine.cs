/// Runs an enemy that a hero steers. Its twin in the level has fought by itself.
public abstract class ControlledStateMachine : EnemyGenericStateMachine
{
    public EnemyGroundControlledWaitControl waitControl = new();
    public EnemyGroundAttackState attack = new();
    public EnemyGroundLoopAttackState loopAttack = new();
    public EnemyGroundDefend defend = new();
    public EnemyGroundControlled_Howl howl = new();

    [Runtime] public EnemyGroundControlledTransition transition = new();
    [Runtime] public PlayerState_GodMode godMode = new();

    /// The hero who steers it, or did so last.
    public PlayerControllerCustom playerController { get; set; }

    /// He wanted to get off while it was busy with something else, and does so right after it.
    public bool IsAskedToStop { get; set; }

    public bool HasRider => playerController != null && playerController.stateMachine.GetState(StateNames.Control) is PlayerState_ControlNPC control && control.Steers(controller);

    bool isLifeShown;

    /// It is tired already: so much is left of its life.
    public void BeginWith(float lifeRatio)
    {
        controller.HealthManager.SetLifeRatioTo(lifeRatio);
        isLifeShown = false;
    }

    /// On its hero's panel. It comes there from one moment to the next: nobody was hurt.
    public void ShowLife()
    {
        if (!controller.HealthManager.Is(out var health)) return;
        int panel = playerController.GetIdPlayerUI_ID();
        if (isLifeShown) PlayerUI.UpdateLifeBar(health.CurrentLifeRatio, panel, controller);
        else PlayerUI.UpdateLifeBarInstant(health.CurrentLifeRatio, panel, controller);
        isLifeShown = true;
    }

    /// Takes the place of all that it did by itself.
    protected void ObeyIn(State home, State walk)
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

    /// Gives his player back to the hero, with all that hangs on them.
    public void LetRiderOut()
    {
        isLifeShown = false;
        if (!HasRider) return;
        var hero = playerController;
        int panel = hero.GetIdPlayerUI_ID();
        controller.EnableInputs = false;
        controller.playerIdInputs = -1;                         // from now on the slot is the hero's
        if (controller.playerAI != null) controller.playerAI.Activate(false);
        if (PlayerUI.Current.Is(out var hud)) hud.UpdateLastPortraitSprite(panel);
        PlayerUI.EnablePowerUpBar(true, panel);
        MobileSpecialInputHandler.Steer(hero, ControllableType.None);
        if (hero.FightP.Is(out var fight) && fight.CurrentPowerUpRessourceRatio >= 1) PlayerUI.FullManaFx(panel, controller);
        EventManager.SendMessage(controller, CustomMessage.EndOfControlNPC);
        EventManager.SendMessage(hero, CustomMessage.PlayerUnspawned);
        hero.TakeSignsFrom(controller);
        controller.TransferBonusToOtherController(hero, true);
        loopAttack.ResetAngle();
    }

    /// Before it goes back to the pool.
    public void ForgetRider()
    {
        LetRiderOut();
        (playerController, overrideFirstState) = (null, null);
    }

    /// However it goes, nobody goes with it.
    public override void OnDisabled()
    {
        base.OnDisabled();
        LetRiderOut();
    }
}
