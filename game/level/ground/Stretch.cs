/// A straight piece of the ground's edge. If it runs to the right, the ground is below it.
readonly record struct Stretch(Vector2 From, Vector2 To)
{
    public Vector2 Way => To - From;
    public float Length => Way.Length();
    public float Angle => Angles.OfDirection(Way);

    /// Creates a box along the stretch, as deep as `thickness`. The box lies inside the ground or, if `thickness` is below 0, outside.
    public SceneObject Box(float thickness, Transform below, string name, GroundFXInfo steps)
    {
        var way = Unit(Way);
        var box = new SceneObject(name, below);
        box.Transform.SetWorld(((From + To) / 2 + new Vector2(way.Y, -way.X) * thickness / 2).WithZ(0), Angles.PlaneRotation(Angle));
        box.Transform.ChangeGlobalScaleTo(Vector3.One);
        box.Add<BoxCollider>().size = new(Length, MathF.Abs(thickness));
        box.Add<VisibleCollider>();
        if (steps != null) box.Add<GroundFXInfo>().type = steps.type;
        return box;
    }
}
