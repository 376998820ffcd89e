namespace ScriptActions;

/// Removes a thing from the level, now or later. A thing from a pool goes back there.
public class DestroyObjectCustom : OneShotAction
{
    public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<float> delay = new();                 // seconds; they run on even if the script is gone
    public ScriptVariable<bool> forceDestroy = new();           // destroys the thing even if it comes from a pool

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
