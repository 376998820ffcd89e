/// Presses keys to play the course, which shows everything that bodies can meet. Places are in units from `origin`, which lies on the ground.
public class BodyCourseTests : GameTest
{
    /// <summary>
    /// Put adds it and At takes it off, so both speak in units of the course: Put(102, 0.1f) sets
    /// the hero at world (102, -15.4).
    /// </summary>
    static readonly Vector2 origin = new(0, -15.5f);

    readonly Course course;

    PlayerControllerCustom Hero => course.Hero;
    Vector2 At => Hero.GetRigidPosition() - origin;

    /// <summary>
    /// The test framework makes a new instance for each case, so each begins in a freshly loaded
    /// scene, after half a second of play without keys.
    /// </summary>
    public BodyCourseTests()
    {
        Scenes.Load("Test_Body");
        course = Scenes.FindFirst<Course>();
        GameLoop.RunFor(0.5);
    }

    /// <summary>
    /// Velocity is cleared too, or the speed from an earlier step would carry on from the new
    /// place. Callers give a height a little above the ground, and let the game run so that the
    /// hero lands.
    /// </summary>
    void Put(float x, float y)
    {
        Hero.SetPosition((new Vector2(x, y) + origin).WithZ(0));
        Hero.RigidB2D.Velocity = Vector2.Zero;
    }

