/// Removes something a while after it was switched on.
public class DestroyDelay : Behaviour, IFxReferences
{
    public float delay;                             // seconds
    public SceneObject root;                        // what is removed; if not set, the top of this object's hierarchy
    [FxName] public string toSpawnOnDestroy;
    public bool useRealtime, destroyOnPause;

    float time;
    bool isReleased;

    public List<string> FxReferences => [toSpawnOnDestroy];

    public override void OnEnabled() => (time, isReleased) = (0, false);

    public override void OnFrame()
    {
        time += useRealtime ? Clock.UnscaledDelta : Clock.Delta;
        if (!isReleased && (time >= delay || destroyOnPause && PauseManager.IsTimePaused)) Release();
    }

    public void Release()
    {
        isReleased = true;
        FxSpawner.SpawnFx(toSpawnOnDestroy, Transform.Position, null);
        PrefabPool.Release(root != null ? root : Transform.Root.Object);
    }
}
