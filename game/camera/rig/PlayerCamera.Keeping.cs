// Where heroes climb far apart, or a sight draws the eye up, all of them stay between the picture's lower and upper edge.
public partial class PlayerCamera
{
    const float UnderFeet = 5, OverFeet = 11;       // units of the picture that each hero needs
    const float KeepLead = 0.3f;                    // seconds of his fall that are made room for: the camera lags

    /// Neither the leader's weight nor a sight takes the picture away from anybody.
    public bool KeepsEverybody { get; set; }

    /// The nearest height for the rig from which all are seen. If there is none, the lowest is: who is higher comes down by himself.
    float HeightThatShowsAll(float height)
    {
        var view = LiveView;
        float lowest = float.MaxValue, highest = float.MinValue, rig = Transform.Position.Y;
        foreach (var hero in targetControllers)
        {
            if (hero == null || hero.GetTransformPosition().X < view.Left || hero.GetTransformPosition().X > view.Right) continue;       // no height would show him
            float feet = hero.GetTransformPosition().Y, fall = hero.RigidB2D != null ? MathF.Min(hero.RigidB2D.Velocity.Y, 0) : 0;
            (lowest, highest) = (MathF.Min(lowest, feet + fall * KeepLead), MathF.Max(highest, feet));
        }
        if (lowest > highest) return height;
        return MathF.Min(MathF.Max(height, rig + highest + OverFeet - view.Top), rig + lowest - UnderFeet - view.Bottom);
    }

    /// Bends the aim and the move toward it where they would lose somebody.
    void KeepEverybody(float at, ref float aim, ref float move)
    {
        float wanted = move == 0 ? at : aim, kept = HeightThatShowsAll(wanted);       // within the safe zone it wants to stay
        if (kept != wanted) (aim, move) = (kept, Step(1, at, kept, ratio: 1));
    }
}
