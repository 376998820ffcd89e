using static Bot;
using static Thumbs;

/// The Potman, against players who watch his poses and one who doesn't.
public class ThePotman : BossTest
{
    protected override string Arena => "Potman";

    [Theory, InlineData(1, 0), InlineData(1, 1), InlineData(1, 2), InlineData(1, 3), InlineData(4, 0)]
    public void WatchingHisPosesWins(int players, int hero)
    {
        var team = Begin(players: players, hero: hero);
        Enter(team);
        Win(team, 300, bot => new PotmanPlayer(bot).Answer());
    }

    /// The two heroes strike the Potman from both sides, and he must still hit one of them now and then.
    [Fact]
    public void TwoHammeringHeroesAreStillStruckNowAndThen()
    {
        var team = Begin(players: 2);
        Enter(team);
        GameLoop.RunFor(4, Frame);
        float end = Clock.Now + 14, hurtAt = Clock.Now, longest = 0;
        Steps Hammering(Bot bot, int side)
        {
            while (Clock.Now < end)
            {
                float way = PlaceOf(Fight.Boss).X + 7 * side - bot.Place.X;
                foreach (var held in MathF.Abs(way) > 4 ? [way > 0 ? Buttons.Right : Buttons.Left] : Strike(side < 0 ? Buttons.Right : Buttons.Left)) yield return held;
            }
        }
        Bot.Play(team, bot => [Hammering(bot, bot.Player == 0 ? -1 : 1)], 20, () =>
        {
            if (team.Any(bot => bot.Hero.HealthManager.CurrentLifeRatio < 1)) hurtAt = Clock.Now;
            longest = MathF.Max(longest, Clock.Now - hurtAt);
            foreach (var bot in team) bot.Hero.HealthManager.SetLifeRatioTo(1);
            Fight.Boss.HealthManager.SetLifeRatioTo(1);
        });
        Assert.InRange(longest, 0, 7);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void TheComputersHeroesHurtEachOfHisShapes(int step) => Assert.InRange(TakenByFriends(60, step), 0.1f, 1);

    static void SeatOnHat(Custom2DController hero, int number)
    {
        for (int i = 0; i < number; i++)
            EnemiesManager.SpawnEnemy(Brondelix.Content.Creatures.Of("Fry"), hero.GetPosition() + new Vector3(i - 4, 1, 0), skipSpawningState: true)
                .Get<AI2DController>().stateMachine.TransitionTo(StateNames.OnHat, hero);
    }

    [Fact]
    public void LittleOnesOnAHatLeaveAHintOnScreen()
    {
        Enter(Begin(step: 1));
        GameLoop.RunFor(4, Frame);
        SeatOnHat(PlayerNetSpawner.SpawnedPlayers[0], 1);
        PlayerUI.Current.ApplyHint(Brondelix.Content.Hints.SoftBelly, 5);
        GameLoop.RunFor(3, Frame);
        Assert.True(PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.SoftBelly));
    }

    [Fact]
    public void WhenHeFallsApartOnlyTheLittleOnesRunOff()
    {
        Enter(Begin(step: 1));
        GameLoop.RunFor(4, Frame);
        var large = EnemiesManager.SpawnEnemy(Brondelix.Content.Creatures.Of("Hound"), new(MiddleOfArena + 20, 1, 0), skipSpawningState: true).Get<AI2DController>();
        SeatOnHat(PlayerNetSpawner.SpawnedPlayers[0], 8);
        GameLoop.RunFor(0.6, Frame);
        Fight.Boss.HealthManager.SetLifeTo(0);
        GameLoop.RunFor(4, Frame);
        Assert.DoesNotContain(Scenes.FindAll<AI2DController>(), each => each.Name.StartsWith("Fry") && !each.IsDead);
        Assert.True(large != null && !large.IsIn(StateNames.FastRunTransition));
    }

    [Theory, InlineData(0), InlineData(1)]
    public void NobodyIsSeenBehindHisScatteredPiecesUntilHeIsWhole(int step)
    {
        Enter(Begin(step));
        GameLoop.RunFor(4, Frame);
        var beaten = Fight.Boss;
        beaten.HealthManager.SetLifeTo(0);
        bool isWhole = false;
        for (float end = Clock.Now + 8; !isWhole && Clock.Now < end;)
        {
            GameLoop.RunFrame(Frame);
            bool isSeen = Scenes.FindAll<AI2DController>().Any(each => each.Get<EnemyGroundStateMachine_Boss_HV>() != null && each.customAnimator.MeshRenderer.Enabled);
            isWhole = Scenes.FindAll<ReconstructionItem>().All(piece => piece.reachedTarget) && isSeen;
            Assert.Equal(isWhole, isSeen);
            if (!isWhole) Assert.Equal(0, PlayerUI.Current.bossLifeBarInfo.LastLifeRatio);
        }
        Assert.True(isWhole && Fight.Boss != beaten);
    }

