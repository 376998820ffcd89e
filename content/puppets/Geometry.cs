namespace Brondelix.Content.Puppets;

/// Works out angles for the limbs of puppets.
public static class Geometry
{
    public static Vector2 Turned(Vector2 v, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Angles.ToRadians);
        return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }

    /// Returns how far two bones must turn for the end of the second to reach the goal. `upper` and `lower` are the bones at rest.
    /// A positive `side` bends the second bone from +x toward +y, like an elbow; a negative one bends it like a knee.
    public static (float upper, float lower) AnglesToReach(Vector2 root, Vector2 goal, Vector2 upper, Vector2 lower, int side)
    {
        float a = upper.Length(), b = lower.Length(), far = a + b;
        var way = goal - root;
        float distance = Soften(MathF.Max(way.Length(), MathF.Abs(a - b) + 1), far);
        float direction = Angles.OfDirection(way);
        float cos = (a * a + distance * distance - b * b) / (2 * a * distance);
        float first = direction - side * MathF.Acos(Math.Clamp(cos, -1, 1)) * Angles.ToDegrees;
        var middle = root + Angles.ToDirection(first) * a;
        float second = Angles.OfDirection(root + Angles.ToDirection(direction) * distance - middle);
        return (Angles.ShortestTurn(Angles.OfDirection(upper), first), Angles.ShortestTurn(Angles.OfDirection(lower), second));
    }

    // a limb stretches slowly just before it is straight, or the knee would snap
    static float Soften(float distance, float far)
    {
        float soft = far * 0.03f, from = far - soft;
        return distance <= from ? distance : from + soft * (1 - MathF.Exp(-(distance - from) / soft));
    }
}
