namespace ScriptActions;

/// Guides the camera while its state lasts. It always releases the camera, even when the scene ends.
public abstract class CameraAction : ScriptAction
{
    bool isGuiding;

    protected static PlayerCamera Rig => PlayerCamera.singleton;

    /// Returns false if there is nothing to guide the camera by.
    protected abstract bool TakeCamera();

    /// Releases the camera: gently, unless the scene ends.
    protected abstract void ReleaseCamera(bool gently);

    public override void OnEnter()
    {
        isGuiding = Rig != null && TakeCamera();
        if (isGuiding) EventManager.AddListener(CustomMessage.BeforeSceneLoading, OnSceneGoes);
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
        if (!isGuiding) return;
        isGuiding = false;
        EventManager.RemoveListener(CustomMessage.BeforeSceneLoading, OnSceneGoes);
        if (Rig != null) ReleaseCamera(gently);
    }
}
