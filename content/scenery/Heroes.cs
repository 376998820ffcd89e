namespace Brondelix.Content;

/// How heroes come into a scene, and back when they have fallen. Places are in the world.
public static class Heroes
{
    /// Here they begin, on the ground. `way` leads over safe places from the start to the end: who is beaten alone returns to the last
    /// of them behind him. Whoever falls 60 units below the lowest of them dies.
    public static SceneObject Start(Vector2 start, params Vector2[] way) =>
        Place("Heroes", start.X, start.Y).With<PlainSpawner>(s => s.heroes = [.. Hero.Four]);
}
