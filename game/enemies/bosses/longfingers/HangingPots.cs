/// Pots on strings, to be struck at somebody. They hurt only in flight, and each is back a while after it has flown.
/// It holds for good once so many have come back.
public class HangingPots : SwitchCondition
{
    const float Flies = 8, Gone = 6;                            // units a second, units from its string

    public SlowMotionHittableObject[] pots = [];
    public float backAfter = 6;                                 // seconds
    public int enough = 6;
    public Activable applause;                                  // for each that has flown

    float[] goneSince;
    int flown;

    public override void OnFrame()
    {
        goneSince ??= new float[pots.Length];
        for (int i = 0; i < pots.Length; i++)
        {
            var (pot, body) = (pots[i], pots[i].rigid);
            pot.damage.Enabled = body.Velocity.Length() > Flies;
            bool isGone = Vector2.Distance(body.Position, pot.Transform.Position.Flat()) > Gone, goes = isGone && goneSince[i] == 0;
            goneSince[i] = isGone ? goneSince[i] + Clock.Delta : 0;
            if (goes) Activable.Set(applause, true);
            if (goneSince[i] < backAfter) continue;
            goneSince[i] = 0;
            pot.Object.Active = false;
            pot.Object.Active = true;
            if (++flown == enough) OnConditionChanged(true, false);
        }
    }
}
