/// Beaten by blows it holds its breath first; else it has swollen for long enough.
public class ExplosiveDeadState : EnemyGroundDead
{
    protected override string Clip => ((ExplosiveStateMachine)StateMachine).baseExplo.HasGoneOff ? "Explosion" : base.Clip;
}
