/// How heroes answer the keys, in units and seconds.
public class Moves : HeroTest
{
    public Moves()
    {
        Floor(-300, 300);
        Wait(0.5f);
    }

    string State => hero.stateMachine.GetLowestActiveStateTag();

    [Fact]
    public void HeStartsAndStopsQuickly()
    {
        Press(KeyCode.D);
        Wait(0.05f);
        Assert.InRange(hero.RigidB2D.Velocity.X, 4, 15);
        Wait(0.2f);
        Assert.InRange(hero.RigidB2D.Velocity.X, 0.85f * hero.MaxRunSpeedX, hero.MaxRunSpeedX);
        float from = At.X;
        Release(KeyCode.D);
        Wait(0.6f);
        Assert.InRange(At.X - from, 1, 3.5f);
        Assert.InRange(hero.RigidB2D.Velocity.X, 0, 0.3f);
    }

    /// Wherever the press falls between two physics steps, the next frame or the one after shows the hero elsewhere or in another pose.
    [Theory]
    [InlineData(KeyCode.D)]
    [InlineData(KeyCode.Space)]
    public void HeReactsToAPressWithinTwoFrames(KeyCode key)
    {
        for (int phase = 0; phase < 6; phase++)
        {
            GameLoop.RunFrame(1 / 60.0);
            var before = Looks();
            Press(key);
            int pictures = 0;
            do GameLoop.RunFrame(1 / 60.0);
            while (++pictures < 10 && Looks() == before);
            Assert.InRange(pictures, 1, 2);
            Release(key);
            Wait(2);
        }

        (Vector3, string, string) Looks() => (hero.Transform.Position, hero.Animator.State().Name, hero.Animator.NextState().Name);
    }

    [Theory]
    [InlineData(0.05f, 3.5f, 6)]
    [InlineData(0.6f, 9.5f, 13)]
    public void TheLongerTheButtonTheHigherTheJump(float held, float lowest, float highest)
    {
        Press(KeyCode.Space);
        float top = At.Y;
        for (int i = 0; i < 60; i++)
        {
            if (i > held * 60) Release(KeyCode.Space);
            Wait(1 / 60f);
            top = float.Max(top, At.Y);
        }
        Assert.InRange(top, lowest, highest);
    }

