/// A script holds the enemy, or it is frozen: it does nothing by itself, and no stun ends this state.
public class EnemyState_Puppet : EnemyState
{
    public override bool CanExitState(string nextStateTag) => nextStateTag is not (StateNames.Stun or StateNames.Defend) && base.CanExitState(nextStateTag);
}
