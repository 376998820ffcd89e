/*
 * Fills a level with switches, conditions and movers that are wired together but have no heroes to
 * set them off. Make first builds two pools, going round the lists of kinds, and then gives each
 * switch two conditions and one thing to move from them. The level stays off until the wiring is
 * done.
 */
using static Tavik.Helpers.TavikMath;

namespace Brondelix.Content;

/// A level's worth of wiring that waits for heroes who never come: for measuring what waiting costs.
public static class IdleWiring
{
    /// <summary>
    /// When switches is above zero, conditions and movers must be too: both are divisors below, and
    /// zero would throw.
    /// </summary>
    public static void Make(int switches, int conditions, int movers)
    {
        var level = Place("Level").Off();
        SceneObject Next() => new SceneObject("Piece", level.Transform).At(20 * level.Transform.ChildCount, 0);
        SceneObject Zone() => Next().OnLayer(Layers.LevelDesign).With<BoxCollider>(c => c.IsTrigger = true);

        // One far mark and one toggle serve every piece that needs them. At a height of 1000, the
        // mark is out of the way of the pieces, which lie in a row at height 0.
        var (far, toggle) = (Next().At(0, 1000), Next().Add<ToggleActivable>());
        Func<SwitchCondition>[] kinds =
        [
            () => Zone().Add<ContactSwitchCondition>(c => c.options = CollisionOptions.Heroes),
            () => Zone().Add<CollisionSwitchCondition>(c => c.options = CollisionOptions.Heroes),
            () => Zone().Add<InputSwitchCondition>(c => (c.actionNeeded, c.collisionOptions) = (ActionId.Grab, CollisionOptions.Heroes)),
            () => Zone().Add<ObjectCountInZoneSwitchCondition>(c => c.options = CollisionOptions.Heroes),
            () => Next().With<PlayersReference>().Add<PlayerCountSwitchCondition>(),
            () => Next().Add<ToggleActivableSwitchCondition>(c => c.needToBeActivated = [toggle]),
            () => Next().Add<DistanceSwitchCondition>(c => (c.objectsToCheck, c.conditionType) = ([far], FloatConditionType.Inferior)),
            () => Next().Add<OnVisibleSwitchCondition>(),
            () => Next().Add<LifePointSwitchCondition>(),
            () => Next().Add<TimedSwitchCondition>(c => c.timer = new(1000, 1000)),
        ];
        Func<Activable>[] movings =
        [
            () => Next().Add<MovingObjectActivable>(m => m.destination = far.Transform),
            () => Next().Add<RotationActivable>(),
            () => Next().Add<ChangeTransformOverTimeActivable>(),
            () => Next().With<RigidBody>(b => b.Kind = BodyKind.Kinematic).With<BoxCollider>().With<PlatformMover>()
                .Add<PlatformMoverActivable>(m => m.target = far.Transform),
        ];
        // Goes round the kinds in turn: with four of them, mover 5 is of kind 1, a
        // RotationActivable.
        Activable[] moved = [.. Enumerable.Range(0, movers).Select(i => movings[i % movings.Length]())];
        SwitchCondition[] watched = [.. Enumerable.Range(0, conditions).Select(i => kinds[i % kinds.Length]())];
        // Switch i watches conditions 2i and 2i + 1, wrapped round. With 10 conditions, switch 5
        // gets 0 and 1 again, so conditions are shared once they run out. The setup captures i, so
        // it has to run inside Add, before i moves on.
        for (int i = 0; i < switches; i++)
            Next().Add<Switch>(s =>
                s.conditions = [new() { trigger = watched[2 * i % conditions] }, new() { trigger = watched[(2 * i + 1) % conditions] }])
                .Then(moved[i % movers]);
        // Last, so that no piece wakes before its references are set.
        level.Active = true;
    }
}
