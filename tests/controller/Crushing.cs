/// Walls and roofs that kill when they close in.
public class Crushing : BodyTest
{
    public Crushing()
    {
        Floor(-60, 60);
        Wait(0.5f);
    }

    static RigidBody Press(Vector2 at, Vector2 size, Vector2 speed, string tag)
    {
        var press = new SceneObject("Press") { Layer = Layers.Ground, Tag = tag };
        press.Transform.Position = at.WithZ(0);
        press.Add<BoxCollider>().size = size;
        var body = press.Add<RigidBody>();
        // A kinematic body keeps its speed whatever it touches, so the hero can't hold a wall
        // back.
        body.Kind = BodyKind.Kinematic;
        body.Velocity = speed;
        return body;
    }

    [Theory]
    [InlineData(6, "", true)]
    [InlineData(6, "", true, 144)]
    [InlineData(6, "", true, 144, true)]
    [InlineData(6, GroundTags.NoCrushKill, false)]
    [InlineData(2, "", false)]
    [InlineData(2, "", false, 30)]
    [InlineData(0, "", false)]
    public void WallsKillWhenTheyCloseInFast(float speed, string tag, bool kills, float frameRate = 60, bool byTransform = false)
    {
        const float half = 2.4f;                    // units from the hero's middle to the middle of a wall that almost touches him
        // Moving walls start 3 units farther out, so they arrive at full speed; standing ones
        // almost touch him from the start.
        float way = speed > 0 ? 3 : 0;
        var left = Press(new(-half - way, 6), new(2, 12), new(byTransform ? 0 : speed, 0), tag);
        var right = Press(new(half + way, 6), new(2, 12), -left.Velocity, tag);
        left.Interpolated = right.Interpolated = true;
        // Ends when the left wall is 0.25 units past the place where it almost touches him. The
        // right one mirrors it. At speed 6 that is 3.25 units, or about 0.54 s.
        while (left.Position.X < -half + 0.25f && speed > 0)
        {
            // The bodies' speed is 0 in this case, so a wall's speed can be known only from its
            // changing position: 6 / 144 = 0.04 units a frame.
            if (byTransform)
                foreach (var wall in new[] { left.Transform, right.Transform }) wall.Position -= Vector3.UnitX * Sign(wall.Position.X) * speed / frameRate;
            GameLoop.RunFrame(1 / frameRate);
        }
        if (speed == 0) Wait(1);
        Assert.Equal(kills, hero.IsDead);
        EngineObject.Destroy(right.Object);
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void ARoofThatComesDownKills(bool moves, bool oneWay, bool kills)
    {
        var roof = Press(new(0, moves ? 10 : 7.3f), new(8, 2), moves ? new(0, -4) : default, "");
        if (oneWay) roof.Object.Add<PlatformEffector>();
        // Destroys the body, not its object: the collider stays and hangs still.
        if (!moves) EngineObject.DestroyNow(roof);
        // The roof's underside sinks from 9 by 4 * 0.9 = 3.6 units to 5.4.
        Wait(0.9f);
        Assert.Equal(kills, hero.IsDead);
    }
}
