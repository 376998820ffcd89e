namespace ScriptActions;

/// Waits until a thing is broken, or gone.
public class WaitForDestruction : ScriptAction
{
    [Needed] public ScriptVariable<SceneObject> target = new();
    public ScriptEvent destructionEvent;

    Destructible destructible;

    public override void OnEnter()
    {
        if (!target.value.Is(out var awaited)) return;
        destructible = awaited.Get<Destructible>();
        if (destructible != null) destructible.DestroyedEvent += SendDestroyed;
        RunUntilScriptEnds(SendEventWhenGone());
    }

    void SendDestroyed() => Send(destructionEvent);

    // Sends the event even if the script is in another state by then.
    IEnumerator<Wait> SendEventWhenGone()
    {
        while (target.value != null) yield return Wait.NextFrame;
        SendDestroyed();
    }

    public override void OnExit()
    {
        if (destructible != null) destructible.DestroyedEvent -= SendDestroyed;
    }
}
