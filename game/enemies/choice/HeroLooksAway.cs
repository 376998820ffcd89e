/// The nearest hero stands within its leap, and turns his back on it or strikes at somebody nearer.
public class HeroLooksAway : SpecialBehaviorCondition
{
    public float within = 18, above = 12;                       // units
    public float clearOfBlows = 8;                              // units

    public override bool IsConditionRespected(AI2DController controller, EnemySizeCategory category, float step)
    {
        if (!controller.ClosestHero.Is(out var hero) || !hero.IsGrounded) return false;
        var way = (hero.GetPosition() - controller.GetPosition()).Flat();
        if (MathF.Abs(way.X) > within || MathF.Abs(way.Y) > above) return false;
        return Sign(way.X) == hero.GetSpriteDirection() || MathF.Abs(way.X) > clearOfBlows && hero.IsAnimatorStateWithTagActive(StateNames.Attack);
    }
}
