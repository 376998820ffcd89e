/// Gives the camera another path through the level, or none. The path determines which hero leads.
public class ChangeCameraPathActivable : Activable, IChecked
{
    public enum CameraPathMode { CameraPath = 0, NoCameraPath = 1 }

    public CameraPathMode mode;
    public CameraPath newCameraPath;
    public bool holdingGameobjectStartActive;       // the new path is on from the start
    public CameraPath.CameraPathMode cameraPathType;

    bool HasPath => mode == CameraPathMode.CameraPath && newCameraPath != null;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (mode == CameraPathMode.CameraPath && !HasPath) yield return new(nameof(newCameraPath), "is empty: name the path, or choose the mode NoCameraPath");
    }

    public override void OnWake()
    {
        if (HasPath) newCameraPath.Enabled = holdingGameobjectStartActive;
    }

    public override void Activate()
    {
        if (mode == CameraPathMode.NoCameraPath) CameraPath.UseCameraPath = false;
        if (!HasPath) return;
        foreach (var path in Scenes.FindAll<CameraPath>()) path.Enabled = false;
        newCameraPath.Enabled = true;
        CameraPath.SetNewCameraPath(newCameraPath);
        CameraPath.SetNewCameraPathMode(cameraPathType);
    }
}