    [Fact]
    public void HisPotsDropTheirLightsBeforeTheyReturn()
    {
        Enter(Begin());
        GameLoop.RunFor(4, Frame);
        static int Lights() => Scenes.FindAll<Lume>().Count(each => each.Name.StartsWith("PotLight"));
        Assert.Equal(0, Lights());
        Fight.Boss.HealthManager.SetLifeTo(0);
        GameLoop.RunFor(4, Frame);
        Assert.Equal(0, Lights());
        GameLoop.RunFor(1.5f, Frame);
        Assert.Equal((2, 1), (Lights(), Fight.CurrentStep));
    }

    /// At the end of the fight, heroes win by standing in the wind, so that it doesn't reach the boss.
    /// If a hero already stands there when the boss loses his pots, the boss's farewell must still be shown to its end.
    [Fact]
    public void HisFarewellIsShownToTheEnd()
    {
        Enter(Begin(step: 2));
        GameLoop.RunFor(4, Frame);
        var stamp = Scenes.Active.Roots.Single(each => each.Name == "Stamp");          // shown at the end of the farewell: it marks the Potman as a friend
        PlayerNetSpawner.SpawnedPlayers[0].SetPosition(new(MiddleOfArena - 20, 1, 0));
        Fight.Boss.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => stamp.Active, 20, Frame));
    }

    /// Heroes on a drawer wait for the Potman's next spin. The spin must come even if the drawer blocks his way.
    [Fact]
    public void HeAttacksHeroesOnADrawer()
    {
        const float drawer = 38, top = 10, beforeIt = 24.5f;
        Enter(Begin(step: 2));
        GameLoop.RunFor(4, Frame);
        var (hero, potman) = (PlayerNetSpawner.SpawnedPlayers[0], (AI2DController)Fight.Boss);
        hero.SetPosition(new(MiddleOfArena + drawer, hero.GetPosition().Y + top + 1, 0));
        for (float end = Clock.Now + 1; Clock.Now < end; GameLoop.RunFrame(Frame))
        {
            (potman.RigidB2D.Position, potman.RigidB2D.Velocity) = (potman.RigidB2D.Position with { X = MiddleOfArena + beforeIt }, default);
            if (potman.GetSpriteDirection() < 0) potman.FlipCharacter(false);
            potman.stateMachine.TransitionTo(StateNames.NormalMovement);
        }
        Assert.True(potman.WallFront);
        Assert.True(GameLoop.RunUntil(() => potman.stateMachine.IsStateActive(StateNames.RollingAttack), 20, Frame));
    }

    /// A drawer becomes solid down to the bench then. A hero who fought under it must end up on top, not crushed.
    [Fact]
    public void AHeroUnderADrawerSurvivesAsTheLastPartBegins()
    {
        const float drawer = 38, top = 10;
        Enter(Begin(step: 1));
        var lastPart = Scenes.FindAll<PotmanShapeActivable>(inactiveToo: true).First(each => each.drawers.Length > 0);
        foreach (var each in lastPart.drawers) each.StaysAtEnd = true;
        GameLoop.RunFor(4, Frame);
        var hero = PlayerNetSpawner.SpawnedPlayers[0];
        float bench = hero.GetPosition().Y;
        hero.SetPosition(new(MiddleOfArena + drawer, bench, 0));
        GameLoop.RunFor(0.2, Frame);
        lastPart.Activate();
        GameLoop.RunFor(1, Frame);
        Assert.False(hero.IsDead);
        Assert.Equal(bench + top, hero.GetPosition().Y, 1f);
    }

    /// The Potman faces one of two heroes who stand still, and the other is nearer: he must attack all the same.
    [Fact]
    public void HeAttacksBetweenTwoHeroesWhoStandStill()
    {
        Enter(Begin(step: 2, players: 2));
        GameLoop.RunFor(4, Frame);
        var potman = (AI2DController)Fight.Boss;
        foreach (var (i, hero) in PlayerNetSpawner.SpawnedPlayers.Index()) hero.SetPosition(new(MiddleOfArena - 26.8f + 11.6f * i, 1, 0));
        potman.SetPosition(new(MiddleOfArena - 20.7f, potman.GetPosition().Y, 0));
        potman.stateMachine.TransitionTo(StateNames.NormalMovement);
        Assert.True(GameLoop.RunUntil(() => potman.stateMachine.IsStateActive(StateNames.RollingAttack), 30, Frame));
    }

    [Fact]
    public void HammeringNeverGetsHimOffHisHands()
    {
        var team = Begin();
        Enter(team);
        int beaten = 0;
        bool wasThere = true;
        for (float end = Clock.Now + 240; Clock.Now < end && Fight.CurrentStep >= 0;)
        {
            bool isThere = team[0].Hero != null;
            if (wasThere && !isThere) beaten++;
            wasThere = isThere;
            foreach (var held in isThere && Fight.Boss != null ? Strike(team[0].Toward(PlaceOf(Fight.Boss).X)) : [Buttons.Jump, Buttons.None])
            {
                team[0].Thumbs.Hold(held);
                GameLoop.RunFrame(Frame);
            }
        }
        Assert.InRange(Fight.CurrentStep, -1, 1);
        Assert.InRange(beaten, 3, 99);
    }
}
