/// Restores a broken thing's health after a while. Until then the thing stays in the level; its colliders stay off.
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
