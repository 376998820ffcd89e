namespace Tavik.Visual;

/// Only logs that it is still in use, once in each run. `MeshCreator_ProceduralSmoothMesh` has replaced it.
public class ProceduralSmoothMesh : Behaviour
{
    public static bool isAlertLog;

    public override void OnStart()
    {
        if (!isAlertLog) TavikDebug.LogArtSettings("Old ProceduralSmoothMesh");
        isAlertLog = true;
    }
}