    static void Hold(KeyCode key, double seconds)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFor(seconds);
        Input.Keyboard.Release(key);
    }

    [Fact]
    public void TheCourseCanBeWalkedFromEndToEnd()
    {
        Input.Keyboard.Press(KeyCode.D);
        // D stays down all the way while Space is held and let go. 120 rounds of 0.75 s allow 90 s
        // of game time, so a hero who gets stuck ends in the failed check below and not in an
        // endless loop.
        for (int i = 0; i < 120 && At.X < 1030; i++)
        {
            Hold(KeyCode.Space, 0.4);
            GameLoop.RunFor(0.35);
        }
        Assert.True(At.X >= 1030, $"{At}");
    }

    [Fact]
    public void HeroesRunUpTheSteepestSlopeButNoSteeperOne()
    {
        Put(102, 0.1f);
        GameLoop.RunFor(0.5);
        Input.Keyboard.Press(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => At.X > 108.5f, 2));
        // Ground contact is checked after each step of the clock, so that even one step in the air
        // on the way from 108.5 to 113 fails.
        while (At.X < 113)
        {
            GameLoop.RunFor(Clock.Step);
            Assert.True(Hero.IsGrounded, $"{At}");
        }
        // D is still down here. The hero gets two seconds to run into the steeper slope, then has
        // to stay grounded within 0.05 of one place for 50 steps.
        Put(154, 0.1f);
        GameLoop.RunFor(2);
        var place = At;
        for (int i = 0; i < 50; i++)
        {
            GameLoop.RunFor(Clock.Step);
            Assert.True(Hero.IsGrounded && Vector2.Distance(place, At) < 0.05f, $"{place} {At}");
        }
        // Beyond 157 shows that he did run up to the slope from 154; below 161 shows that he
        // didn't climb it.
        Assert.InRange(At.X, 157, 161);
    }

    /// <summary>
    /// The same hill is run in both directions, since leaving the ground on the way down depends on
    /// which side is met first.
    /// </summary>
    [Theory]
    [InlineData(20, KeyCode.D, 96)]
    [InlineData(94, KeyCode.A, 20)]
    public void RunningHeroesStayOnAHill(float from, KeyCode key, float to)
    {
        Put(from, 0.1f);
        GameLoop.RunFor(0.3);
        Input.Keyboard.Press(key);
        while (key == KeyCode.D ? At.X < to : At.X > to)
        {
            GameLoop.RunFrame(1 / 60.0);
            Assert.True(Hero.IsGrounded, $"{At}");
        }
        Input.Keyboard.Release(key);
        GameLoop.RunFor(1);
        // A second after the key is let go he must be back at ground height, within 0.03, which
        // also shows that the far side of the hill was reached.
        Assert.Equal(0, At.Y, 0.03f);
    }

    [Fact]
    public void TheFerryCarriesAndTheBeltsPull()
    {
        var ferry = Scenes.FindFirst<ApplySimilarForces>();
        Put(ferry.Transform.Position.X, 0.2f);
        // The offset from the ferry is kept, not the place, because the ferry moves. In eight
        // seconds without keys the hero may drift at most 1.5 units from that offset.
        float place = At.X - ferry.Transform.Position.X;
        for (int i = 0; i < 8; i++)
        {
            GameLoop.RunFor(1);
            Assert.True(Hero.IsGrounded);
            Assert.Equal(place, At.X - ferry.Transform.Position.X, 1.5f);
        }
        // No key is down, so only the belt can move him: more than 5 units to the right from 492,
        // and below from 518 more than 5 to the left.
        Put(492, 0.6f);
        GameLoop.RunFor(0.7);
        Assert.True(At.X > 497, $"{At}");
        Put(518, 0.6f);
        GameLoop.RunFor(0.7);
        Assert.True(At.X < 513, $"{At}");
    }

    [Fact]
    public void HeroesSlideOnIceAndSitOnSlopes()
    {
        // Returns how far the hero still travels in the second after D is let go, following a run
        // of 0.8 s.
        float Brake(float x)
        {
            Put(x, 0.3f);
            Hold(KeyCode.D, 0.8);
            float from = At.X;
            GameLoop.RunFor(1);
            return At.X - from;
        }

        // Comparing two places keeps the test free of exact braking distances: if he coasts 2
        // units at 285, he must coast over 8 at 562.
        Assert.True(Brake(562) > 4 * Brake(285));
        // Dropped from 15 units up without keys, he must be sliding after half a second, and two
        // seconds after the drop be past 700 and out of the slide.
        Put(678, 15);
        GameLoop.RunFor(0.5);
        Assert.True(Hero.stateMachine.IsStateActive(StateNames.Slide));
        GameLoop.RunFor(1.5);
        Assert.True(At.X > 700, $"{At}");
        Assert.False(Hero.stateMachine.IsStateActive(StateNames.Slide));
    }

    [Fact]
    public void WindLiftsAndHoldsBack()
    {
        Put(744, 1);
        GameLoop.RunFor(2);
        Assert.True(At.Y > 14, $"{At}");
        Put(768, 0.1f);
        Hold(KeyCode.D, 0.5);
        // The limit applies after half a second of running, when the wind must still keep his
        // speed below 20.
        Assert.True(Hero.RigidB2D.Velocity.X < 20, $"{Hero.RigidB2D.Velocity}");
    }

    [Theory]
    [InlineData(824)]
    [InlineData(856)]
    public void ThePressKillsAndTheHeroComesBackFromThePool(float x)
    {
        Put(x, 0.1f);
        var before = Hero;
        Assert.True(GameLoop.RunUntil(() => Hero.IsDead, 8));
        // Death and return are awaited one after the other; the second wait alone would succeed at
        // once on a hero who was never hit.
        Assert.True(GameLoop.RunUntil(() => !Hero.IsDead, 2));
        GameLoop.RunFor(0.5);
        // Hero is read from the course again, so this shows that the same object came back and not
        // a new one. He must stand within 5 units of 800 and obey the keys again.
        Assert.Same(before, Hero);
        Assert.True(Hero.IsGrounded && MathF.Abs(At.X - 800) < 5, $"{At}");
        Hold(KeyCode.D, 0.6);
        Assert.True(At.X > 805, $"{At}");
    }

    [Fact]
    public void TheBlueLightOpensTheWayThroughTheHill()
    {
        Put(876, 0.1f);
        Input.Keyboard.Press(KeyCode.D);
        Hold(KeyCode.Space, 0.4);
        Assert.True(GameLoop.RunUntil(() => At.X > 917, 4));
        // Height below 1 at 917 shows that he goes through the hill and not over it. By 952 the
        // switch must be undone, with ordinary ground under him.
        Assert.True(Hero.UseSecondaryGround && At.Y < 1, $"{At}");
        Assert.True(GameLoop.RunUntil(() => At.X > 952, 4));
        Assert.True(!Hero.UseSecondaryGround && Hero.IsGrounded, $"{At}");
    }

    [Fact]
    public void HeroesRunUpsideDownAndComeDownAgain()
    {
        Put(970, 0.1f);
        GameLoop.RunFor(2);
        // With no key pressed he has to end up more than 20 units above the ground and walking on
        // the roof; the run to the right then brings him past 990 and down again.
        Assert.True(Hero.IsGrounded && Hero.WalkOnRoof() && At.Y > 20, $"{At}");
        Hold(KeyCode.D, 1.5);
        GameLoop.RunFor(1);
        Assert.True(At.X > 990 && Hero.IsGrounded && !Hero.WalkOnRoof() && At.Y < 1, $"{At} {Hero.GetRigidBody2DRotation()}");
    }

    [Fact]
    public void GroundAndWallsCanBeSwitchedOffByTheirTags()
    {
        Put(1018, 4.1f);
        GameLoop.RunFor(0.5);
        Assert.False(Hero.IsGrounded);
        Put(1026.7f, 0.1f);
        Hold(KeyCode.D, 0.5);
        Assert.False(Hero.WallFront);
        // The counterpart of the first case: from the same height of 4.1 he finds ground here, but
        // none at 1018.
        Put(1030, 4.1f);
        GameLoop.RunFor(0.5);
        Assert.True(Hero.IsGrounded);
    }
}
