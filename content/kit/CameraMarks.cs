namespace Brondelix.Content;

/// What a level tells its camera. Places are those of `LevelPart`.
public static class CameraMarks
{
    const float Tall = 120;                         // units of a zone's height, and of a frame that holds only its sides
    const float Beyond = 20;                        // units of earth that a frame shows

    /// Stands on the ground at a place. It holds as soon as any of it is seen: open its sides, or let a switch bring it.
    public static CameraFrame Frame(float x, float ground, float width) =>
        LevelPart.At("Frame", x, ground - Beyond + Tall / 2).Put<CameraFrame>(f => (f.width, f.height) = (width, Tall));

    /// The frame of a fight 60 units wide: just wider than the view, so that it stands still. Activating brings it.
    public static Activable Arena(float x, float ground) => Frame(x, ground, 97).Tuned(f => f.fastSpeed = true).Object.Switched();

    /// While the team is over this floor or on it, the picture shows only a strip of earth under it.
    /// Afterwards it lets go: seen from a fight, it would take the place of the arena's own lower edge.
    public static void Pit(float x, float floor, float width)
    {
        const float earth = 7, height = 24;         // units
        var frame = LevelPart.At("Pit", x, floor - earth + height / 2)
            .Put<CameraFrame>(f =>
            {
                (f.width, f.height) = (width, height);
                (f.blockUp, f.blockLeft, f.blockRight) = (false, false, false);
            });
        Wiring.When(TeamIsAt(x, floor, width)).Then(frame.Object.Switched());
    }

    /// Switches the object on while it is activated.
    public static Activable Switched(this SceneObject o) => Place("Switch " + o.Name).Put<EnableActivable>(e => e.references = [o.Off()]);

    /// Holds while the middle of the team is between two places.
    public static ContactSwitchCondition TeamIsAt(float x, float y, float width) =>
        Zone("Team zone", x, y, width).Put<ContactSwitchCondition>(c => (c.getCenterOfPlayers, c.checkEvery) = (true, 0.1f));

    /// Draws the eye to a sight while the team is within so many units around it.
    public static InfluenceCameraTrigger Sight(float x, float y, float width, InfluenceCameraTrigger.InfluenceType type, float height = Tall) =>
        Zone("Sight", x, y, width, height).Put<InfluenceCameraTrigger>(t => t.influenceType = type);

    /// Shifts the eye, fully in the inner half of its width.
    public static DistanceInterpolate_CameraTrigger Shift(float x, float y, float width, Vector3 offset, float height = Tall)
    {
        var shift = LevelPart.At("Shift", x, y);
        foreach (var (name, share) in new[] { ("ExteriorZone", 1), ("CenterZone", 0.5f) })
            Zone(name, x, y, width * share, height).With<CollidingEnumerator>(c => c.mask = LayerMask.Of(Layers.Player)).Transform.SetParent(shift.Transform);
        return shift.Put<DistanceInterpolate_CameraTrigger>(t => t.positionOffset = offset);
    }

    /// The middle of the picture runs through the points.
    public static RailCamera Rail(params (float x, float y)[] points) =>
        Place("Rail").OnLayer(Layers.LevelDesign).With<EdgeCollider>(c => (c.points, c.IsTrigger) = ([.. points.Select(LevelPart.World)], true))
            .Put<RailCamera>();

    /// A place for the middle of the picture, at the camera's usual distance.
    public static Transform Viewpoint(float x, float y) => LevelPart.At("Viewpoint", x, y, Plane.CameraZ).Transform;

    public static SceneObject Zone(string name, float x, float y, float width, float height = Tall) => LevelPart.Zone(name, x, y, width, height);
}