    void ReverseGravity()
    {
        Floor(-300, 300, 42);                           // the roof that the hero falls to
        new SceneObject("Rules").Add<SpecialRules>().EnableNewRule(SpecialRules.RuleType.ReverseGravitySpecialRule);
        Wait(3);
        Assert.Equal((true, 40f), (hero.IsGrounded, MathF.Round(At.Y)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASecondJumpInTheAirGlidesWhileItIsHeld(bool reversed)
    {
        if (reversed) ReverseGravity();
        float Fall() => reversed ? -hero.RigidB2D.Velocity.Y : hero.RigidB2D.Velocity.Y;
        Tap(KeyCode.Space, 0.3f);
        Wait(0.2f);
        Press(KeyCode.Space);
        Wait(0.9f);
        float glide = Fall();
        Assert.InRange(glide, -8, -5);
        Release(KeyCode.Space);
        Wait(0.2f);
        Assert.True(Fall() < 2 * glide, $"{glide} to {Fall()}");
    }

    [Fact]
    public void HeClingsToAWallAsLongAsTheStickPointsAtIt()
    {
        Wall(3);
        Press(KeyCode.D);
        Tap(KeyCode.Space, 0.4f);
        Wait(0.4f);
        Assert.Equal(StateNames.StickOnWall, State);
        Assert.InRange(hero.RigidB2D.Velocity.Y, -10, -1);
        Assert.Equal(-1, hero.GetSpriteDirection());
        Release(KeyCode.D);
        Wait(0.05f);
        Assert.Equal(StateNames.NormalMovement, State);
    }

    [Fact]
    public void HeClingsToWallsWithReversedGravityToo()
    {
        Wall(20);
        ReverseGravity();
        Press(KeyCode.D);
        Wait(1);
        Tap(KeyCode.Space, 0.4f);
        Wait(0.4f);
        Assert.Equal(StateNames.StickOnWall, State);
        Assert.InRange(hero.RigidB2D.Velocity.Y, 1, 10);
    }

    /// Climbs up between two walls with nothing but jumps.
    [Fact]
    public void HeClimbsFromWallToWall()
    {
        Wall(6);
        Wall(-6);
        hero.SetPosition(new(4, 0, 0));
        Press(KeyCode.D);
        Tap(KeyCode.Space, 0.4f);
        Wait(0.3f);
        var (towards, away) = (KeyCode.D, KeyCode.A);
        float top = At.Y;
        for (int i = 0; i < 4; i++)
        {
            Assert.Equal(StateNames.StickOnWall, State);
            Press(KeyCode.Space);
            Release(towards);
            Press(away);
            Wait(0.4f);
            Release(KeyCode.Space);
            for (int frame = 0; frame < 60 && State != StateNames.StickOnWall; frame++) Wait(1 / 60f);
            (towards, away) = (away, towards);
            Assert.True(At.Y > top + 3, $"jump {i}: {top} to {At.Y}");
            top = At.Y;
        }
    }

    static void Wall(float x) => Floor(x - 1, x + 1, 80, 79);

    [Fact]
    public void DownAndJumpDropThroughABough()
    {
        var bough = Floor(-20, 20, 12, 0.5f);
        bough.Add<PlatformEffector>();
        hero.SetPosition(new(0, 12, 0));
        Wait(0.3f);
        Assert.True(hero.IsGrounded);
        Press(KeyCode.S);
        Tap(KeyCode.Space, 0.1f);
        Wait(0.8f);
        Assert.InRange(At.Y, -0.1f, 0.5f);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(30)]
    [InlineData(45)]
    [InlineData(75)]
    [InlineData(144)]
    public void AJumpIsAsHighAtEveryFrameRate(int rate)
    {
        float High(int pictures, float held)
        {
            float top = 0;
            Wait(0.5f);
            Press(KeyCode.Space);
            for (int i = 0; i < pictures; i++)
            {
                if (i == (int)(pictures * held)) Release(KeyCode.Space);
                GameLoop.Play(1.0 / pictures);
                top = float.Max(top, At.Y);
            }
            return top;
        }
        Assert.Equal(High(60, 0.05f), High(rate, 0.05f), 0.3f);
        Assert.Equal(High(60, 0.5f), High(rate, 0.5f), 0.4f);
    }

    [Fact]
    public void ASlowFrameTakesNothingOffAJump()
    {
        float top = 0;
        double real = Clock.WallTime;
        Press(KeyCode.Space);
        for (int i = 0; i < 50; i++)
        {
            GameLoop.Play(i == 4 ? 0.3 : 1 / 60.0);
            top = float.Max(top, At.Y);
        }
        Assert.InRange(top, 11.5f, 12.5f);
        Assert.Equal(49 / 60.0 + 0.3, Clock.WallTime - real, 0.01);
    }

    /// What every level may ask of every hero: a ledge 10 units up, 17 with the second jump, and a gap of 20.
    [Theory]
    [InlineData("Rasko")]
    [InlineData("Yestin")]
    [InlineData("Borrak")]
    [InlineData("Pellwin")]
    public void EveryHeroReachesWhatLevelsAskFor(string name)
    {
        EngineObject.DestroyNow(hero.Object);
        var player = Make(name);
        Wait(0.3f);
        float High(int jumps)
        {
            float top = 0;
            for (int i = 0; i < 120; i++)
            {
                if (i % 25 == 0 && i / 25 < jumps) Press(KeyCode.Space);
                if (i % 25 == 24) Release(KeyCode.Space);
                Wait(1 / 60f);
                top = float.Max(top, player.GetPosition().Y);
            }
            return top;
        }
        Assert.InRange(High(1), 11, 12);
        Assert.InRange(High(2), 18, 24);

        Press(KeyCode.D);
        Wait(1);
        Press(KeyCode.Space);
        float from = player.GetPosition().X;
        Wait(0.2f);
        while (!player.IsGrounded) Wait(1 / 60f);
        Assert.InRange(player.GetPosition().X - from, 20, 30);
    }

    [Fact]
    public void RunningAndTurningAllocateNothing()
    {
        void Play()
        {
            for (int i = 0; i < 240; i++)
            {
                if (i % 80 == 0) Press(i % 160 == 0 ? KeyCode.D : KeyCode.A);
                if (i % 80 == 60) Release(i % 160 < 80 ? KeyCode.D : KeyCode.A);
                GameLoop.RunFrame(1 / 60.0);
            }
        }
        Play();
        Play();
        Assert.Equal(0, Allocated.By(Play));
    }

    /// Recorded presses, played again in a new game, lead to exactly the same place.
    [Fact]
    public void TheSamePressesLeadToTheSamePlace()
    {
        var first = Play();
        using var again = new Moves();
        Assert.Equal(first, again.Play());
    }

    Vector2 Play()
    {
        Wall(30);
        Wall(-30);
        var dice = new Random(4);
        KeyCode[] keys = [KeyCode.D, KeyCode.Space, KeyCode.A, KeyCode.S];
        for (int i = 0; i < 300; i++)
        {
            var key = keys[dice.Next(keys.Length)];
            if (dice.Next(2) == 0) Press(key);
            else Release(key);
            GameLoop.RunFrame(dice.Next(10, 40) / 1000.0);      // no machine draws its frames at an even pace
        }
        return At;
    }
}
