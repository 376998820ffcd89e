// Finds room for the new body: a larger one needs more space, and a smaller one must be set down on the ground.
public partial class TransformationManager
{
    const int MaxPushes = 6;
    const float PlacingTolerance = 0.02f, FitTolerance = 0.3f;  // units that a body may overlap others: when it is put in place; when checking whether it fits at all
    const float GroundSearchDepth = 1.5f;                       // units to the ground within which a standing body is set down

    static readonly Collider[] nearbyColliders = new Collider[16];
    static readonly Hit[] hitsBelow = new Hit[8];

    /// Whether the form fits where the hero stands, or close by.
    bool HasRoom(PlayerControllerCustom form)
    {
        float half = WidthOf(form) / 2;
        var grounds = LayerMask.Of(Hero.groundLayer, Layers.OnlyPlayerGround);
        var middle = Hero.GetRigidPosition() + Hero.VisualCenterOffset;
        return FreeSpace(middle, 1, grounds, 2 * half) + FreeSpace(middle, -1, grounds, 2 * half) >= 2 * half - FitTolerance;
    }

    static float WidthOf(PlayerControllerCustom form) => form.GetPhysCol() switch
    {
        CapsuleCollider capsule => capsule.size.X,
        BoxCollider box => box.size.X,
        _ => 0,
    };

    static float FreeSpace(Vector2 from, int side, LayerMask grounds, float most) =>
        Physics.RayCast(from, new(side, 0), most, grounds, out var wall, triggers: false) && !wall.Collider.UsesEffector ? wall.Distance : most;

    static void MoveToFreePlace(PlayerControllerCustom body, bool stands)
    {
        if (body.GetPhysCol() is not { } shape || shape == null) return;
        var grounds = LayerMask.Of(body.groundLayer, Layers.OnlyPlayerGround);
        for (int i = 0; i < MaxPushes && PushOut(body, shape, grounds); i++) { }
        if (stands && DistanceToGround(shape, grounds) is { } drop) body.SetPosition(body.GetPosition() - (drop * Footing.Up).WithZ(0));
    }

    // Moves the body out of the collider that it overlaps most. Returns false if it overlaps nothing.
    static bool PushOut(PlayerControllerCustom body, Collider shape, LayerMask grounds)
    {
        var bounds = shape.Bounds;
        Gap worst = default;
        foreach (var other in nearbyColliders.AsSpan(0, Physics.OverlapBox(bounds.Center, bounds.Size, 0, grounds, nearbyColliders, triggers: false)))
            if (!other.UsesEffector && Physics.Distance(shape, other) is { IsOverlapped: true } gap && gap.Distance < worst.Distance) worst = gap;
        if (worst.Distance > -PlacingTolerance) return false;
        body.SetPosition(body.GetPosition() + (worst.Normal * worst.Distance).WithZ(0));
        return true;
    }

    static float? DistanceToGround(Collider shape, LayerMask grounds)
    {
        float nearest = GroundSearchDepth;
        foreach (var hit in hitsBelow.AsSpan(0, shape.Cast(-Footing.Up, GroundSearchDepth, grounds, hitsBelow, triggers: false)))
            if (hit.Normal.Y * Footing.Up.Y > 0.3f) nearest = float.Min(nearest, hit.Distance);
        return nearest < GroundSearchDepth ? nearest : null;
    }
}
