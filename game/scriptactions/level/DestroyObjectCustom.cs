namespace ScriptActions;

/// Takes a thing out of the level, now or in a while. One of a pool goes back to it.
public class DestroyObjectCustom : OneShotAction
{
    public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<float> delay = new();                 // seconds, also when the script is gone by then
    public ScriptVariable<bool> forceDestroy = new();           // the pool doesn't get it back either

    protected override void Act()
    {
        if (!ObjectOf(target).Is(out var thing)) return;
        if (delay.IsNone) PrefabPool.Release(thing, forceDestroy.value);
        else if (GlobalGameplayManager.singleton.Is(out var host)) host.Run(ReleaseLater(thing));
    }

    IEnumerator<Wait> ReleaseLater(SceneObject thing)
    {
        yield return Wait.Seconds(delay.value);
        PrefabPool.Release(thing, forceDestroy.value);
    }
}
