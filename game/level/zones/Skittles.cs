/// Enemies in the way of a rolling enemy are knocked over, even if they sleep, and lie there dizzy. Knocking over all of them is a strike.
public class Skittles : Behaviour
{
    public AI2DController ball;
    public AI2DController[] pins = [];
    public Activable onStrike;
    [AudioEvent] public string sound = "";

    const float Reach = 5.5f;                       // units between the feet of the rolling enemy and those of an enemy in its way
    const float TossSpeed = 34;                     // units a second, upwards

    int fallenPinCount;

    public override void OnFrame()
    {
        if (ball == null || ball.IsDead || !ball.IsIn(StateNames.RollingAttack)) return;
        foreach (var pin in pins)
            if (pin != null && !pin.IsDead && !pin.IsIn(StateNames.RollingStun) && Vector2.Distance(pin.GetRigidPosition(), ball.GetRigidPosition()) < Reach) BowlOver(pin);
    }

    void BowlOver(AI2DController pin)
    {
        SleepsUnseen.Wake(pin);
        pin.stateMachine.TransitionTo(StateNames.RollingStun);
        pin.RigidB2D.Velocity = new(0, TossSpeed);
        Audio.Fire(sound, pin.Object);
        if (++fallenPinCount == pins.Length) onStrike.Activate();
    }
}
