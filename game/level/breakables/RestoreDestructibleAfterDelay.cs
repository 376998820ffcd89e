/// Keeps a broken thing in the level, and restores its health after a while. Its colliders stay off even then.
public class RestoreDestructibleAfterDelay : DestructionListener
{
    public float restorationDelay;                  // seconds

    public override void OnEnabled()
    {
        base.OnEnabled();
        if (destructible != null) destructible.reallyDestroy = false;
    }

    protected override void OnBroken() => Run(RestoreLater());

    IEnumerator<Wait> RestoreLater()
    {
        yield return Wait.Seconds(restorationDelay);
        if (destructible != null) Restore();
    }

    protected virtual void Restore() => destructible.Reset();
}
