using static Bot;

/// The Old Digger, fought by players who watch his paws, his nose and his cap.
public class DiggerFights : WatchedFights
{
    protected override string Arena => "Digger";
    protected override float Reach => Sleepwalker.Reach;

    protected override Steps Choose(Bot bot) => new Sleepwalker(bot, MiddleOfArena).Choose();

    /// There is a springy cap right below, but it doesn't throw them back up.
    [Fact]
    public void HeroesShakenOffABeamStayDown()
    {
        var team = Begin();
        Enter(team);
        Fight.Boss.Object.Active = false;
        SetDown(new(MiddleOfArena - 40, 29), settles: 0.5f);
        Assert.InRange(team[0].Place.Y, 27, 29);
        Scenes.FindAll<Rafter>().MinBy(rafter => PlaceOf(rafter).X).Shake();
        GameLoop.RunFor(1.7, Frame);
        Assert.InRange(team[0].Place.Y, -1, 3);
    }

    /// The Digger doesn't just stand there below the hero.
    [Fact]
    public void HeroesWaitingOnABeamAreSoonShakenOff()
    {
        var team = Begin();
        Enter(team);
        SetDown(new(MiddleOfArena - 40, 29), settles: 0.5f);
        float UntilThen(Func<bool> then)
        {
            float from = Clock.Now;
            GameLoop.RunUntil(then, 20);
            return Clock.Now - from;
        }
        Assert.InRange(UntilThen(() => !Fight.Boss.Fight.blockEveryThing), 1, 7);
        Assert.InRange(UntilThen(() => team[0].Place.Y < 10), 3, 9);
    }

    /// When all are quiet, the Digger goes for the nearest hero. That can't be one who has left.
    [Fact]
    public void HeSmellsThePlayerAfterAFriendWasSentHome()
    {
        var team = Begin();
        Enter(team);
        PlayerNetSpawner.BringInHeroFor(1);
        var friend = PlayerNetSpawner.hardwareController[1];
        GameLoop.RunUntil(() => friend.HasLivingCharacter, 5, Frame);
        friend.spawnedPlayer.SetPosition(Fight.Boss.Transform.Position);
        GameLoop.RunFor(0.1, Frame);
        PlayerNetSpawner.DismissFriend(friend);
        GameLoop.RunFor(7, Frame);
        Assert.True(team[0].Hero.GenerateFightZones);
    }

    [Fact]
    public void HeStaysDizzyLongerAfterBeatingTwoHeroes()
    {
        var team = Begin();
        Enter(team);
        float usually = MeasureDizziness();
        for (int beaten = 0; beaten < 2; beaten++)
        {
            team[0].Hero.HealthManager.SetLifeTo(0);
            for (int frame = 0; frame < 600 && (frame < 60 || team[0].Hero == null); frame++)
            {
                team[0].Thumbs.Hold(frame % 30 < 4 ? Thumbs.Buttons.Jump : Thumbs.Buttons.None);
                GameLoop.RunFrame(Frame);
            }
        }
        Assert.InRange(MeasureDizziness() / usually, 1.3f, 2);
    }

    [Fact]
    public void OnEasyHeIsOpenForLongerFromTheStart()
    {
        DifficultyMode.Save(DifficultyMode.Difficulty.Easy);
        Enter(Begin());
        Assert.InRange(EasierAfterLosses.TimeFactorFor(Fight.Boss), 1.5f, 2);
    }

    /// As long as the boss sobs, the hint "Reach under the bed" is shown, even to a hero who was beaten together with him.
    [Theory, InlineData(false), InlineData(true)]
    public void HeSobsUntilSomebodyReachesUnderTheBed(bool both)
    {
        var team = Begin();
        Enter(team);
        var digger = (AI2DController)Fight.Boss;
        digger.HealthManager.SetLifeTo(0);
        if (both) team[0].Hero.HealthManager.SetLifeTo(0);
        GameLoop.RunFor(25, Frame);
        Assert.True(digger.Object.ActiveInHierarchy && digger.IsAnimatorStateWithNameActive("Sobs"));
        Bot.Play(team, _ => [Reach()], 20);
        GameLoop.RunFor(0.5, Frame);
        Assert.False(digger.Object.ActiveInHierarchy);

        // presses the grab button every few seconds, until a cutscene begins
        static Steps Reach()
        {
            while (true)
                foreach (var held in Tap(Thumbs.Buttons.Grab, 420))
                {
                    if (CinematicManager.isInCinematic) yield break;
                    yield return held;
                }
        }
    }

    static float MeasureDizziness()
    {
        var digger = (AI2DController)Fight.Boss;
        digger.stateMachine.TransitionTo(StateNames.RollingStun);
        float from = Clock.Now;
        Assert.True(GameLoop.RunUntil(() => !digger.IsIn(StateNames.RollingStun), 12, Frame));
        return Clock.Now - from;
    }

