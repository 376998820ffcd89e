/// While this is switched on, the camera shows a little scene far from the level. Then the camera returns to where it was.
public class SpawnScenePrefabAndSetCamera : Behaviour, IChecked
{
    static readonly Vector3 FarAway = new(-3000, -3000, 0);

    public SceneObject toSpawn;

    SceneObject spawned;
    Vector3 oldPosition;
    bool wasFollowing, hadNoOffCamCheck;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (toSpawn != null && toSpawn.GetBelow<CameraTargetEditor>(true) == null)
            yield return new(nameof(toSpawn), $"has no place for the camera: give one of its children a {nameof(CameraTargetEditor)}");
    }

    public override void OnEnabled()
    {
        if (toSpawn == null || !PlayerCamera.singleton.Is(out var camera)) return;
        spawned = Copy(toSpawn, FarAway, Quaternion.Identity);
        (oldPosition, wasFollowing, hadNoOffCamCheck) = (camera.GetPosition(), camera.EnabledMovementBehavior, camera.NoOffCamCheck);
        (camera.EnabledMovementBehavior, camera.NoOffCamCheck) = (false, true);
        camera.BlockCameraPositionTo(spawned.GetBelow<CameraTargetEditor>(true).Transform.Position, true);
    }

    public override void OnDisabled()
    {
        if (spawned == null) return;
        Destroy(spawned);
        spawned = null;
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        camera.StopBlockPosition();
        camera.SetPosition(oldPosition);
        (camera.EnabledMovementBehavior, camera.NoOffCamCheck) = (wasFollowing, hadNoOffCamCheck);
    }
}
