using Tavik.Visual;

/// Pupils that follow whoever is nearest.
public class WatchesHeroes : UpdateOnVisible
{
    const float Aside = 30;                         // units away at which they are as far aside as they go

    public Vector2 room = new(0.3f, 0.2f);          // units to either side

    Vector2? home;

    public override void UpdateVisible()
    {
        home ??= Transform.LocalPosition.Flat();
        Vector2? nearest = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.GetCenterPosition().Flat() - Transform.Position.Flat() is var way && (nearest is not { } least || way.LengthSquared() < least.LengthSquared())) nearest = way;
        if (nearest is not { } there) return;
        var aside = Vector2.Clamp(there / Aside, -Vector2.One, Vector2.One);
        Transform.LocalPosition = (home.Value + room * aside).At(Transform.LocalPosition.Z);
    }
}
