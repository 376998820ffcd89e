/// Leaps up and to one side whenever it appears, like a pip out of a broken pot.
public class LeapsOnAppearing : Behaviour
{
    public float sideways = 14;                 // units a second, at most
    public MinMaxRange upward = new(26, 42);

    public override void OnEnabled() => Get<RigidBody>().Velocity = new(Dice.Shared.Float(-sideways, sideways), upward.GetRandomValue());
}
