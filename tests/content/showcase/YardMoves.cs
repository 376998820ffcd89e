/// The yard's stations for moves, played by a fully drawn hero.
public class YardMoves : GameTest
{
    readonly Custom2DController hero;

    public YardMoves()
    {
        Scenes.Load("FightYard");
        GameLoop.RunFor(2);
        hero = PlayerNetSpawner.SpawnedPlayers[0];
    }

    Vector2 At => hero.GetRigidPosition();
    bool Is(string state) => hero.stateMachine.IsStateActive(state);

    [Theory]
    [InlineData(1, 60), InlineData(-1, 60), InlineData(1, 144), InlineData(1, 30)]
    public void ARunningHeroVaultsEveryObstacle(int way, int framesASecond)
    {
        // Sorted in the order in which he meets them: for -1, obstacles at 100 and 200 become -100
        // and -200, so the one at 200 comes first.
        var obstacles = Scenes.FindAll<ObstacleTrigger>().OrderBy(each => way * each.Transform.Position.X).ToArray();
        float ground = At.Y;
        hero.SetPosition(new(obstacles[0].Transform.Position.X - way * 14, ground, 0));
        Input.Keyboard.Press(way > 0 ? KeyCode.D : KeyCode.A);
        foreach (var obstacle in obstacles)
        {
            // The height to clear is that of the box on the obstacle's first child, or 1 if it has
            // no child.
            float middle = obstacle.Transform.Position.X, top = obstacle.Transform.ChildCount > 0 ? obstacle.Transform.Child(0).Get<BoxCollider>().size.Y : 1;
            Until(() => way * (At.X - middle) > 0);
            // Checked in the first frame after he passes the middle: he must still be in the
            // vault, with his position higher than the obstacle's top.
            Assert.True(Is(StateNames.LD_Specific) && At.Y - ground > top, $"{obstacle.obstacleType}: {At.Y - ground} high");
            Until(() => Is(StateNames.NormalMovement));
            // The vault has to end more than 3 units behind the obstacle with over 8 of speed
            // left, so that he runs on without a stop.
            Assert.True(way * (At.X - middle) > 3 && way * hero.RigidB2D.Velocity.X > 8, $"{obstacle.obstacleType}: {At.X - middle} behind it at {hero.RigidB2D.Velocity}");
        }

        // Gives up after three seconds of game time, which is 180 frames at 60 a second, and
        // reports nothing itself; the check after each call does that, with the numbers.
        void Until(Func<bool> happens)
        {
            for (int frame = 0; frame < 3 * framesASecond && !happens(); frame++) GameLoop.RunFrame(1.0 / framesASecond);
        }
    }

    [Fact]
    public void AVaultThatIsCutShortMakesTheObstacleSolidAgain()
    {
        var obstacle = Scenes.FindAll<ObstacleTrigger>().First(each => each.obstacleType == ObstacleSize_AnimType.Big);
        hero.SetPosition(new(obstacle.Transform.Position.X - 14, At.Y, 0));
        Input.Keyboard.Press(KeyCode.D);
        Assert.True(GameLoop.RunUntil(() => Is(StateNames.LD_Specific)));
        // Vaulting is turned off before the state is forced to end, or the hero, with D still
        // down, could vault again. If the obstacle stayed passable, two seconds of running would
        // take him beyond it.
        hero.canAvoidObstacle = false;
        hero.stateMachine.TransitionTo(StateNames.NormalMovement);
        hero.AnimatorPlay("Idle");
        GameLoop.RunFor(2);
        Assert.True(At.X < obstacle.Transform.Position.X);
    }

    /// Presses keys at random among dummies that hit back, between crates, and on the slide.
    [Fact]
    public void NoMashingLeavesAHeroStuck()
    {
        KeyCode[] keys = [KeyCode.A, KeyCode.D, KeyCode.D, KeyCode.W, KeyCode.S, KeyCode.Space, KeyCode.J, KeyCode.J, KeyCode.K, KeyCode.LeftShift];
        // The environment variable asks for a longer run; without it there are three rounds, which
        // visit each of the three places once.
        int rounds = int.Parse(Environment.GetEnvironmentVariable("BRONDELIX_SOAK") ?? "3");
        Component[] places = [Scenes.FindAll<DummyMachine>().First(dummy => dummy.attack?.damageValue > 0), Scenes.FindFirst<ObstacleTrigger>(), Scenes.FindFirst<SlideTrigger>()];
        // Taken before any key is pressed, as the measure for the state after each round.
        var (home, own) = (At, Values());
        hero.Fight.receiveDamageRatio = 0;
        for (int round = 0; round < rounds; round++)
        {
            Put(places[round % places.Length].Transform.Position.Flat() + new Vector2(-6, 1));
            for (int press = 0; press < 30; press++)
            {
                var key = keys[Dice.Shared.Int(0, keys.Length)];
                Input.Keyboard.Press(key);
                GameLoop.RunFor(Dice.Shared.Float(0.02f, 0.2f));
                // Released three times out of four, so some keys stay down and overlap with the
                // next ones.
                if (Dice.Shared.Int(0, 4) > 0) Input.Keyboard.Release(key);
                Assert.True(At.Y > home.Y - 4, $"round {round}: in the ground at {At}");
            }
            // Keys left down by the mashing are let go first, or they would keep him moving while
            // he gets 2.5 s at home to settle.
            foreach (var key in keys) Input.Keyboard.Release(key);
            Put(home);
            GameLoop.RunFor(2.5);
            Assert.Equal(own, Values());
        }

        // The tuple is compared value by value, so one flag, speed or state that the mashing left
        // changed fails the round, and the message shows both sets.
        object Values() => (hero.stateMachine.GetLowestActiveStateTag(), hero.EnableInputs, hero.FightP.CanAttack, hero.GetDamageReceiverActivated(), hero.CanFlipCharacter,
            hero.customGravity, hero.alignToGround, hero.Animator.speed, hero.Frozen, hero.Slide, hero.IsGrounded, hero.Fight.attackColliders.attackCol.Enabled);

        void Put(Vector2 place)
        {
            hero.SetPosition(place.WithZ(0));
            // The camera goes with him, so that it doesn't have to travel between places that lie
            // far apart.
            PlayerCamera.singleton.SetPosition(place.WithZ(PlayerCamera.singleton.GetPosition().Z));
        }
    }

    [Fact]
    public void TheHerosGaugeFillsHere() => Assert.True(hero.FightP.CurrentPowerUpRessource > 0.5f);
}
