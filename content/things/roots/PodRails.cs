namespace Brondelix.Content;

/// A pod that rides on a root, polished by many rides. The lights of all heroes sit in the pod, the heroes dangle below, and any player's jump lifts it.
/// Places are given as in `LevelPart`.
public static class PodRails
{
    const float Radius = 1.2f, RiderHeight = 5.4f;          // units: radius of the rolling part; height of the heroes' lights above the middle of that part

    /// Sets off at the beginning of the rail as soon as it is switched on.
    public static SceneObject Pod(float x, float y)
    {
        var pod = Template("Pod").OnLayer(Layers.Soul)
            .With<RigidBody>(b => (b.GravityScale, b.Frozen, b.Interpolated, b.Drag) = (Gravity, Freeze.Rotation, true, 0.1f))
            .With<CircleCollider>(c => (c.radius, c.Material) = (Radius, new() { Name = "Pod", friction = 0 }))
            .With<CollidingEnumerator>(e =>
                (e.mask, e.onCollision, e.needToBePlayerOrControlled, e.testRootObject) = (LayerMask.Of(Layers.SoulGround), true, false, false))
            .With<SoulSlider>(s =>
            {
                (s.minSpeedX, s.maxSpeedX, s.maxSpeedY) = (12, 34, 60);
                (s.jumpVector, s.jumpAction, s.groundCheckEnumerator) = (new(0, JumpForce), ActionId.Jump, s.Get<CollidingEnumerator>());
                (s.minDuration, s.maxDuration) = (0.1f, 0.15f);
            })
            .Child(PodArt());
        pod.Child("Seats", o => o.At(0, RiderHeight).With<SetSoulPosOn>(s => s.spacing = 2.6f));
        return LevelPart.Put(pod, x, y + Radius);
    }

    const float Gravity = 7, JumpForce = 329;

    /// The pod while nobody rides in it.
    public static SceneObject EmptyPod(float x, float y) => LevelPart.Put(Template("Empty pod").Child(PodArt()), x, y + Radius);

    static SceneObject PodArt() => Template("Looks")
        .Child("Back", o => o.At(0, -Radius, 0.1f).Drawn("lights/pod-back"))
        .Child("Front", o => o.At(0, -Radius, -0.5f).Drawn("lights/pod-front"));

    /// Draws a rail that bends gently from one place to the next, and returns its solid part.
    /// Switch that part on only for the ride, or it would stop the lights that float over heroes on foot.
    public static SceneObject Rail(params (float x, float y)[] way)
    {
        const int steps = 6;
        List<(float x, float y)> line = [];
        for (int i = 0; i + 1 < way.Length; i++)
            for (int step = 0; step < steps; step++)
            {
                float share = step / (float)steps;
                line.Add((Blend(way[i].x, way[i + 1].x, share), Blend(way[i].y, way[i + 1].y, TavikGeometry.SmoothStep(0, 1, share))));
            }
        line.Add(way[^1]);
        var held = Place("Rail").OnLayer(Layers.SoulGround)
            .With<EdgeCollider>(c => (c.points, c.Material) = ([.. line.Select(LevelPart.World)], new() { Name = "Rail", friction = 0 }));
        var rail = new Plane("Rail", 0.6f, true, "lights");
        rail.Band("rail", "M" + string.Join("L", line.Select(point => $"{LevelPart.X(point.x)} {LevelPart.Y(point.y)}")), step: 30);
        return held;
    }
}
