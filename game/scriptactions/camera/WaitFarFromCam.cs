namespace ScriptActions;

/// Waits until a thing is far from the camera, or off screen.
public class WaitFarFromCam : ScriptAction, IChecked
{
    public enum CheckFarFromCamType { InsideCamVision = 0, Distance = 1 }

    public ScriptVariable<SceneObject> watchedObject = new();
    public ScriptVariable<CheckFarFromCamType> CheckType = new();
    public ScriptVariable<float> minDistanceFromCam = new();    // units
    public ScriptEvent farEvent;
    public ScriptVariable<bool> storeResultIsFarFromCam = new();
    public ScriptVariable<bool> checkOnlyOneTime = false;
    public ScriptVariable<float> checkEvery = 1f;               // seconds from the first check to the second; then it checks in each frame

    float willCheckIn;

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Renderer>(nameof(watchedObject), watchedObject);

    public override void OnEnter()
    {
        bool isSafe = (watchedObject.IsNone || TavikScriptUtility.IsSafe(watchedObject)) && TavikScriptUtility.IsSafe(CheckType);
        if (isSafe) CheckIfFar();
        if (!isSafe || checkOnlyOneTime.value) Finish();
        willCheckIn = checkEvery.value;
    }

    public override void OnFrame()
    {
        if (willCheckIn > 0) willCheckIn -= Clock.Delta;
        else CheckIfFar();
    }

    void CheckIfFar()
    {
        if (!ObjectOf(watchedObject).Is(out var watched) || watched.Get<Renderer>() == null || !PlayerCamera.singleton.Is(out var camera)) return;
        var place = watched.Transform.Position;
        bool isFar = CheckType.value == CheckFarFromCamType.InsideCamVision
            ? !PlayerCamera.IsInCamera(place)
            : Vector2.DistanceSquared(camera.GetPosition(true).Flat(), place.Flat()) > minDistanceFromCam.value * minDistanceFromCam.value;
        storeResultIsFarFromCam.Store(isFar);
        if (isFar) Send(farEvent);
    }
}
