/// The effect goes back to its pool once it has been stopped and its particles and animations are over.
public class FXOptionReleaseOnDeactivation : FXOptionReleaseBase
{
    bool deactivated, emittersAndAnimatorsOver;

    public override void AllFinished()
    {
        emittersAndAnimatorsOver = true;
        ReleaseWhenDue();
    }

    public override void OnDeactivation()
    {
        deactivated = true;
        ReleaseWhenDue();
    }

    void ReleaseWhenDue()
    {
        if (!deactivated || !emittersAndAnimatorsOver) return;
        deactivated = emittersAndAnimatorsOver = false;
        PrefabPool.Release(FX.Object);
    }
}