    // After his first attack, the boss only does what a test asks for.
    (AI2DController Digger, Bot[] Team) BeginCalmly()
    {
        var team = Begin(step: 1);
        Enter(team);
        var digger = (AI2DController)Fight.Boss;
        digger.Get<TrickSequence>().Enabled = false;
        Assert.True(GameLoop.RunUntil(() => digger.IsIn(StateNames.AfterAttack), 12, Frame));
        return (digger, team);
    }

    static void DropRocks(AI2DController digger)
    {
        var shakes = digger.GetBelow<ShakesTheRoof>();
        shakes.roof.whereToSpawn = [shakes.roof.whereToSpawn[2], shakes.roof.whereToSpawn[5]];       // not on the springy caps
        shakes.DropFewRocks();
    }

    /// Rocks that stayed would lie between the boss and the heroes who strike at him.
    [Theory, InlineData(false), InlineData(true)]
    public void RocksBurstAsHeGetsDizzyUnlessSomebodyHoldsThem(bool isHeld)
    {
        var (digger, team) = BeginCalmly();
        DropRocks(digger);
        GameLoop.RunFor(2, Frame);
        var rocks = Scenes.FindAll<FallingRock>();
        Assert.Equal(2, rocks.Count());
        var near = rocks.First();
        SetDown(PlaceOf(near.rock) - new Vector2(3, 1), settles: 0.2f);
        if (isHeld) Bot.Play(team, _ => [Hold(Thumbs.Buttons.Right, 2), Hold(Thumbs.Buttons.Grab, 4), Hold(Thumbs.Buttons.None, 40)], 2);
        digger.stateMachine.TransitionTo(StateNames.RollingStun);
        GameLoop.RunFor(0.3, Frame);
        Assert.Equal(isHeld ? [near] : [], Scenes.FindAll<FallingRock>());
    }

    [Fact]
    public void ARockNeverBreaksInAHerosHands()
    {
        var (digger, team) = BeginCalmly();
        DropRocks(digger);
        GameLoop.RunFor(0.2, Frame);
        foreach (var rock in Scenes.FindAll<FallingRock>()) rock.crumbleDelay = 3;
        GameLoop.RunFor(1.8, Frame);
        var near = Scenes.FindAll<FallingRock>().First();
        SetDown(PlaceOf(near.rock) - new Vector2(3, 1), settles: 0.2f);
        Bot.Play(team, _ => [Hold(Thumbs.Buttons.Right, 2), Hold(Thumbs.Buttons.Grab, 4), Hold(Thumbs.Buttons.None, 40)], 2);
        GameLoop.RunFor(2, Frame);
        Assert.Equal([near], Scenes.FindAll<FallingRock>());
    }

    /// The boss's blows bring down rocks, and some of them land only when he is already dizzy.
    [Fact]
    public void ARockThatLandsWhileHeIsDizzyCanBeThrownAtHim()
    {
        var (digger, team) = BeginCalmly();
        DropRocks(digger);
        GameLoop.RunFor(1.3, Frame);
        digger.stateMachine.TransitionTo(StateNames.RollingStun);
        GameLoop.RunFor(0.4, Frame);
        var rock = Scenes.FindAll<FallingRock>().First().rock;
        digger.SetPosition(rock.Transform.Position + new Vector3(9, -1, 0));
        SetDown(PlaceOf(rock) - new Vector2(3, 1), settles: 0.1f);
        float life = digger.HealthManager.CurrentLife;
        Steps lifts = [.. Hold(Thumbs.Buttons.Right, 2), .. Hold(Thumbs.Buttons.Grab, 4), .. Hold(Thumbs.Buttons.None, 24)];
        Steps throws = [.. Hold(Thumbs.Buttons.Right | Thumbs.Buttons.Grab, 4), .. Hold(Thumbs.Buttons.None, 30)];
        Bot.Play(team, _ => [lifts, throws], 3);
        Assert.Equal(12, life - digger.HealthManager.CurrentLife);
    }

    [Fact]
    public void APillowStruckBackMakesHimSneeze()
    {
        var (digger, team) = BeginCalmly();
        SetDown(new(PlaceOf(digger).X - 24, 1), settles: 0.2f);
        digger.stateMachine.TransitionTo(StateNames.SpecialAttack, new AttackStateParam { attackSetIndex = (int)EnemyAttackSetType.Distance });
        Bot.Play(team, bot => [Catch(bot, digger)], 8);
    }

    static Steps Catch(Bot bot, AI2DController digger)
    {
        while (!digger.IsIn(StateNames.Sneeze))
        {
            var pillow = Scenes.FindAll<Pillow>().FirstOrDefault(each => each.Object.ActiveInHierarchy && Vector2.Distance(PlaceOf(each), bot.Place + new Vector2(0, 3)) < 11);
            foreach (var held in pillow == null ? [Thumbs.Buttons.None] : Strike(PlaceOf(pillow).Y - bot.Place.Y > 6 ? Thumbs.Buttons.Up : bot.Toward(PlaceOf(pillow).X))) yield return held;
        }
    }
}
