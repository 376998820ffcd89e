/// While the middle of the heroes is in its collider, the camera stays at the height of this object, such as the middle of a room.
/// It also suits rooms in which heroes walk on the ceiling.
public class CameraHeightZone : Behaviour
{
    public float ceilingOffset;                     // units that the camera moves up while heroes walk on the ceiling, so that nothing at the edge of the screen covers them

    Collider zone;

    public float Height => Transform.Position.Y + (Footing.Up.Y < 0 ? ceilingOffset : 0);

    public override void OnWake() => zone = Get<Collider>();

    // Where two zones overlap, the one that the heroes entered first guides the camera until they have left it.
    public override void OnFrame()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        if (!zone.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(false, false).Flat())) Release();
        else if (camera.HeightZone == null) camera.HeightZone = this;
    }

    public override void OnDisabled() => Release();

    void Release()
    {
        if (PlayerCamera.singleton.Is(out var camera) && camera.HeightZone == this) camera.HeightZone = null;
    }
}
