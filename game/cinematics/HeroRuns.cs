/// How cinematics bring the heroes together and let them run to a place.
static class HeroRuns
{
    static readonly List<(Custom2DController Hero, FastRunTransitionParam Order)> sent = new();     // heroes sent somewhere since the cinematic began

    /// Brings the other heroes to the one who went ahead.
    public static void GatherAt(Custom2DController first)
    {
        var soul = first.PlayerController.Is(out var hero) && hero.underworldSoul != null ? hero.underworldSoul.Object : null;
        GlobalGameplayManager.TeleportAllPlayerTo(soul != null ? soul : first.Object, false, first.Object, Vector3.Zero, first.Transform);
    }

    /// Lets all heroes run to a place, where they stand side by side.
    public static void Send(Vector2 goal, float apart, float speed = 1, float facing = 0)
    {
        var heroes = PlayerNetSpawner.SpawnedPlayers.ToArray();
        for (int i = 0; i < heroes.Length; i++) Send(heroes[i], goal + new Vector2(apart * i, 0), speed, facing);
    }

    public static void Send(Custom2DController hero, Vector2 goal, float speed, float facing)
    {
        if (hero == null) return;
        var order = new FastRunTransitionParam { target = goal, speedRatio = speed, tolerance = 1, directionAtEnd = facing };
        Forget(hero);
        if (CinematicManager.isInCinematic) sent.Add((hero, order));
        hero.stateMachine.TransitionTo(StateNames.FastRunTransition, order);
    }

    /// Puts a hero at this place at once.
    public static void PlaceAt(Custom2DController hero, Vector2 goal)
    {
        Forget(hero);
        hero.SetPosition(goal.WithZ(0));
    }

    /// Call it at the end of a cinematic. Heroes who haven't reached their goal, perhaps because of a wall, are put there at once.
    public static void PlaceStragglers()
    {
        foreach (var (hero, order) in sent.ToArray())
        {
            if (order.hasArrived || hero == null || !hero.IsOnAndActive || hero.IsDead) continue;
            MovementUtility.ShowTeleport(hero);
            PlaceAt(hero, order.target);
            MovementUtility.ShowTeleport(hero);
            if (hero.stateMachine.IsStateActive(StateNames.FastRunTransition)) hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        }
        sent.Clear();
    }

    static void Forget(Custom2DController hero) => sent.RemoveAll(each => each.Hero == hero);
}
