/// A bomb that was beaten by blows dies with the usual clip first; one that has swollen for long enough bursts at once.
public class ExplosiveDeadState : EnemyGroundDead
{
    protected override string Clip => ((ExplosiveStateMachine)StateMachine).baseExplo.HasGoneOff ? "Explosion" : base.Clip;
}
