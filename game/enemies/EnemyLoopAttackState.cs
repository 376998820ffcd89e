/// A state in which an enemy keeps an attack up for some seconds. No stun ends it.
public abstract class EnemyLoopAttackState : EnemyStrikeState
{
    protected const float Fade = 0.15f;                         // seconds from one clip to the next

    public float minDuration = 2.5f, maxDuration = 5;           // seconds
    public SceneObject goToActivateDuringLoop;                  // shown during the attack, such as a flame or a trail
    public float timeBeforeActivation = 1;                      // seconds of the clip until it is shown

    protected float totalDuration;                              // seconds
    protected bool startedOutAnim;

    bool startedGoToActivate;
    float timeSinceEnter;                                       // seconds since the clip `EnterLoopAttack` began

    public override void Init()
    {
        base.Init();
        Switch(goToActivateDuringLoop, false);
    }

    public override void Enter()
    {
        (timeSinceEnter, startedGoToActivate, startedAttackAnim, startedOutAnim) = (0, false, false, false);
        controller.StandStill();
        controller.CanChooseToMove = false;
        Fight.ChooseLoopAttack();
        controller.AnimatorCrossFade("EnterLoopAttack", Fade);
        SaveMovementRatios();
        SetMovementRatios(0);
        totalDuration = Dice.Shared.Float(minDuration, maxDuration);
        if (Attack.removeCharacterCollider) controller.RevertCharacterCollision();
        base.Enter();
    }

    /// Call it in each frame, once the clip has begun.
    protected void UpdateLoop()
    {
        FollowMovementCurves();
        if (goToActivateDuringLoop == null || startedGoToActivate || startedOutAnim || timeSinceEnter <= timeBeforeActivation) timeSinceEnter += Clock.Delta;
        else Activate();
    }

    protected virtual void Activate() => goToActivateDuringLoop.Active = startedGoToActivate = true;

    protected void EndLoop()
    {
        startedOutAnim = true;
        Switch(goToActivateDuringLoop, false);
        controller.AnimatorCrossFade("ExitLoopAttack", Fade);
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);

    public override void Exit()
    {
        controller.CanChooseToMove = true;
        SetMovementRatios(1);
        if (Attack.removeCharacterCollider) controller.EnableCharacterColliderWhenPossible();
        if (IsPlayingTag("Attack")) controller.AnimatorCrossFade("Idle", Fade);
        Switch(goToActivateDuringLoop, false);
        Fight.AttackColliderOff();
        base.Exit();
    }
}
