/// While the heroes' middle is in its collider, the picture stands at the height of its own middle: for rooms that one walks through on the ceiling, too.
public class RoomInView : Behaviour
{
    Collider room;
    bool isInside;

    public override void OnWake() => room = Get<Collider>();

    public override void OnFrame() =>
        Hold(PlayerCamera.singleton != null && room.Contains(PlayerCamera.FindCurrentPlayersCenterPoint(false, false).Flat()));

    public override void OnDisabled() => Hold(false);

    // Whoever goes from one room into the next may be in both.
    void Hold(bool holds)
    {
        if (holds != isInside && PlayerCamera.singleton.Is(out var camera))
        {
            if (holds) camera.RoomHeight = Transform.Position.Y;
            else if (camera.RoomHeight == Transform.Position.Y) camera.RoomHeight = null;
        }
        isInside = holds;
    }
}
