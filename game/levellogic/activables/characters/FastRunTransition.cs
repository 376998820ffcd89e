/// A passage: heroes who enter it run to the other side by themselves. When activated, it sends all heroes to one side.
public class FastRunTransition : Activable, IChecked
{
    const float ArrivalDistanceAfterEntry = 0.1f, ArrivalDistance = 1; // units from the goal within which a hero has arrived: after entering the passage, and after being sent by an activation

    public Transform leftTarget, rightTarget;
    public float speedRatio = 1;
    public float directionAtEnd = 1;                // only its sign counts

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (leftTarget == null && rightTarget == null) yield return new(nameof(rightTarget), "is empty, and so is leftTarget: say where heroes run to");
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)) return;
        var goal = hero.GetPosition().X > Transform.Position.X ? leftTarget : rightTarget;
        if (goal != null) SendHeroTo(hero, goal, ArrivalDistanceAfterEntry, Sign(directionAtEnd));
    }

    public override void Activate()
    {
        var goal = leftTarget != null ? leftTarget : rightTarget;
        if (goal == null) return;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers.ToArray())
            if (hero != null) SendHeroTo(hero, goal, ArrivalDistance, 0);
    }

    void SendHeroTo(Custom2DController hero, Transform goal, float tolerance, float facing) => hero.stateMachine.TransitionTo(StateNames.FastRunTransition,
        new FastRunTransitionParam { target = goal.Position.Flat(), speedRatio = speedRatio, tolerance = tolerance, directionAtEnd = facing });
}
