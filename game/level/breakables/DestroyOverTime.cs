/// Takes one health from a thing at regular intervals until it breaks.
public class DestroyOverTime : DestructionListener
{
    public float delayBetweenHits;                  // seconds

    float lastHitTime;

    public override void OnFrame()
    {
        if (destructible == null || Clock.Now - lastHitTime < delayBetweenHits) return;
        lastHitTime = Clock.Now;
        destructible.Hit(1, null);
    }

    protected override void OnBroken() => Disable();

    public void Disable() => Enabled = false;
}
