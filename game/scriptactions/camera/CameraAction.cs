namespace ScriptActions;

/// Guides the camera while its state lasts, and gives it back also when the scene goes.
public abstract class CameraAction : ScriptAction
{
    bool guides;

    protected static PlayerCamera Rig => PlayerCamera.singleton;

    /// False when there is nothing to guide it by.
    protected abstract bool TakeOver();

    /// Gently, unless the scene goes.
    protected abstract void GiveBack(bool gently);

    public override void OnEnter()
    {
        guides = Rig != null && TakeOver();
        if (guides) EventManager.AddListener(CustomMessage.BeforeSceneLoading, OnSceneGoes);
        else Finish();
    }

    public override void OnExit() => End(gently: true);

    void OnSceneGoes(object message)
    {
        End(gently: false);
        Finish();
    }

    void End(bool gently)
    {
        if (!guides) return;
        guides = false;
        EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, OnSceneGoes);
        if (Rig != null) GiveBack(gently);
    }
}
