/// Lets an enemy sit on hats.
public class EnemyOnHatHolder : StateHolder
{
    public EnemyOnHat state = new();

    public override State GetState() => state;
}
