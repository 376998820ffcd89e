/// Eyes that look at the nearest hero. They also move sideways to stay near him, up to `eyeRange` from their place.
public class WatchfulEyes : Behaviour
{
    const float FollowRate = 2.5f;          // how quickly the eyes follow the hero

    public Transform[] pupils = [];
    public float pupilRange = 0.7f;         // units that a pupil slides to each side
    public float eyeRange;                  // units that the eyes go to each side

    Vector3 home;
    Vector3[] pupilHomes = [];

    public override void OnEnabled() => ThingsPlayersWatch.PitEyes.Add(Transform);
    public override void OnDisabled() => ThingsPlayersWatch.PitEyes.Remove(Transform);

    public override void OnStart()
    {
        home = Transform.Position;
        pupilHomes = Array.ConvertAll(pupils, pupil => pupil.LocalPosition);
    }

    public override void OnLateFrame()
    {
        if (NearestHero() is not { } hero) return;
        var at = Transform.Position;
        float wanted = home.X + Math.Clamp(hero.X - home.X, -eyeRange, eyeRange);
        Transform.Position = at with { X = Blend(at.X, wanted, MathF.Min(1, FollowRate * Clock.Delta)) };
        var look = Unit(hero - at.Flat()) * pupilRange;
        for (int i = 0; i < pupils.Length; i++) pupils[i].LocalPosition = pupilHomes[i] + new Vector3(look.X, look.Y * 0.4f, 0);
    }

    Vector2? NearestHero()
    {
        Vector2? nearest = null;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && (nearest is not { } other || SquaredDistanceTo(hero.GetRigidPosition()) < SquaredDistanceTo(other))) nearest = hero.GetRigidPosition();
        return nearest;
    }

    float SquaredDistanceTo(Vector2 place) => Vector2.DistanceSquared(place, Transform.Position.Flat());
}
