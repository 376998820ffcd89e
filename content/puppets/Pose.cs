namespace Brondelix.Content.Puppets;

/// How a puppet holds itself at a moment, written as an animator thinks: lengths in drawing units, angles in degrees,
/// everything forward or up is positive. Poses are made from each other: Stand with { Lean = 20 }.
public record Pose
{
    public const int Count = 38;

    /// Index of the first value of each part of the body.
    public static class FirstIndexes
    {
        public const int Body = 2, Head = 7, NearArm = 12, FarArm = 15, Tool = 24, Open = 29, Tail = 34;
    }

    readonly float[] values;

    public Pose() => values = new float[Count];

    protected Pose(Pose other)
    {
        values = [.. other.values];
        (Eyes, Mouth, NearHand, FarHand, Cloth, Sign) = (other.Eyes, other.Mouth, other.NearHand, other.FarHand, other.Cloth, other.Sign);
    }

    public Pose(ReadOnlySpan<float> values, Pose drawings) : this(drawings) => values.CopyTo(this.values);

    public ReadOnlySpan<float> Values => values;

    // moves the hips, in drawing units: `X` forward, `Y` up
    public float X { get => values[0]; init => values[0] = value; }
    public float Y { get => values[1]; init => values[1] = value; }

    public float Lean { get => values[2]; init => values[2] = value; }           // of the whole body
    public float Bend { get => values[3]; init => values[3] = value; }           // of the chest, in addition to the lean
    public float Stretch { get => values[4]; init => values[4] = value; }        // 0.1: a tenth taller and thinner; below 0 squashed
    public float Twist { get => values[5]; init => values[5] = value; }          // brings the near shoulder forward
    public float Sway { get => values[6]; init => values[6] = value; }           // brings the near hip forward

    public float Nod { get => values[7]; init => values[7] = value; }            // the head's own lean, whatever the body does
    public float HeadForward { get => values[8]; init => values[8] = value; }    // pushes the head forward
    public float Look { get => values[9]; init => values[9] = value; }           // -1 turns the face toward the viewer
    public float LookUp { get => values[10]; init => values[10] = value; }
    public float HeadStretch { get => values[11]; init => values[11] = value; }

    public Arm NearArm { get => new(values[12], values[13], values[14]); init => (values[12], values[13], values[14]) = value; }
    public Arm FarArm { get => new(values[15], values[16], values[17]); init => (values[15], values[16], values[17]) = value; }
    public Foot NearFoot { get => new(values[18], values[19], values[20]); init => (values[18], values[19], values[20]) = value; }
    public Foot FarFoot { get => new(values[21], values[22], values[23]); init => (values[21], values[22], values[23]) = value; }

    public float Tool { get => values[24]; init => values[24] = value; }         // 0 upright, 90 points forward
    public float Planted { get => values[25]; init => values[25] = value; }      // 1: the tool's end stands on the ground at PlantX, and the hand follows
    public float PlantX { get => values[26]; init => values[26] = value; }
    public float Grip { get => values[27]; init => values[27] = value; }         // slides the hand along the tool
    public float BothHands { get => values[28]; init => values[28] = value; }    // 1: the other hand holds the tool too
    public float Open { get => values[29]; init => values[29] = value; }         // unfolds a fan or wings, if the puppet has any
    public float Billow { get => values[30]; init => values[30] = value; }       // widens the cloth
    public float Spin { get => values[31]; init => values[31] = value; }         // turns the whole puppet about its middle
    public float Turn { get => values[32]; init => values[32] = value; }         // pirouettes: at 180 it shows its other side
    public float Load { get => values[33]; init => values[33] = value; }         // where the puppet carries its load: 0 in the hand, 1 on the head; -1 while somebody carries the puppet
    public float Tail { get => values[34]; init => values[34] = value; }         // degrees by which the hind part is tucked under and forward
    public float Hat { get => values[35]; init => values[35] = value; }          // lifts the hat, or whatever the puppet wears on its head
    public float Squash { get => values[36]; init => values[36] = value; }       // squashes the whole figure toward the ground; below 0 it is drawn out
    public float Small { get => values[37]; init => values[37] = value; }        // shrinks the puppet: at 1 nothing is left

    // names of drawings; without one, the puppet keeps its own
    public string Eyes { get; init; }
    public string Mouth { get; init; }
    public string NearHand { get; init; }
    public string FarHand { get; init; }
    public string Cloth { get; init; }
    public string Sign { get; init; }              // over its head

    // seconds into the motion, for parts that move by themselves, like wings
    public float Time { get; init; }
    public float Period { get; init; }             // length in seconds of the loop that the pose belongs to, or 0

    /// How many rounds a thing has made by now at about `perSecond` rounds a second. In a loop, it ends on a whole round.
    public float RoundsMade(float perSecond) => Time * (Period > 0 ? MathF.Max(1, MathF.Round(perSecond * Period)) / Period : perSecond);

    /// Swings between -1 and 1, `late` by a share of a round.
    public float Wave(float perSecond, float late = 0) => MathF.Sin((RoundsMade(perSecond) - late) * MathF.Tau);

    /// Part of the way to another pose, with this one's drawings.
    public Pose Toward(Pose other, float share) => new([.. values.Select((value, i) => value + (other.values[i] - value) * share)], this);

    /// Looks the same, but its angles have as many whole turns as the other pose's, so that nothing unwinds between the two.
    public Pose WithFullTurnsOf(Pose other) => this with
    {
        Tool = AddFullTurns(Tool, other.Tool),
        Spin = AddFullTurns(Spin, other.Spin),
        Turn = AddFullTurns(Turn, other.Turn),
        NearArm = NearArm with { Swing = AddFullTurns(NearArm.Swing, other.NearArm.Swing) },
        FarArm = FarArm with { Swing = AddFullTurns(FarArm.Swing, other.FarArm.Swing) },
    };

    static float AddFullTurns(float degrees, float to) => degrees + 360 * MathF.Round((to - degrees) / 360);

    /// The same pose with hips and feet this much higher.
    public Pose Raised(float height) => this with
    {
        Y = Y + height,
        NearFoot = NearFoot with { Lift = NearFoot.Lift + height },
        FarFoot = FarFoot with { Lift = FarFoot.Lift + height },
    };
}

/// An arm: 0 hangs, 90 points forward, 180 up. The elbow and the wrist bend forward.
public record struct Arm(float Swing, float Elbow = 0, float Wrist = 0)
{
    public static implicit operator Arm((float swing, float elbow) a) => new(a.swing, a.elbow);
    public static implicit operator Arm((float swing, float elbow, float wrist) a) => new(a.swing, a.elbow, a.wrist);
}

/// Where a foot is. `X` is measured from the point below the hips at rest, so moving the hips doesn't move the foot.
/// `Lift` is measured from the ground.
/// A positive `Pitch` lifts the toes and turns the foot about its heel, a negative one lifts the heel and turns the foot about its ball.
/// High in the air, the foot turns about the ankle.
public record struct Foot(float X, float Lift = 0, float Pitch = 0)
{
    public static implicit operator Foot((float x, float lift) f) => new(f.x, f.lift);
    public static implicit operator Foot((float x, float lift, float pitch) f) => new(f.x, f.lift, f.pitch);
}
