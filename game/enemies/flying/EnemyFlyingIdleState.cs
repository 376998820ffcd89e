/// A flyer hovers until it sees a hero.
public class EnemyFlyingIdleState : EnemyWatchingState
{
    public override void FixedUpdateState()
    {
        var heroes = controller.Heroes;
        for (int i = 0; i < heroes.Count; i++)
            if (!IsPassive && TryPursue(heroes[i], mindsWalls: false)) return;
        base.FixedUpdateState();
    }
}
