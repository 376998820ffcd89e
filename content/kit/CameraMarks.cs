namespace Brondelix.Content;

/// Marks by which a level guides its camera. Places are level coordinates, as in `LevelPart`.
public static class CameraMarks
{
    const float ZoneHeight = 120;                   // units; zones and frames are so tall that the view hardly ever reaches a frame's top
    const float VisibleEarthDepth = 20;             // units of earth that a frame shows below the ground

    /// A frame on the ground that the view stays in. It limits the view as soon as any part of it is on screen.
    /// If that is too early, turn off `blockLeft` or `blockRight`, or let a switch turn on the frame.
    public static CameraFrame Frame(float x, float ground, float width) =>
        LevelPart.At("Frame", x, ground - VisibleEarthDepth + ZoneHeight / 2).Add<CameraFrame>(f => (f.width, f.height) = (width, ZoneHeight));

    /// A frame for a fight that is 60 units wide. The frame is just wider than the view, so that the camera stands still.
    /// The frame is on while the returned switch is activated.
    public static Activable ArenaFrame(float x, float ground) => Frame(x, ground, 97).Tuned(f => f.fastSpeed = true).Object.SwitchedOn();

    /// While the team is on this floor or above it, the screen shows only a strip of the earth below the floor.
    /// While the team is elsewhere, this frame is off. If it stayed on, it would replace the lower edge of the frame around a fight.
    public static void FramePit(float x, float floor, float width)
    {
        const float earth = 7, height = 24;         // units
        var frame = LevelPart.At("Pit", x, floor - earth + height / 2)
            .Add<CameraFrame>(f =>
            {
                (f.width, f.height) = (width, height);
                (f.blockUp, f.blockLeft, f.blockRight) = (false, false, false);
            });
        Wiring.When(TeamIsAt(x, floor, width)).Then(frame.Object.SwitchedOn());
    }

    /// Makes a switch: the object is on while the switch is activated.
    public static Activable SwitchedOn(this SceneObject o) => Place("Switch " + o.Name).Add<EnableActivable>(e => e.references = [o.Off()]);

    /// On while the middle of the team is in this zone.
    public static ContactSwitchCondition TeamIsAt(float x, float y, float width) =>
        Zone("Team zone", x, y, width).Add<ContactSwitchCondition>(c => (c.getCenterOfPlayers, c.checkEvery) = (true, 0.1f));

    /// Pulls the camera towards a sight while the team is in a zone of this size around it.
    public static InfluenceCameraTrigger PointOfInterest(float x, float y, float width, InfluenceCameraTrigger.InfluenceType type, float height = ZoneHeight) =>
        Zone("Sight", x, y, width, height).Add<InfluenceCameraTrigger>(t => t.influenceType = type);

    /// Shifts the camera while heroes are in this zone: fully in its inner half, less towards its ends.
    public static DistanceInterpolate_CameraTrigger Shift(float x, float y, float width, Vector3 offset, float height = ZoneHeight)
    {
        var shift = LevelPart.At("Shift", x, y);
        foreach (var (name, share) in new[] { ("ExteriorZone", 1), ("CenterZone", 0.5f) })
            Zone(name, x, y, width * share, height).With<CollidingEnumerator>(c => c.mask = LayerMask.Of(Layers.Player)).Transform.SetParent(shift.Transform);
        return shift.Add<DistanceInterpolate_CameraTrigger>(t => t.positionOffset = offset);
    }

    /// A rail for the camera: the middle of the screen runs through the points.
    public static RailCamera Rail(params (float x, float y)[] points) =>
        Place("Rail").OnLayer(Layers.LevelDesign).With<EdgeCollider>(c => (c.points, c.IsTrigger) = ([.. points.Select(LevelPart.World)], true))
            .Add<RailCamera>();

    /// A place for the middle of the screen, at the camera's usual distance.
    public static Transform Viewpoint(float x, float y) => LevelPart.At("Viewpoint", x, y, Plane.CameraZ).Transform;

    public static SceneObject Zone(string name, float x, float y, float width, float height = ZoneHeight) => LevelPart.Zone(name, x, y, width, height);
}
