/// A strike during which a boss shows other clips than usual.
public abstract class DisguisedStrikeState : EnemyStrikeState
{
    public class OverrideAnim
    {
        public Clip animToOverride, newAnim;
    }

    protected void OverrideAnims(OverrideAnim[] clips)
    {
        foreach (var each in clips ?? []) controller.OverrideAnimation(each.animToOverride, each.newAnim);
    }

    protected void RevertAnims(OverrideAnim[] clips)
    {
        foreach (var each in clips ?? [])
            if (each.animToOverride != null) controller.ReinitOverrideAnim(each.animToOverride);
    }

    /// A stun can't interrupt this strike.
    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
