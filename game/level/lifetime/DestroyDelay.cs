/// Removes something a while after it was switched on.
public class DestroyDelay : Behaviour, IFxReferences
{
    public float delay;                             // seconds
    public SceneObject root;                        // what is removed; if not set, the top of this object's hierarchy
    [FxName] public string toSpawnOnDestroy;
    public bool useRealtime, destroyOnPause;

    float time;
    bool isReturnedToPool;

    public List<string> FxReferences => [toSpawnOnDestroy];

    public override void OnEnabled() => (time, isReturnedToPool) = (0, false);

    public override void OnFrame()
    {
        time += useRealtime ? Clock.UnscaledDelta : Clock.Delta;
        if (!isReturnedToPool && (time >= delay || destroyOnPause && PauseManager.IsTimePaused)) Release();
    }

    public void Release()
    {
        isReturnedToPool = true;
        FxSpawner.SpawnFx(toSpawnOnDestroy, Transform.Position, null);
        PrefabPool.Release(root != null ? root : Transform.Root.Object);
    }
}
