namespace Brondelix.Content;

/// Creatures that lie asleep along the way. Places are those of `LevelPart`.
public static class Sleepers
{
    /// It wakes when a hero comes within so many units, or when one of the `alarms` holds. Until then nothing hurts it.
    public static AI2DController At(string creature, float x, float y, float wakesWithin = 14, params SwitchCondition[] alarms) =>
        At(creature, x, y, StateNames.NormalMovement, wakesWithin, alarms);

    /// It wakes right into that state.
    public static AI2DController At(string creature, float x, float y, string wakesInto, float wakesWithin, params SwitchCondition[] alarms)
    {
        var sleeper = LevelPart.Put(Creatures.Of(creature), x, y).With<SleepsUnseen>();
        var bed = LevelPart.World(x, y);
        var ears = Place("Near " + creature, bed.X, bed.Y).OnLayer(Layers.LevelDesign).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (wakesWithin, true));
        WhenAny([Reached(ears), .. alarms]).Then(ears.Put<EnemyActivable>(a => (a.references, a.flipCharacter, a.stateToGo) = ([sleeper], true, wakesInto)));
        return sleeper.Get<AI2DController>();
    }

    /// It rides about on something.
    public static void Aboard(string creature, Transform bed, float wakesWithin)
    {
        var (x, y) = (bed.Position.X - LevelPart.World(0, 0).X, bed.Position.Y - LevelPart.World(0, 0).Y);
        var sleeper = At(creature, x, y, wakesWithin);
        var ears = Scenes.FindAll<EnemyActivable>(true).Last(each => each.references.Contains(sleeper.Object)).Transform;
        sleeper.Object.With<SleepsAboard>(s => (s.bed, s.ears) = (bed, ears));
    }
}
