/// How the game works out the force that moves a character, from how far the player pushes the stick.
public class MovementSteps : BodyTest
{
    MovementUtility.MouvementParameters Step(float horizontal) => new()
    {
        horizontal = horizontal,
        direction = Sign(horizontal),
        run = true,
        controller = hero,
        rigidB2D = hero.RigidB2D,
        maxSlopeAngle = 60,
        compensateSlopeRatio = 1,
        compensateSlopeYRatio = 1,
        xDirectionChangeMalusRatioInJump = 0.5f,
        runSpeed = 100,
        maxRunSpeedX = 20,
        maxSpeedY = 30,
        useRaycast = true,
        raycastDist = 7,
    };

    [Theory]
    [InlineData(30, 1, 0.866f, 0.5f, 30)]
    [InlineData(30, -1, -0.866f, -0.5f, 30)]
    [InlineData(-30, 1, 0.866f, -0.5f, -30)]
    public void OnASlopeTheForceFollowsTheGround(float slope, float way, float x, float y, float average)
    {
        Floor(-80, 80, turned: slope);
        hero.SetPosition(new(0, 1, 0));
        Wait(0.3f);
        var dir = Vector2.UnitX;
        var step = Step(way);
        MovementUtility.HandleSlopes(ref dir, LayerMask.None, ref step);
        Assert.Equal(0, Vector2.Distance(new(x, y), dir), 0.01f);
        Assert.Equal(average, hero.LastAverageAngle, 0.1f);
    }

    [Fact]
    public void InTheAirSteeringIsSlowAndSpeedIsLimited()
    {
        var step = Step(1);
        hero.RigidB2D.Velocity = new(-5, -80);
        Assert.Equal(50, MovementUtility.AddForceX(ref step, false, LayerMask.None, false), 0.01f);
        Assert.Equal(new Vector2(-5, -30), hero.RigidB2D.Velocity);
        Assert.Equal((-1, 7), (hero.LastAverageAngle, hero.LastAvrgDistanceToGround));
        hero.RigidB2D.Velocity = new(-20, 0);
        Assert.Equal(0, MovementUtility.AddForceX(ref step, false, LayerMask.None, false));
        step = Step(0);
        hero.RigidB2D.Velocity = new(90, 0);
        Assert.Equal(0, MovementUtility.AddForceX(ref step, false, LayerMask.None, false));
        Assert.Equal(20, hero.RigidB2D.Velocity.X);
    }

    /// Keys are held for one second each time.
    [Theory]
    [InlineData(0, 1, 0, -75.1f)]
    [InlineData(0, -1, 0, 100)]
    [InlineData(0, 0, -1, -74.9f)]
    [InlineData(0, 0, 1, 89.9f)]
    [InlineData(180, 0, 1, 90.1f)]
    [InlineData(180, 0, -1, 254.9f)]
    [InlineData(0, 1, 1, 45)]
    [InlineData(180, -1, 1, 135)]
    [InlineData(0, 1, -1, -45)]
    [InlineData(180, -1, -1, 225)]
    public void KeysTurnTheAimOverTheHead(float from, float hor, float vert, float to)
    {
        GlobalParam.GlobalGameParam.aimingSpeed = 100;
        hero.PlayerInput = Input.Player(0);
        Input.Keyboard.Press(KeyCode.D);
        Frame();
        for (int i = 0; i < 60; i++)
        {
            Frame();
            from = MovementUtility.Aiming(vert, hor, from, hero, false);
        }
        Assert.InRange(from, to - 1.7f, to + 1.7f);
    }

    [Fact]
    public void AStickTurnsTheAimTheShortWay()
    {
        GlobalParam.GlobalGameParam.aimingSpeed = 60;
        GlobalParam.GlobalGameParam.aimingSpeedDependingOnStickMagnitude = null;
        Frame();
        Assert.Equal(40, MovementUtility.Aiming(0.05f, 0.05f, 40, hero, false));
        Assert.Equal(359, MovementUtility.Aiming(-1, 0, 0, hero, false), 0.01f);
        Assert.Equal(180, MovementUtility.Aiming(0, -1, 179.5f, hero, false), 0.01f);
    }
}
