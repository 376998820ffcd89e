/// On a camera: lays the picture of another one behind all that it draws. It must clear nothing itself.
public class BackgroundFromRT : Behaviour
{
    [Runtime] public Shader shader = Shader.Find("Copy");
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
        if (clearMat != null && cameraBackground != null && cameraBackground.target != null) Picture.Pass(cameraBackground.target, Get<Camera>().Is(out var camera) ? camera.target : null, clearMat);
    }
}
