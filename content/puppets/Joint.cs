namespace Brondelix.Content.Puppets;

/// A bone of a puppet, as it hangs when nobody moves it: every drawing upright, arms and legs straight down.
public class Joint
{
    public string Name;
    public Joint Parent;
    public int Index;
    public Vector2 PlaceAtRest;    // place at rest, from the ground between the feet, y up
    public Vector2 Origin;         // the same point, measured in the bone's drawing, y down
    public float Angle, Length;    // direction in degrees, and length, for bones of cloth
    public bool KeepsScale;        // doesn't grow with its parent

    // place, turn and scale at the moment
    public Vector2 Spot;
    public float Turn;             // degrees from its direction at rest
    public Vector2 Scale = Vector2.One;

    /// Moves along with its parent.
    public void Follow(Vector2 shift = default)
    {
        Turn = Parent.Turn;
        Scale = KeepsScale ? Vector2.One : Parent.Scale;
        Spot = Parent.Point(PlaceAtRest + shift);
    }

    /// Returns where a point of the resting puppet is now.
    public Vector2 Point(Vector2 setup) => Spot + Geometry.Turned((setup - PlaceAtRest) * Scale, Turn);

    public JointTransform CurrentTransform => new(Spot, Turn, Scale);

    /// Where it hangs when nobody moves it.
    public JointTransform TransformAtRest => new(PlaceAtRest, 0, Vector2.One);

    /// Place, angle and scale as the parent sees them.
    public JointTransform InParent(JointTransform own, JointTransform parent)
    {
        if (Parent == null) return own with { Turn = Angle + own.Turn };
        float heading = Parent.Angle + parent.Turn;
        return new(Geometry.Turned(own.Spot - parent.Spot, -heading) / parent.Scale, Angle + own.Turn - heading,
            KeepsScale ? own.Scale : own.Scale / parent.Scale);
    }
}

/// How a joint stands: its place, its turn in degrees from rest, its scale along and across the bone.
public record struct JointTransform(Vector2 Spot, float Turn, Vector2 Scale);
