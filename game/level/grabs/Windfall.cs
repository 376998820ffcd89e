/// A fruit on the ground: a blow sends it far, an upward one high.
public class Windfall : PhysicHittableObject
{
    public Vector2 launchDirection = new(0.12f, 1.34f);         // direction after an upward blow, if the striker faces right; a longer vector sends the fruit higher

    public override Vector2 GetHitDir(Collider other) =>
        StrikerOf(other).Is(out var hero) && hero.FightP.Is(out var fight) && fight.currentAttackSet?.type is PlayerAttackSetType.Up or PlayerAttackSetType.AirUp
            ? launchDirection * new Vector2(hero.Facing, Footing.Up.Y) : base.GetHitDir(other);
}
