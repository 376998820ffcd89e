/// A level or a script controls the hero, until it gives him back to his player or he dies.
public class PlayerState_Puppet : PlayerState
{
    const float PoseTimeout = 0.5f;             // seconds to wait until the pose begins

    /// Plays an animation of the hero, or only a share of it, and gives him back to his player.
    public static IEnumerator<Wait> Show(Custom2DController hero, string pose, float share = 1)
    {
        bool IsThere() => hero != null && hero.Object.ActiveInHierarchy && !hero.IsDead;
        hero.stateMachine.TransitionTo(StateNames.Puppet);
        hero.AnimatorPlay(pose);
        for (float waited = 0; waited < PoseTimeout && IsThere() && !hero.IsAnimatorStateWithNameActive(pose); waited += Clock.Delta) yield return Wait.NextFrame;
        while (IsThere() && hero.IsAnimatorStateWithNameActive(pose) && hero.GetAnimatorStateTime(modulo: false) < share) yield return Wait.NextFrame;
        if (IsThere()) hero.ResetBehavior(false, true, false);
    }

    public override void Enter()
    {
        controller.BlockInputs(this);
        base.Enter();
    }

    public override void Exit()
    {
        controller.UnblockInputs(this);
        base.Exit();
    }

    public override bool CanExitState(string nextStateTag) =>
        nextStateTag is StateNames.NormalMovement or StateNames.Dead && base.CanExitState(nextStateTag);
}
