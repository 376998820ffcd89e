/// Removes something that has got far away from the camera.
public class DestroyFarFromCam : Behaviour
{
    public float maxixmumDistance = 300;            // units
    public Transform toCheck;                       // if not set, this object's own
    public SceneObject toDestroy;                   // if not set, this object
    public float checkEvery = 1;                    // seconds until the first check; despite the name, it then checks in every frame

    float nextCheck;

    public override void OnWake()
    {
        if (toCheck == null) toCheck = Transform;
        if (toDestroy == null) toDestroy = Object;
    }

    public override void OnEnabled() => nextCheck = checkEvery;

    public override void OnFrame()
    {
        if ((nextCheck -= Clock.Delta) > 0 || toCheck == null || toDestroy == null || !PlayerCamera.singleton.Is(out var rig)) return;
        if ((rig.GetPosition() - toCheck.Position).Flat().LengthSquared() > maxixmumDistance * maxixmumDistance) PrefabPool.Release(toDestroy);
    }
}
