namespace Brondelix.Content;

/// What a level tells its camera. Places are in the world.
public static class CameraMarks
{
    const float Tall = 120;                         // units of a zone's height, and of a frame that holds only its sides
    const float Beyond = 20;                        // units of earth that a frame shows

    /// Stands on the ground at a place. It holds as soon as any of it is seen: open its sides, or let a switch bring it.
    public static CameraFrame Frame(Vector2 ground, float width) =>
        Place("Frame", ground.X, ground.Y - Beyond + Tall / 2).Put<CameraFrame>(f => (f.width, f.height) = (width, Tall));

    /// The frame of a fight 60 units wide: just wider than the view, so that it stands still. Activating brings it.
    public static Activable Arena(Vector2 ground) => Frame(ground, 97).Tuned(f => f.fastSpeed = true).Object.Switched();

    /// While the team is over this floor or on it, the picture shows only a strip of earth under it.
    /// Afterwards it lets go: seen from a fight, it would take the place of the arena's own lower edge.
    public static void Pit(Vector2 floor, float width)
    {
        const float earth = 7, height = 24;         // units
        var frame = Place("Pit", floor.X, floor.Y - earth + height / 2)
            .Put<CameraFrame>(f => (f.width, f.height, f.blockUp, f.blockLeft, f.blockRight) = (width, height, false, false, false));
        Wiring.When(TeamIsAt(floor, width)).Then(frame.Object.Switched());
    }

    /// Switches the object on while it is activated.
    public static Activable Switched(this SceneObject o) => Place("Switch " + o.Name).Put<EnableActivable>(e => e.references = [o.Off()]);

    /// Holds while the middle of the team is between two places.
    public static ContactSwitchCondition TeamIsAt(Vector2 middle, float width) =>
        Zone("Team zone", middle, width).Put<ContactSwitchCondition>(c => (c.getCenterOfPlayers, c.checkEvery) = (true, 0.1f));

    /// Draws the eye to a sight while the team is within so many units around it.
    public static InfluenceCameraTrigger Sight(Vector2 place, float width, InfluenceCameraTrigger.InfluenceType type, float height = Tall) =>
        Zone("Sight", place, width, height).Put<InfluenceCameraTrigger>(t => t.influenceType = type);

    /// Shifts the eye, fully in the inner half of its width.
    public static DistanceInterpolate_CameraTrigger Shift(Vector2 middle, float width, Vector3 offset)
    {
        var shift = Place("Shift", middle.X, middle.Y);
        foreach (var (name, share) in new[] { ("ExteriorZone", 1), ("CenterZone", 0.5f) })
            Zone(name, middle, width * share).With<CollidingEnumerator>(c => c.mask = LayerMask.Of(Layers.Player)).Transform.SetParent(shift.Transform);
        return shift.Put<DistanceInterpolate_CameraTrigger>(t => t.positionOffset = offset);
    }

    /// The middle of the picture runs through the points.
    public static RailCamera Rail(params Vector2[] points) =>
        Place("Rail").OnLayer(Layers.LevelDesign).With<EdgeCollider>(c => (c.points, c.IsTrigger) = (points, true)).Put<RailCamera>();

    /// A place for the middle of the picture, at the camera's usual distance.
    public static Transform Viewpoint(Vector2 place) => Place("Viewpoint", place.X, place.Y, Plane.CameraZ).Transform;

    public static SceneObject Zone(string name, Vector2 middle, float width, float height = Tall) =>
        Place(name, middle.X, middle.Y).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(width, height), true));
}
