/// The screen shapes that levels distinguish, and the one closest to this screen.
public class CameraRatioHandler : SingletonScriptableObject<CameraRatioHandler>
{
    public class CameraRatio
    {
        public string Name = "NewName";
        public float ratio = 16 / 9f;               // width over height
        public float weight = 1;                    // a larger one is chosen for more screens; 0 is never chosen
    }

    // Overridden in content/tuning/ScreenShapes.cs.
    public CameraRatio[] allPossibleRatios = [new() { Name = "16:9" }];     // a shape's index is its bit in `CameraRatioDependant.allPossibleRatiosMask`
    [NotStored] public CameraRatio currentCamRatio;

    public void Init(Camera c)
    {
        if (PlayerCamera.singleton.Is(out var camera) && camera.cameraComp != null) camera.OnCameraAspectChanged += () => RefreshCurrentCamRatio(c);
        RefreshCurrentCamRatio(c);
    }

    public void RefreshCurrentCamRatio(Camera c) => currentCamRatio = GetClosestRatio(GetCurrentCamRatio(c));

    public float GetCurrentCamRatio(Camera c) =>
        PlayerCamera.singleton.Is(out var camera) && camera.cameraRatioChange != null ? camera.cameraRatioChange.currentAspectRatio : Screen.Aspect;

    public CameraRatio GetClosestRatio(float currentRatio)
    {
        CameraRatio closest = null;
        foreach (var each in allPossibleRatios)
            if (each.weight > 0 && (closest is null || Miss(each) < Miss(closest))) closest = each;
        return closest;

        float Miss(CameraRatio shape) => MathF.Abs(shape.ratio - currentRatio) / shape.weight;
    }

    public bool RespectCurrentRatio(List<int> camRatioIndexCan)
    {
        RefreshCurrentCamRatio(null);               // a level's objects wake before its camera starts, and menus have no camera that reports changes
        return currentCamRatio is not null && camRatioIndexCan.Contains(Array.IndexOf(allPossibleRatios, currentCamRatio));
    }

    public string[] GetAllPossibilities() => Array.ConvertAll(allPossibleRatios, static each => each.Name);
}
