/// Where heroes last stood safely. If all heroes on screen keep climbing, flying or hanging, a hero who joins them appears at such a place.
public static class LastSafePlaces
{
    public const float Patience = 1.5f;                         // seconds to wait for a friend to land

    static readonly Dictionary<int, Vector2> places = new();    // by player

    public static void Remember(Custom2DController hero)
    {
        if (hero != null && hero.IsOnSafePlace(false, false)) places[hero.playerIdInputs] = hero.GetTransformPosition().Flat();
    }

    /// The last safe place of a hero on screen, if it is still visible and harmless; else the nearest ground in that hero's sight.
    public static Vector2? FindOnScreen(Custom2DController except = null)
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero == except || hero.IsDead || !PlayerCamera.IsInCamera(hero.GetTransformPosition())) continue;
            // where the camera forces everybody on, the last safe place would soon be off screen
            if (!PlayerCamera.KillsOffScreen && places.TryGetValue(hero.playerIdInputs, out var place) && Footing.HasSafeGroundBelow(place, out var ground) && IsInCamera(ground)) return ground;
            var here = hero.GetRigidPosition();
            var near = Footing.NearestGround(here);
            if (!Same(near, here) && IsInCamera(near) && !Physics.LineCast(here + Footing.Up, near + Footing.Up, LayerMask.Of(Layers.Ground), out _, triggers: false)) return near;
        }
        return null;
    }

    /// The ground on screen that is nearest to a soul waiting to be revived.
    public static Vector2? FindBesideSoul()
    {
        foreach (var light in PlayerNetSpawner.DeadSouls)
            if (light.CanBeRevived && light.Transform.Position.Flat() is var here && Footing.NearestGround(here) is var near && !Same(near, here) && IsInCamera(near)) return near;
        return null;
    }

    static bool IsInCamera(Vector2 place) => PlayerCamera.IsInCamera(place.WithZ(0));
}
