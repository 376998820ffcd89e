/// Runs the states of a hero, or of a form that a hero takes. The tree contains the states that all of them share.
public class PlayerStateMachine_Generic : StateMachine
{
    public new PlayerControllerCustom controller;

    public PlayerState_WalkRun walkRun = new();
    public PlayerState_Slide slide = new();
    public PlayerState_Transformation transformation = new();
    public PlayerState_Stun stun = new();
    public PlayerState_GhostMode ghostMode = new();
    public PlayerState_Thrown thrown = new();
    public PlayerState_Grabbed grabbed = new();

    [NotStored] public PlayerState_BaseState baseState = new();
    [NotStored] public PlayerState_NormalBehaviorState normalBehavior = new();
    [NotStored] public PlayerState_FastRunTransition fastRunTransition = new();
    [NotStored] public PlayerState_DisableTemporarily disableTemporarily = new();
    [NotStored] public PlayerState_Trapped trapped = new();
    [NotStored] public PlayerState_Puppet puppetMode = new();
    [NotStored] public PlayerState_SlowMoHit slowMoHit = new();
    [NotStored] public PlayerState_LD_Specific ld_Spec = new();         // only in the tree if the hero's template has a `VaultStateHolder`
    [NotStored] public PlayerState_Dead dead = new();
    [NotStored] public State_Hide hide = new();
    [NotStored] public PlayerState_GodMode godMode = new();

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (controller == null) controller = Get<PlayerControllerCustom>();
        rootState.AddChild(baseState, StateNames.Base);
        rootState.AddChild(dead, StateNames.Dead);
        rootState.AddChild(ghostMode, StateNames.GhostMode);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        rootState.AddChild(grabbed, StateNames.Grabbed);
        rootState.AddChild(hide, StateNames.Hide);
        rootState.AddChild(godMode, StateNames.GodMode);
        disableTemporarily.AddChild(stun, StateNames.Stun);
        disableTemporarily.AddChild(trapped, StateNames.Trapped);
        baseState.AddChild(normalBehavior, StateNames.NormalBehavior);
        baseState.AddChild(transformation, StateNames.Transform);
        baseState.AddChild(thrown, StateNames.Thrown);
        baseState.AddChild(puppetMode, StateNames.Puppet);
        baseState.AddChild(slowMoHit, StateNames.SlowMoHit);
        normalBehavior.AddChild(fastRunTransition, StateNames.FastRunTransition);
        normalBehavior.AddChild(walkRun, StateNames.NormalMovement);
        normalBehavior.AddChild(slide, StateNames.Slide);
    }

    /// Keeps only a few states in the tree, for forms that can't be held, thrown, hidden or led about.
    protected void KeepOnlyBasicStates(PlayerState home)
    {
        rootState.ClearChilds();
        rootState.AddChildAndClear(home, StateNames.Base);
        rootState.AddChild(dead, StateNames.Dead);
        rootState.AddChild(ghostMode, StateNames.GhostMode);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        rootState.AddChild(godMode, StateNames.GodMode);
        home.AddChild(normalBehavior, StateNames.NormalBehavior);
    }
}
