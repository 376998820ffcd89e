namespace Brondelix.Content;

/// A fan in the floor. It carries whoever glides, and petals show where it blows.
public static class Fans
{
    /// It stands on the ground and blows so high. `force` is as much as a glider needs, and half of it again.
    public static SceneObject InFloor(float height, float width = 12, float force = 75) => Template("Fan")
        .Child("Art", o => o.At(0, 0, 0.45f).Drawn("glasshouse/things/fan"))
        .Child("Air", o => o.At(0, height / 2).OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(width, height), true))
            .With<Wind>(w =>
            {
                (w.direction, w.force) = (Vector2.UnitY, force);
                (w.massIndependent, w.disableInputOnPlayer) = (true, false);
            })
            .With<ParticleSystem>(p =>
            {
                (p.shape, p.shapeSize) = (ParticleShape.Box, new(width - 3, height, 0));
                (p.startsFull, p.duration) = (true, 2);
                (p.rate, p.lifetime) = (0.5f * height, new(0.8f, 1.6f));
                (p.startSpeed, p.startSize, p.startAngle, p.spin) = (0, new(0.6f, 1.3f), new(0, 360), new(-200, 200));
                p.gravity = new(0, 26, 0);
                p.sizeOver = new Curve(new CurveKey(0, 0), new CurveKey(0.3f, 1), new CurveKey(0.7f, 1), new CurveKey(1, 0));
                p.sprites = [Drawings.Art("effects/leaf-1"), Drawings.Art("effects/leaf-2"), Drawings.Art("effects/leaf-3")];
            }));
}
