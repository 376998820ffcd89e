/// Put it on a camera to show another camera's picture behind everything that this one draws. This camera must not clear its picture.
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
