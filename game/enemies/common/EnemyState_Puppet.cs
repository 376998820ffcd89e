/// A script or the ice holds it: it does nothing by itself, and no stun takes it away.
public class EnemyState_Puppet : EnemyState
{
    public override bool CanExitState(string nextStateTag) => nextStateTag is not (StateNames.Stun or StateNames.Defend) && base.CanExitState(nextStateTag);
}
