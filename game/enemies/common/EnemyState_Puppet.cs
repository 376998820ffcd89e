/// A script holds it: it does nothing by itself, and no stun takes it away.
public class EnemyState_Puppet : EnemyState
{
    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
