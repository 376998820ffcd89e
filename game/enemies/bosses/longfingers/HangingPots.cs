/// Pots on strings that heroes can knock at a foe. They hurt only in flight, and each comes back a while after it has flown.
/// The condition is on for good once enough pots have come back.
public class HangingPots : SwitchCondition
{
    const float FlyingSpeed = 8, GoneDistance = 6;              // lowest speed at which a pot hurts, in units a second; distance from its string at which it counts as gone, in units

    public SlowMotionHittableObject[] pots = [];
    public float backAfter = 6;                                 // seconds
    public int neededPotFlights = 6;
    public Activable applause;                                  // switched on by each pot that flies off

    float[] goneFor;
    int potFlightCount;

    public override void OnFrame()
    {
        goneFor ??= new float[pots.Length];
        for (int i = 0; i < pots.Length; i++)
        {
            var (pot, body) = (pots[i], pots[i].rigid);
            pot.damage.Enabled = body.Velocity.Length() > FlyingSpeed;
            bool isGone = Vector2.Distance(body.Position, pot.Transform.Position.Flat()) > GoneDistance, goes = isGone && goneFor[i] == 0;
            goneFor[i] = isGone ? goneFor[i] + Clock.Delta : 0;
            if (goes) Activable.Set(applause, true);
            if (goneFor[i] < backAfter) continue;
            goneFor[i] = 0;
            pot.Object.Active = false;
            pot.Object.Active = true;
            if (++potFlightCount == neededPotFlights) OnConditionChanged(true, false);
        }
    }
}
