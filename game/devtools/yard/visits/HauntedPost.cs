/// Turns a hero who comes near into a ghost for a moment. The ghost flies around a friend, and then becomes the hero again.
public class HauntedPost : Behaviour
{
    public float reach = 2;                             // units
    public float hitEvery = 0.6f, cooldown = 4;         // seconds

    Routine haunt;

    public override void OnFrame()
    {
        if (!haunt.IsRunning && PlayerNetSpawner.SpawnedPlayers.Count > 1 && YardGuide.HeroNear(Transform, reach).Is(out var hero)) haunt = Run(Haunt(hero));
    }

    IEnumerator<Wait> Haunt(Custom2DController hero)
    {
        hero.RigidB2D.Velocity = Vector2.Zero;          // a ghost has no ground under him that would stop him
        hero.stateMachine.TransitionTo(StateNames.GhostMode);
        while (IsGhost(hero))
        {
            yield return Wait.Seconds(hitEvery);
            if (!IsGhost(hero)) break;
            object hitsLeft = null;
            hero.stateMachine.SendMessageToStateMachineRef(PlayerStateMachineMessage.GhostHit, ref hitsLeft);
            if (hitsLeft is 0) hero.Resurect();
        }
        yield return Wait.Seconds(cooldown);
    }

    static bool IsGhost(Custom2DController hero) => hero != null && hero.Object.Active && hero.stateMachine.IsStateActive(StateNames.GhostMode);
}
