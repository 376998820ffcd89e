/// While the middle of the heroes is in its collider, the camera stays at the height of the room's middle.
/// It also suits rooms in which heroes walk on the ceiling.
public class RoomInView : Behaviour
{
    public float hung;                              // units that the camera is higher while heroes hang from the ceiling, or things at the edge of the screen would cover them

    Collider room;

    public float Height => Transform.Position.Y + (Footing.Up.Y < 0 ? hung : 0);

    public override void OnWake() => room = Get<Collider>();

    // Where two rooms overlap, the first keeps the camera until the heroes have left it.
    public override void OnFrame()
    {
        if (!PlayerCamera.singleton.Is(out var camera)) return;
        if (!room.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(false, false).Flat())) LetGo();
        else if (camera.Room == null) camera.Room = this;
    }

    public override void OnDisabled() => LetGo();

    void LetGo()
    {
        if (PlayerCamera.singleton.Is(out var camera) && camera.Room == this) camera.Room = null;
    }
}
