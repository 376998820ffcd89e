// Keeps all heroes between the upper and the lower edge of the screen, even if they climb far apart or the level draws the camera up to show something.
public partial class PlayerCamera
{
    const float RoomBelowFeet = 5, RoomAboveFeet = 11; // units below and above each hero's feet that must be on screen
    const float FallLead = 0.3f;                       // the camera makes room for where a falling hero will be after this many seconds, because it lags behind him

    /// Whether all heroes must stay on screen, even if the camera is drawn away by the leader or by something that the level shows.
    public bool KeepsAllInView { get; set; }

    /// Returns the camera height nearest to `height` at which all heroes are on screen.
    /// If there is no such height, the lowest heroes stay on screen: those above can come down by themselves.
    float HeightThatShowsAll(float height)
    {
        var view = CurrentView;
        float lowest = float.MaxValue, highest = float.MinValue, rig = Transform.Position.Y;
        foreach (var hero in targetControllers)
        {
            if (hero == null || hero.GetTransformPosition().X < view.Left || hero.GetTransformPosition().X > view.Right) continue;       // no camera height would show him
            float feet = hero.GetTransformPosition().Y, fall = hero.RigidB2D != null ? MathF.Min(hero.RigidB2D.Velocity.Y, 0) : 0;
            (lowest, highest) = (MathF.Min(lowest, feet + fall * FallLead), MathF.Max(highest, feet));
        }
        if (lowest > highest) return height;
        return MathF.Min(MathF.Max(height, rig + highest + RoomAboveFeet - view.Top), rig + lowest - RoomBelowFeet - view.Bottom);
    }

    /// Corrects the aim and the movement towards it if a hero would go off screen.
    void KeepAllInView(float at, ref float aim, ref float move)
    {
        float wanted = move == 0 ? at : aim, kept = HeightThatShowsAll(wanted);       // a `move` of 0 means that the camera wants to stay where it is
        if (kept != wanted) (aim, move) = (kept, Step(1, at, kept, ratio: 1));
    }
}
