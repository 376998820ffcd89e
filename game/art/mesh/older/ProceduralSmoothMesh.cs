namespace Tavik.Visual;

/// Tells that it was found, once a run. `MeshCreator_ProceduralSmoothMesh` has taken its place.
public class ProceduralSmoothMesh : Behaviour
{
    public static bool isAlertLog;

    public override void OnStart()
    {
        if (!isAlertLog) TavikDebug.LogArtSettings("Old ProceduralSmoothMesh");
        isAlertLog = true;
    }
}
