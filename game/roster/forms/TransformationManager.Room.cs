// A larger body needs more room than the one before it, and a smaller one finds the ground a little further down.
public partial class TransformationManager
{
    const int Tries = 6;
    const float Loose = 0.02f, Tight = 0.3f;                    // units that two bodies may be in each other: when one is put down, and when it is refused
    const float Drop = 1.5f;                                    // units to the ground for one who stands

    static readonly Collider[] around = new Collider[16];
    static readonly Hit[] below = new Hit[8];

    /// Whether the form could stand here, or near by.
    bool HasRoom(PlayerControllerCustom form)
    {
        float half = WidthOf(form) / 2;
        var grounds = LayerMask.Of(Hero.groundLayer, Layers.OnlyPlayerGround);
        var middle = Hero.GetRigidPosition() + Hero.VisualCenterOffset;
        return Reach(middle, 1, grounds, 2 * half) + Reach(middle, -1, grounds, 2 * half) >= 2 * half - Tight;
    }

    static float WidthOf(PlayerControllerCustom form) => form.GetPhysCol() switch
    {
        CapsuleCollider capsule => capsule.size.X,
        BoxCollider box => box.size.X,
        _ => 0,
    };

    static float Reach(Vector2 from, int side, LayerMask grounds, float most) =>
        Physics.RayCast(from, new(side, 0), most, grounds, out var wall, triggers: false) && !wall.Collider.UsesEffector ? wall.Distance : most;

    static void FindPlace(PlayerControllerCustom body, bool stands)
    {
        if (body.GetPhysCol() is not { } shape || shape == null) return;
        var grounds = LayerMask.Of(body.groundLayer, Layers.OnlyPlayerGround);
        for (int i = 0; i < Tries && PushOut(body, shape, grounds); i++) { }
        if (stands && GroundBelow(shape, grounds) is { } drop) body.SetPosition(body.GetPosition() - (drop * Footing.Up).At(0));
    }

    // Out of what it is deepest in; false when it is clear of everything.
    static bool PushOut(PlayerControllerCustom body, Collider shape, LayerMask grounds)
    {
        var bounds = shape.Bounds;
        Gap worst = default;
        foreach (var other in around.AsSpan(0, Physics.OverlapBox(bounds.Center, bounds.Size, 0, grounds, around, triggers: false)))
            if (!other.UsesEffector && Physics.Distance(shape, other) is { IsOverlapped: true } gap && gap.Distance < worst.Distance) worst = gap;
        if (worst.Distance > -Loose) return false;
        body.SetPosition(body.GetPosition() + (worst.Normal * worst.Distance).At(0));
        return true;
    }

    static float? GroundBelow(Collider shape, LayerMask grounds)
    {
        float nearest = Drop;
        foreach (var hit in below.AsSpan(0, shape.Cast(-Footing.Up, Drop, grounds, below, triggers: false)))
            if (hit.Normal.Y * Footing.Up.Y > 0.3f) nearest = float.Min(nearest, hit.Distance);
        return nearest < Drop ? nearest : null;
    }
}
