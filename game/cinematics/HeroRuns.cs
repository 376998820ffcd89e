/// How cinematics bring the heroes together and let them run to a place.
static class HeroRuns
{
    /// The others come to the one who went ahead.
    public static void GatherAt(Custom2DController first)
    {
        var soul = first.PlayerController.Is(out var hero) && hero.underworldSoul != null ? hero.underworldSoul.Object : null;
        GlobalGameplayManager.TeleportAllPlayerTo(soul != null ? soul : first.Object, false, first.Object, Vector3.Zero, first.Transform);
    }

    /// All of them, side by side.
    public static void Send(Vector2 goal, float apart, float speed = 1, float facing = 0)
    {
        var heroes = PlayerNetSpawner.SpawnedPlayers.ToArray();
        for (int i = 0; i < heroes.Length; i++) Send(heroes[i], goal + new Vector2(apart * i, 0), speed, facing);
    }

    public static void Send(Custom2DController hero, Vector2 goal, float speed, float facing)
    {
        if (hero != null) hero.stateMachine.TransitionTo(StateNames.FastRunTransition, new FastRunTransitionParam { target = goal, speedRatio = speed, tolerance = 1, directionAtEnd = facing });
    }
}
