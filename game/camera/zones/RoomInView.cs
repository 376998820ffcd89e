/// While the heroes' middle is in its collider, the picture stands at the height of its own middle: for rooms that one walks through on the ceiling, too.
public class RoomInView : Behaviour
{
    public float hung;                              // units higher while heroes hang from its ceiling, or they would be behind what lies over the picture

    Collider room;

    public float Height => Transform.Position.Y + (Footing.Up.Y < 0 ? hung : 0);

    public override void OnWake() => room = Get<Collider>();

    // Whoever goes from one room into the next may be in both.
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
