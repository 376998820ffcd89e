/// True when the nearest hero is close enough for the enemy's leap, and turns his back on it or strikes at somebody nearer.
public class HeroLooksAway : SpecialBehaviorCondition
{
    public float maxDistance = 18, maxHeightDifference = 12;    // units to the side; units up or down
    public float safeBlowDistance = 8;                          // units: if a striking hero is farther away than this, his blows don't reach the enemy

    public override bool IsConditionRespected(AI2DController controller, EnemySizeCategory category, float step)
    {
        if (!controller.ClosestHero.Is(out var hero) || !hero.IsGrounded) return false;
        var way = (hero.GetPosition() - controller.GetPosition()).Flat();
        if (MathF.Abs(way.X) > maxDistance || MathF.Abs(way.Y) > maxHeightDifference) return false;
        return Sign(way.X) == hero.GetSpriteDirection() || MathF.Abs(way.X) > safeBlowDistance && hero.IsAnimatorStateWithTagActive(StateNames.Attack);
    }
}
