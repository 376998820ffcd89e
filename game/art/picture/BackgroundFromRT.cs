/// Put it on a camera to fill the background with the picture of `cameraBackground`. The camera that it is on must not clear its own picture.
public class BackgroundFromRT : Behaviour
{
    [NotStored] public Shader shader = Shader.Find("Copy");
    public Camera cameraBackground;

    Material clearMat;

    public override void OnEnabled()
    {
        if (shader == null) TavikDebug.DebugLogError("No shader set on BackgroundFromRT from object " + Name, this);
        else clearMat = new(shader);
    }

    public override void OnDisabled() => DestroyNow(clearMat);

    public override void OnBeforeDraw()
    {
        if (clearMat != null && cameraBackground != null && cameraBackground.target != null) Picture.RunPass(cameraBackground.target, Get<Camera>().Is(out var camera) ? camera.target : null, clearMat);
    }
}
