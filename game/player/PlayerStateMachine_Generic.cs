/// Runs a hero, or a form that a hero takes. The tree holds what all of them share.
// later: dead and ghost, stun and trapped, god mode, grabbed, transform, thrown, slow-motion hits and slides.
public class PlayerStateMachine_Generic : StateMachine
{
    public new PlayerControllerCustom controller;

    public PlayerState_WalkRun walkRun = new();

    [Runtime] public PlayerState_BaseState baseState = new();
    [Runtime] public PlayerState_NormalBehaviorState normalBehavior = new();
    [Runtime] public PlayerState_FastRunTransition fastRunTransition = new();
    [Runtime] public PlayerState_DisableTemporarily disableTemporarily = new();
    [Runtime] public PlayerState_Puppet puppetMode = new();
    [Runtime] public State_Hide hide = new();

    public override void DoItOnlyOnce()
    {
        base.DoItOnlyOnce();
        if (controller == null) controller = Get<PlayerControllerCustom>();
        rootState.AddChild(baseState, StateNames.Base);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        rootState.AddChild(hide, StateNames.Hide);
        baseState.AddChild(normalBehavior, StateNames.NormalBehavior);
        baseState.AddChild(puppetMode, StateNames.Puppet);
        normalBehavior.AddChild(fastRunTransition, StateNames.FastRunTransition);
        normalBehavior.AddChild(walkRun, StateNames.NormalMovement);
    }

    /// For forms that nobody can hold, throw, hide or lead about.
    protected void KeepLittle()
    {
        rootState.ClearChilds();
        rootState.AddChildAndClear(baseState, StateNames.Base);
        rootState.AddChild(disableTemporarily, StateNames.DisableTemporarily);
        baseState.AddChild(normalBehavior, StateNames.NormalBehavior);
    }
}
