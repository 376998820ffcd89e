namespace Brondelix.Content;

/// Creatures that lie asleep along the way. Places are level coordinates, as in `LevelPart`.
public static class Sleepers
{
    /// A sleeper that wakes when a hero comes within this many units, or when one of the `alarms` is switched on. Until then nothing hurts it.
    public static AI2DController At(string creature, float x, float y, float wakesWithin = 14, params SwitchCondition[] alarms) =>
        At(creature, x, y, StateNames.NormalMovement, wakesWithin, alarms);

    /// A sleeper that wakes straight into this state.
    public static AI2DController At(string creature, float x, float y, string wakesInto, float wakesWithin, params SwitchCondition[] alarms)
    {
        var sleeper = LevelPart.Put(Creatures.Of(creature), x, y).With<SleepsUnseen>();
        var bed = LevelPart.World(x, y);
        var ears = Place("Near " + creature, bed.X, bed.Y).OnLayer(Layers.LevelDesign).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (wakesWithin, true));
        WhenAny([Reached(ears), .. alarms]).Then(ears.Add<EnemyActivable>(a => (a.references, a.flipCharacter, a.stateToGo) = ([sleeper], true, wakesInto)));
        return sleeper.Get<AI2DController>();
    }

    /// Removes the sleepers close behind a lantern when a player begins there: he has passed them, and they would wake while he still looks around.
    public static void RemoveNearStartingLantern()
    {
        const float steps = 8, storey = 30;             // units that such a player may walk at first; units of height beyond which no sleeper hears him
        var way = Scenes.FindFirst<RespawnPath>();
        foreach (var lantern in Scenes.FindAll<CheckPoint>(true).Where(each => each.id > 0))
            foreach (var alarm in Scenes.FindAll<EnemyActivable>(true))
            {
                Vector2 place = lantern.Transform.Position.Flat(), off = alarm.Transform.Position.Flat() - place;
                if (!alarm.Get<CircleCollider>().Is(out var ears) || MathF.Abs(off.Y) > storey || off.X * way.DirectionOnward(place) > 0) continue;
                if (MathF.Abs(off.X) > ears.radius + steps) continue;
                foreach (var gone in alarm.references.Append(alarm.Object))
                    lantern.savablesLoadActions.Add(new() { toLoad = gone, onLoad = CheckPoint.LoadAction.Destroy });
            }
    }

    /// A sleeper whose bed moves.
    public static void PutAboard(string creature, Transform bed, float wakesWithin)
    {
        var (x, y) = (bed.Position.X - LevelPart.World(0, 0).X, bed.Position.Y - LevelPart.World(0, 0).Y);
        var sleeper = At(creature, x, y, wakesWithin);
        var ears = Scenes.FindAll<EnemyActivable>(true).Last(each => each.references.Contains(sleeper.Object)).Transform;
        sleeper.Object.With<SleepsAboard>(s => (s.bed, s.hearingZone) = (bed, ears));
    }
}
