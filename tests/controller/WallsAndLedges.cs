/// How a character feels walls in front and behind, and ledges at its feet.
public class WallsAndLedges : BodyTest
{
    static Collider Block(float x, float y, float width, float height, float turned = 0)
    {
        var block = new SceneObject("Block") { Layer = Layers.Ground };
        block.Transform.Position = new(x, y, 0);
        block.Transform.Angle = turned;
        var box = block.Add<BoxCollider>();
        box.size = new(width, height);
        return box;
    }

    /// A rise that touches the hero. Its surface faces left; `slope` is in degrees.
    static Collider Rise(float slope)
    {
        var rise = new SceneObject("Rise") { Layer = Layers.Ground }.Add<PolygonCollider>();
        var foot = new Vector2(1.2f * MathF.Tan(slope / 2 * Angles.ToRadians) + 0.02f, 0);
        var top = foot + Angles.ToDirection(slope) * 30;
        rise.points = [foot, top, new(60, top.Y), new(60, 0)];
        return rise;
    }

    public WallsAndLedges() => Floor(-60, 60);

    [Theory]
    [InlineData(90, "", false, true)]
    [InlineData(61, "", false, true)]
    [InlineData(60, "", false, false)]
    [InlineData(55, "", false, false)]
    [InlineData(55, GroundTags.NoGround, false, true)]
    [InlineData(90, GroundTags.NotWall, false, false)]
    [InlineData(90, "", true, false)]
    public void ATooSteepSlopeIsAWall(float slope, string tag, bool oneWay, bool isWall)
    {
        var rise = Rise(slope);
        rise.Tag = tag;
        if (oneWay) rise.Object.Add<PlatformEffector>();
        Wait(0.5f);
        Assert.Equal((isWall, false), (hero.WallFront, hero.WallBack));
        Assert.Equal(isWall ? slope : 0, hero.GetWallFrontAngle(), 0.1f);
        Assert.Equal((false, isWall), (hero.GetWallAtLeft(), hero.GetWallAtRight()));
    }

    [Fact]
    public void TurningRoundPutsTheWallBehindAtOnce()
    {
        Block(2.5f, 10, 2, 20);
        Wait(0.5f);
        hero.FlipCharacter(true);
        Frame(2);
        Assert.Equal((false, true, true), (hero.WallFront, hero.WallBack, hero.GetWallAtRight()));
        hero.SetPosition(new(-20, 0, 0));
        Frame(2);
        Assert.False(hero.WallBack || hero.WallFront);
    }

    [Fact]
    public void AWallIsForgottenWhenItVanishes()
    {
        var wall = Block(2.5f, 10, 2, 20);
        var register = wall.Object.Add<RegisterControllers>();
        Wait(0.5f);
        Assert.Equal(register, hero.WallFrontComp.lastWallRegister);
        EngineObject.Destroy(wall.Object);
        Frame(2);
        Assert.False(hero.WallFront || hero.WallFrontComp.lastWallRegister != null);
    }

    [Fact]
    public void MarkersShowOnWhichSideALedgeIs()
    {
        SceneObject Marker(float x, float side)
        {
            var marker = new SceneObject("Corner") { Tag = GroundTags.CliffCorner, Layer = Layers.LevelDesign };
            marker.Transform.Position = new(x, 1, 0);
            marker.Transform.LocalScale = new(side, 1, 1);
            var zone = marker.Add<CircleCollider>();
            (zone.radius, zone.IsTrigger) = (1, true);
            return marker;
        }

        SceneObject right = Marker(1, -1), left = Marker(-20, 1);
        Wait(0.2f);
        var cliffs = hero.nearCliffCheck;
        Assert.Equal((true, false, true), (cliffs.AnyCliff, cliffs.CliffLeft, cliffs.CliffRight));
        right.Active = false;
        Assert.False(cliffs.AnyCliff);
        hero.SetPosition(new(-20, 0, 0));
        Wait(0.1f);
        Assert.Equal((true, false), (cliffs.CliffLeft, cliffs.CliffRight));
        hero.SetPosition(Vector3.Zero);
        Wait(0.1f);
        Assert.False(cliffs.AnyCliff);
        EngineObject.Destroy(left);
    }
}
