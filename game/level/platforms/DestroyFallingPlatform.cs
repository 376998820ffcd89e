/// Breaks a falling platform some time after it drops. When the platform is whole again, it returns to its place.
public class DestroyFallingPlatform : Behaviour, IChecked
{
    const float DamageSafetyFactor = 1.0001f;       // factor on the damage of each hit; slightly more than 1, so that the last hit leaves no health

    public float delayAfterFall;                    // seconds from the drop until the platform breaks. The sum of this value and the platform's `delay` is rounded up to whole seconds

    FallingPlatform platform;
    Destructible destructible;
    Routine wear;

    public override void OnEnabled()
    {
        (platform, destructible) = (Get<FallingPlatform>(), Get<Destructible>());
        destructible.ResetEvent += StartDestroying;
    }

    public override void OnDisabled() => destructible.ResetEvent -= StartDestroying;

    public void StartDestroying()
    {
        platform.Reset();
        Stop(wear);
        wear = Run(WearDown());
    }

    IEnumerator<Wait> WearDown()
    {
        if (destructible.wasDestroyed) yield break;
        while (!platform.alreadyFalling) yield return Wait.NextFrame;
        float strength = DamageSafetyFactor * destructible.maxHealth / (platform.delay + delayAfterFall);
        while (!destructible.wasDestroyed)
        {
            yield return Wait.Seconds(1);
            destructible.Hit(strength, null);
        }
        platform.DeactivatePlatformMover();
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var mistake in this.Needs<FallingPlatform>().Concat(this.Needs<Destructible>())) yield return mistake;
        if (Object.GetAll<Behaviour>().TakeWhile(each => each != this).Any(each => each is Destructible))
            yield return new(nameof(Object), "has its Destructible first, so the platform never breaks: add DestroyFallingPlatform before it");
    }
}
