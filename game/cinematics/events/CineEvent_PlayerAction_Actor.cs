/// Lets the heroes do something: run to a place, play a motion, die, or go into another state.
public class CineEvent_PlayerAction_Actor : CutsceneEvent
{
    public Cinematic_PlayerAction cinematic_PlayerAction;       // by default, the one on its own object

    Cinematic_PlayerAction Order => cinematic_PlayerAction != null ? cinematic_PlayerAction : Get<Cinematic_PlayerAction>();

    public override void Trigger() => Do(wasLeftOut: false);

    /// When the scene is skipped, heroes are put where they would have run to, and animations that would be over by then are left out.
    public override void TriggerWhenSkipped() => Do(wasLeftOut: true);

    void Do(bool wasLeftOut)
    {
        if (!Order.Is(out var order)) return;
        var heroes = PlayerNetSpawner.SpawnedPlayers.ToArray();
        if (order.actionType == Cinematic_PlayerAction.PlayerActionType.Movement)
        {
            Move(order, heroes, order.teleport || wasLeftOut);
            return;
        }
        foreach (var hero in heroes)
            if (order.AppliesTo(hero)) Do(order, hero, wasLeftOut);
    }

    static void Do(Cinematic_PlayerAction order, Custom2DController hero, bool wasLeftOut)
    {
        switch (order.actionType)
        {
            case Cinematic_PlayerAction.PlayerActionType.Kill: hero.Death(null); break;
            case Cinematic_PlayerAction.PlayerActionType.TransitionToState: hero.stateMachine.TransitionTo(order.state); break;
            case Cinematic_PlayerAction.PlayerActionType.Animation when wasLeftOut: break;
            case Cinematic_PlayerAction.PlayerActionType.Animation when order.animationBlend > 0: hero.AnimatorCrossFade(order.animationStateNameToPlay, order.animationBlend); break;
            case Cinematic_PlayerAction.PlayerActionType.Animation: hero.AnimatorPlay(order.animationStateNameToPlay); break;
        }
    }

    static void Move(Cinematic_PlayerAction order, Custom2DController[] heroes, bool atOnce)
    {
        if (order.target == null) return;
        var goal = order.target.Position.Flat();
        foreach (var hero in heroes)
        {
            if (!order.MayMove(hero)) continue;
            if (atOnce) HeroRuns.PlaceAt(hero, goal);
            else Run(order, hero, goal);
            goal += order.offsetToApplyPerPlayer;
        }
    }

    // The heroes set out together, once none of them is transformed.
    static void Run(Cinematic_PlayerAction order, Custom2DController hero, Vector2 goal)
    {
        if (hero.isTransformation) hero.ResetBehavior(true, true, true);
        TavikUtility.RunWhenTrue(hero, () => HeroRuns.Send(hero, goal, order.speed, order.directionAtEnd), CinematicZoneTrigger.CanStartMovingPlayers);
    }
}
