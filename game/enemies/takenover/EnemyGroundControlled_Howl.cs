/// The enemy howls, and wild ones within reach that can be tamed run along with it.
public class EnemyGroundControlled_Howl : EnemyState
{
    const string Clip = "Call_Allies";
    const float ClipStartDelay = 0.1f;                          // seconds until the clip has surely begun

    public float timeBeforeCallAllies = 1;                      // seconds
    public float reach = 80;                                    // units

    bool callAlliesDone;

    public override void Enter()
    {
        controller.AnimatorPlay(Clip);
        callAlliesDone = false;
        base.Enter();
    }

    public override void UpdateState()
    {
        if (timeSinceInState > ClipStartDelay && !IsPlaying(Clip))
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        if (!callAlliesDone && timeSinceInState > timeBeforeCallAllies && !SpecialRules.IsRuleActive(SpecialRules.RuleType.HowlNoCallAlliesRule)) CallAllies();
        base.UpdateState();
    }

    void CallAllies()
    {
        callAlliesDone = true;
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var each in manager.GetAllEnemies(copy: true))
        {
            if (!each.Get<AI2DController>().Is(out var enemy) || !enemy.canBecomeAlly || enemy.GetDistanceToTarget(Position) > reach) continue;
            enemy.SetAlly(controller);
            enemy.stateMachine.TransitionTo(StateNames.NormalMovement);
        }
    }

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
