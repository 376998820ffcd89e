namespace Brondelix.Content.Puppets;

/// Bones that trail behind the body: a scarf, a leaf, a cloak. Each is pulled back to its shape, falls, and drifts with the wind.
public class Chain
{
    const float gravity = 4000;      // drawing units per second squared
    const float minHeight = 14;      // half the thickness of cloth that lies on the ground

    public readonly Joint Anchor;
    public readonly Joint[] Bones;
    readonly Fabric fabric;
    readonly float hangingLength;    // how far down its free end hangs at rest
    readonly Vector2[] points, speeds;
    bool isAtRest = true;

    /// Degrees by which the whole shape is turned, as by a knee under a skirt.
    public float Pushed;

    public Chain(Joint anchor, Joint[] bones, Fabric fabric)
    {
        (Anchor, Bones, this.fabric) = (anchor, bones, fabric);
        hangingLength = bones[0].PlaceAtRest.Y - (bones[^1].PlaceAtRest + Angles.ToDirection(bones[^1].Angle) * bones[^1].Length).Y;
        (points, speeds) = (new Vector2[bones.Length + 1], new Vector2[bones.Length + 1]);
    }

    public void Rest() => isAtRest = true;

    /// Mirrors the chain when the body turns round.
    public void Mirror()
    {
        for (int i = 0; i < points.Length; i++)
        {
            points[i].X *= -1;
            speeds[i].X *= -1;
        }
    }

    /// <param name="wind">The air's speed past the body.</param>
    /// <param name="phase">How far the cloth's wave has got: 1 is a whole wave.</param>
    /// <param name="billow">Widens the far end.</param>
    /// <param name="onGround">Whether the body stands on the ground, through which no cloth can fall.</param>
    public void Step(float seconds, Vector2 wind, float phase, float billow, bool onGround)
    {
        points[0] = Anchor.Point(Bones[0].PlaceAtRest);
        float gathered = onGround && !fabric.LiesOnGround && hangingLength > 0 ? Math.Clamp(points[0].Y / hangingLength, 0.3f, 1) : 1;
        float turn = Anchor.Turn + Pushed, back = isAtRest ? 1 : 1 - MathF.Exp(-fabric.Stiffness * seconds);
        for (int i = 0; i < Bones.Length; i++)
        {
            var bone = Bones[i];
            float length = bone.Length * gathered;
            var before = points[i + 1];
            if (i < fabric.Curl.Length) turn += fabric.Curl[i];
            var shape = points[i] + Angles.ToDirection(bone.Angle + turn) * length;
            var point = shape;
            if (!isAtRest)
            {
                speeds[i + 1] += seconds * (new Vector2(0, -gravity * fabric.Weight) + fabric.Air * (Wave(wind, phase, i) - speeds[i + 1]));
                point = before + speeds[i + 1] * seconds;
                point += (shape - point) * back;
                if (onGround && fabric.LiesOnGround) point.Y = MathF.Max(point.Y, minHeight);
            }
            float bent = Math.Clamp(Angles.ShortestTurn(bone.Angle + turn, Angles.OfDirection(point - points[i])), -fabric.MaxBend, fabric.MaxBend);
            var held = points[i] + Angles.ToDirection(bone.Angle + turn + bent) * length;
            speeds[i + 1] = isAtRest ? default : (held - before) / seconds;
            // a pull on one bone also pulls at the bone before it, or the chain would crack like a whip
            if (i > 0 && !isAtRest) speeds[i] -= 0.92f * (held - point) / seconds;
            point = held;
            points[i + 1] = point;
            bone.Spot = points[i];
            bone.Turn = turn + bent;
            bone.Scale = new(gathered, 1 + fabric.Billow * billow * (i + 1) / Bones.Length);
            turn = bone.Turn;
        }
        isAtRest = false;
    }

    Vector2 Wave(Vector2 wind, float phase, int bone)
    {
        // a storm doesn't make the cloth wave much wider than a breeze, only faster
        float push = fabric.Flutter * MathF.Sin((phase - bone * 0.22f) * MathF.Tau);
        return wind + new Vector2(-wind.Y, wind.X) * push / (wind.Length() + 200);
    }
}
