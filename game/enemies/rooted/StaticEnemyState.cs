/// The base of a rooted enemy's states.
public abstract class StaticEnemyState : EnemyState
{
    protected StaticEnemyStateMachine Machine { get; private set; }

    public override void Init()
    {
        base.Init();
        Machine = (StaticEnemyStateMachine)StateMachine;
    }

    protected void FaceHero()
    {
        if (controller.ClosestHero.Is(out var hero)) TurnTo(PlaceOf(hero).X);
    }

    protected void SetTrigger(string trigger)
    {
        if (controller.Animator != null) controller.Animator.SetTrigger(trigger);
    }

    protected void ResetTrigger(string trigger)
    {
        if (controller.Animator != null) controller.Animator.ResetTrigger(trigger);
    }
}
