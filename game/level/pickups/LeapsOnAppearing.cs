/// Leaps up and to one side whenever it appears, like a pip out of a broken pot.
public class LeapsOnAppearing : Behaviour
{
    public float sidewaysSpeed = 14;            // units a second, at most
    public MinMaxRange upwardSpeed = new(26, 42);

    public override void OnEnabled() => Get<RigidBody>().Velocity = new(Dice.Shared.Float(-sidewaysSpeed, sidewaysSpeed), upwardSpeed.GetRandomValue());
}
