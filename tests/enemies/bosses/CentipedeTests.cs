/// Fights against the Hedge Centipede. Players who watch what he does win; players who only hammer on the buttons lose.
public class CentipedeTests : BossTest
{
    protected override string Arena => "Hedge";

    static EnemyGroundStateMachine_Boss_Centipede_Tail Tail => Scenes.FindFirst<EnemyGroundStateMachine_Boss_Centipede_Tail>();

    /// Running out of time doesn't count as a win.
    static bool Wins(Bot[] team, float seconds, Func<Gardener, Func<bool>, Steps> plays)
    {
        Enter(team);
        var fight = Fight;
        try { Bot.Play(team, bot => [plays(new(bot), () => fight.IsWon || !ReferenceEquals(Fight, fight))], seconds); }
        catch (TimeoutException) { }
        return fight.IsWon;
    }

    [Theory, InlineData(0, 1), InlineData(1, 1), InlineData(2, 1), InlineData(3, 1), InlineData(0, 4)]
    public void WatchingHimWinsWithEachHeroAndWithFour(int hero, int players) =>
        Assert.True(Wins(Begin(hero: hero, players: players), 300, static (gardener, isOver) => gardener.Answer(isOver)));

    /// The player loses all four heroes, and then the fight begins again.
    [Fact]
    public void HammeringLosesTheFight()
    {
        var team = Begin();
        Enter(team);
        var fight = Fight;
        Bot.Play(team, bot => [new Gardener(bot).Hammer(() => fight.IsWon || !ReferenceEquals(Fight, fight))], 320);
        Assert.False(fight.IsWon);
    }

    [Fact]
    public void HisFaceCriesOutWhenHisTailIsStruck() => AssertCriesOut("Foe_centipede_Ouch", static (bot, isOver) => new Gardener(bot).Answer(isOver), step: 1);

    /// The boss follows heroes into the ditch, and his lower end stays in the ground there as well.
    [Theory, InlineData(1), InlineData(4)]
    public void HisLowerEndStaysInTheGroundWhenHeroesJumpNearby(int players)
    {
        var team = Begin(players: players);
        Enter(team);
        var he = Fight.Boss;
        float land = Brondelix.Content.LevelPart.World(0, 0).Y, end = Clock.Now + 20, depth = 0;
        Bot.Play(team, bot => [Leaping(bot, he, () => Clock.Now > end)], 25, () =>
        {
            foreach (var body in PlayerNetSpawner.SpawnedPlayers.Append(he)) body.HealthManager.SetLifeRatioTo(1);
            float x = he.Transform.Position.X - MiddleOfArena, y = he.Transform.Position.Y - land;
            depth = MathF.Min(depth, y);
            if (x is > -9 and < 1) Assert.Equal(-5, y, 0.1f);
            else if (x is > 8 or < -16) Assert.Equal(0, y, 0.1f);
        });
        Assert.Equal(-5, depth, 0.1f);
    }

    static Steps Leaping(Bot bot, CustomBehavior he, Func<bool> isOver)
    {
        while (!isOver())
        {
            float way = he.Transform.Position.X - bot.Place.X;
            var toward = way > 0 ? Thumbs.Buttons.Right : Thumbs.Buttons.Left;
            foreach (var held in MathF.Abs(way) > 6 ? Bot.Hold(toward, 1) : [.. Bot.Hold(Thumbs.Buttons.Jump, 14), .. Bot.Strike(toward), .. Bot.Strike(toward)]) yield return held;
        }
    }

    /// Bosses take less damage from each of four heroes. But if three only look on, the one who fights mustn't pay for them.
    [Fact]
    public void FriendsWhoOnlyLookOnDontMakeHimTougher()
    {
        var team = Begin(players: 4);
        Enter(team);
        float Felt() => Controller2DFightComponent.ApplyMultiplayerRatio(1, false, Fight.Boss) * Fight.Boss.GetReceiveDamageMultiplier();
        Assert.Equal(0.42f, Felt(), 0.01f);
        Bot.Play(team[..1], bot => [.. Enumerable.Repeat(Bot.Strike(Thumbs.Buttons.Left), 62)], 20);
        Assert.Equal(1, Felt(), 0.01f);
    }

    /// The way on is shut until the boss is beaten.
    [Fact]
    public void NoArrowSendsHeroesOnAtTheWallOfThePit()
    {
        var team = Begin(step: 1);
        Enter(team);
        Fight.Boss.Object.Active = false;
        Bot.SetDown(new(MiddleOfArena - 8, -5), settles: 0.5f);
        for (float end = Clock.Now + 5; Clock.Now < end;)
        {
            team[0].Thumbs.Hold(Thumbs.Buttons.Left);
            GameLoop.RunFrame(Bot.Frame);
            Assert.False(PlayerUI.Current.continueArrow.Object.ActiveInHierarchy);
        }
        Assert.True(team[0].Hero.WallFront);
    }

    [Fact]
    public void TheTailLetsGoHoweverItsGripEnds()
    {
        var team = Begin(step: 1);
        Enter(team);
        var hero = team[0].Hero;
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        for (float time = 0; time < 8 && !hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded); time += Clock.Step) GameLoop.RunFrame(Clock.Step);
        GameLoop.RunFor(1.5);
        Assert.True(hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded) && PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.ShakeFree));
        Tail.TransitionTo(StateNames.AfterAttack);
        GameLoop.RunFor(0.5);
        Assert.False(hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded) || PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.ShakeFree));
    }

    [Fact]
    public void TheTailCarriesOnIfTheHeldPlayerLeavesTheGame()
    {
        var team = BeginCalmly(players: 2);
        var hero = team[1].Hero;
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        Bot.Play(team, bot => [Bot.Until(() => hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded))], 8);
        PlayerNetSpawner.DesactivateHardware(1, true, false);
        GameLoop.RunFor(3, Bot.Frame);
        Assert.False(Tail.IsStateActive(StateNames.GrabPlayerTailAttackState));
    }

    /// While a hero blinks, the tail aims at him and waits.
    [Fact]
    public void TheTailStrikesEvenIfTheBlinkingHeroLeaves()
    {
        var team = BeginCalmly();
        var hero = (PlayerControllerCustom)team[0].Hero;
        hero.InvincibleBonus();
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)EnemyAttackSetType.OtherSide, randomChoose = true });
        PlayerNetSpawner.ChangePlayerTo(hero, 1, false, true);
        Assert.True(GameLoop.RunUntil(() => Tail.IsStateActive(StateNames.Attack), 8, Bot.Frame));
    }

    [Fact]
    public void TheTailLetsGoEvenOfHeroesWhoDontShake()
    {
        var team = BeginCalmly();
        var hero = team[0].Hero;
        bool IsHeld() => hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded);
        bool wasTold = false;
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        Bot.Play(team, _ => [Bot.Until(IsHeld), Bot.Until(() => !IsHeld())], 16, () => wasTold |= PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.ShakeFree));
        Assert.True(wasTold);
        Assert.InRange(hero.HealthManager.CurrentLife, 70, 80);
    }

    [Theory, InlineData(EnemyAttackSetType.Normal), InlineData(EnemyAttackSetType.OtherSide)]
    public void TheTailHurtsWhenItIsSeenToArrive(EnemyAttackSetType side) => AssertTipIsThereWhenItHurts(BeginCalmly()[0].Hero, side);

    /// From the right, the tail shoots past his face on its way to the hero.
    [Fact]
    public void TheTailDoesntHurtHisFaceInPassing()
    {
        var hero = BeginCalmly()[0].Hero;
        hero.SetPosition(hero.GetPosition() with { X = MiddleOfArena + 20 });
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)EnemyAttackSetType.OtherSide, randomChoose = true });
        Assert.True(GameLoop.RunUntil(() => Tail.IsStateActive(StateNames.Attack), 8, Bot.Frame));
        hero.SetPosition(hero.GetPosition() with { X = MiddleOfArena - 35 });        // gets away just in time
        float life = Tail.controller.HealthManager.CurrentLife;
        GameLoop.RunFor(0.8, Bot.Frame);
        Assert.Equal(life, Tail.controller.HealthManager.CurrentLife);
    }

    /// From off screen, the tail aims at heroes who stand at the end of the land.
    [Theory, InlineData(EnemyAttackSetType.Normal, -42), InlineData(EnemyAttackSetType.OtherSide, 42)]
    public void TheThreatOfATailOffScreenIsShown(EnemyAttackSetType side, float x)
    {
        var hero = BeginCalmly()[0].Hero;
        hero.SetPosition(hero.GetPosition() with { X = MiddleOfArena + x });
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)side, randomChoose = true });
        GameLoop.RunFor(0.5, Bot.Frame);
        Assert.True(Tail.strikeSign.ActiveInHierarchy);
        Assert.InRange(PlayerCamera.singleton.cameraComp.WorldToView(Tail.strikeSign.Transform.Position).X, 0.03f, 0.97f);
    }

    [Theory, InlineData(1, 0.6f), InlineData(3, 0)]
    public void AMarkShowsWhereTheTailComesDown(int step, float lifeLeft) => AssertAMarkShowsWhereItFalls(step, lifeLeft);

    /// The player strikes again and again, with the short pauses that a newcomer makes.
    [Fact]
    public void StrikingHisFaceBringsAHintAboutHisBack()
    {
        var team = Begin();
        Enter(team);
        float end = Clock.Now + 15;
        bool wasTold = false;
        Steps Strikes()
        {
            while (Clock.Now < end)
                foreach (var held in Bot.Strike(Fight.Boss.Transform.Position.X > team[0].Place.X ? Thumbs.Buttons.Right : Thumbs.Buttons.Left).Concat(Bot.Hold(Thumbs.Buttons.None, 14))) yield return held;
        }
        Bot.Play(team, _ => [Strikes()], 20, () =>
        {
            team[0].Hero.HealthManager.SetLifeRatioTo(1);
            wasTold |= PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.SoftBack);
        });
        Assert.True(wasTold);
    }

    /// A tail that struck at once would get stuck in front of a hero whom nothing can hurt.
    [Fact]
    public void TheTailWaitsForAHeroWhoHasJustComeBack()
    {
        var hero = BeginCalmly()[0].Hero;
        hero.InvincibleBonus();
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)EnemyAttackSetType.OtherSide, randomChoose = true });
        GameLoop.RunFor(4, Bot.Frame);
        Assert.True(Tail.IsStateActive(StateNames.BeforeAttack));
        hero.UnBlockDamageReceiverChanges();
        GameLoop.RunFor(2, Bot.Frame);
        Assert.False(Tail.IsStateActive(StateNames.BeforeAttack));
    }

    [Fact]
    public void AFriendsBlowsOnTheTailFreeAHeldHero()
    {
        var team = BeginCalmly(players: 2);
        var (hero, friend) = (team[0].Hero, team[1]);
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        bool IsHeld() => hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded);
        Bot.Play(team, bot => [Bot.Until(IsHeld)], 8);
        var place = hero.GetPosition();
        friend.Hero.SetPosition(place - new Vector3(4, 0, 0));
        Bot.Play(team, bot => bot == friend ? [Hammering(() => !IsHeld())] : [Bot.Until(() => !IsHeld())], 6);
    }

    [Fact]
    public void NoSignCoversTheHintToShakeFree()
    {
        var team = BeginCalmly(players: 2);
        var hero = team[0].Hero;
        bool IsHeld() => hero.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded);
        bool HasSign() => hero.ArrowIcon.Is(out var sign) && sign.ActiveInHierarchy;
        Assert.True(HasSign());
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, hero);
        Bot.Play(team, _ => [Bot.Until(IsHeld)], 8);
        GameLoop.RunFor(0.1, Bot.Frame);
        Assert.True(IsHeld() && !HasSign());
        Tail.TransitionTo(StateNames.AfterAttack);
        GameLoop.RunFor(0.5, Bot.Frame);
        Assert.True(!IsHeld() && HasSign());
    }

    /// Begins the fight, but keeps the tail from attacking by itself. Then waits until the heroes are no longer invincible.
    Bot[] BeginCalmly(int players = 1)
    {
        var team = Begin(step: 1, players: players);
        Enter(team);
        Tail.controller.enemyFight.minAttackCooldown = -1;
        GameLoop.RunFor(4, Bot.Frame);
        return team;
    }

    static Steps Hammering(Func<bool> isOver)
    {
        while (!isOver())
            foreach (var held in Bot.Strike(Thumbs.Buttons.Right)) yield return held;
    }

    /// The tail strikes at the hero from the right. If `isGone`, its blow can't hurt him, as if he had stepped aside.
    static void StrikeAt(Bot bot, float x, bool isGone)
    {
        bot.Hero.SetPosition(bot.Hero.GetPosition() with { X = MiddleOfArena + x });
        if (isGone) bot.Hero.DesactivateDamageReceiver(true);
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)EnemyAttackSetType.OtherSide, randomChoose = true });
        Bot.Play([bot], _ => [Bot.Until(() => Tail.IsStateActive(StateNames.Attack)), Bot.Hold(Thumbs.Buttons.None, 42)], 8);
    }

    /// The hero does what the hint says: he stands near the face, and dashes away when the tail strikes.
    [Theory]
    [InlineData(EnemyAttackSetType.Normal, 31), InlineData(EnemyAttackSetType.Normal, 40), InlineData(EnemyAttackSetType.OtherSide, 31), InlineData(EnemyAttackSetType.OtherSide, 40)]
    public void LuringHisTailToHisFaceHurtsHim(EnemyAttackSetType side, float x)
    {
        var bot = BeginCalmly()[0];
        bot.Hero.SetPosition(bot.Hero.GetPosition() with { X = MiddleOfArena + x });
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)side, randomChoose = true });
        Bot.Play([bot], _ => [Bot.Until(() => Tail.IsStateActive(StateNames.Attack)), Bot.Hold(Thumbs.Buttons.Left | Thumbs.Buttons.Dash, 42)], 8);
        Assert.Equal((100, 100), (bot.Hero.HealthManager.CurrentLife, Tail.controller.HealthManager.CurrentLife));
    }

    /// Heroes' blows at the face don't hurt the boss, so a hint says what does. Players who know that already are told how he can hurt himself.
    [Theory, InlineData(false, Brondelix.Content.Hints.StuckTail), InlineData(true, Brondelix.Content.Hints.LureTail)]
    public void BlowsAtTheWatchingFaceGlanceOffAndBringAHint(bool hasFoundOut, string hint)
    {
        var bot = BeginCalmly()[0];
        if (hasFoundOut) Tail.GetBelow<WeakSpotSign>(true).blowsToLearn = 0;
        bot.Hero.SetPosition(bot.Hero.GetPosition() with { X = MiddleOfArena + 33 });
        GameLoop.RunFor(0.2, Bot.Frame);
        bool wasTold = false;
        Bot.Play([bot], _ => [.. Enumerable.Repeat(Bot.Strike(Thumbs.Buttons.Right), 4)], 8, () => wasTold |= PlayerUI.Current.IsShowingHint(hint));
        Assert.True(wasTold);
        Assert.Equal(120, Tail.controller.HealthManager.CurrentLife);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void LaterOnlyATailThatMissedGetsStuck(bool hasMissed)
    {
        var hero = BeginCalmly()[0];
        Tail.GetBelow<WeakSpotSign>(true).blowsToLearn = 0;
        StrikeAt(hero, 14, hasMissed);
        Assert.Equal((!hasMissed, !hasMissed), (Tail.controller.enemyFight.HitSomethingThisAttack, Tail.controller.enemyFight.shrugsOffBlows));
    }

    /// When the tail catches nobody, it strikes instead, and gets stuck. Blows must hurt it then.
    [Fact]
    public void AHeroWhoDodgesTheGripCanStrikeTheTail()
    {
        var bot = BeginCalmly()[0];
        bot.Hero.SetPosition(bot.Hero.GetPosition() with { X = MiddleOfArena + 14 });
        Tail.TransitionTo(StateNames.GrabPlayerTailAttackState, bot.Hero);
        GameLoop.RunFor(1.5, Bot.Frame);
        bot.Hero.SetPosition(bot.Hero.GetPosition() + new Vector3(7, 0, 0));
        Bot.Play([bot], _ => [Bot.Until(() => Tail.IsStateActive(StateNames.Attack)), Bot.Hold(Thumbs.Buttons.None, 42), Bot.Hold(Thumbs.Buttons.Left, 4),
            .. Enumerable.Repeat(Bot.Strike(Thumbs.Buttons.Left), 3)], 8);
        Assert.InRange(Tail.controller.HealthManager.CurrentLife, 70, 119);
    }

    [Fact]
    public void AFallenHenCanBeThrownAtTheTail()
    {
        var team = BeginCalmly();
        var bot = team[0];
        var hens = Tail.tailAttack.rockToSpawnActivable;
        (hens.toSpawnCount, hens.whereToSpawn) = (1, [hens.whereToSpawn.Single(static place => place.Position.X == MiddleOfArena + 8)]);
        hens.Activate();
        GameLoop.RunFor(2.5, Bot.Frame);
        var hen = Scenes.FindFirst<ShakenLoose>();
        bot.Hero.SetPosition(hen.Transform.Position with { Z = 0 } + new Vector3(-3, 2, 0));
        Bot.Play(team, _ => [Bot.Hold(Thumbs.Buttons.Right, 2), Bot.Hold(Thumbs.Buttons.None, 20), Bot.Tap(Thumbs.Buttons.Grab, 50)], 5);
        Assert.NotNull(hen.Get<Grabbable>().lastGrabController);
        Tail.beforeAttackTail.minimumTImeToAttack = Tail.beforeAttackTail.maxTImeToAttack = 4;
        Tail.TransitionTo(StateNames.BeforeAttack, new AttackStateParam { attackSetIndex = (int)EnemyAttackSetType.OtherSide, randomChoose = true });
        Bot.Play(team, _ => [Bot.Hold(Thumbs.Buttons.Right, 100), Bot.Hold(Thumbs.Buttons.Right | Thumbs.Buttons.Grab, 4), Bot.Hold(Thumbs.Buttons.None, 40)], 5);
        Assert.Equal(112, Tail.controller.HealthManager.CurrentLife);
    }

    /// As a cat or a pumpkin, a hero has no hands to pull with: his first press turns him back. Friends played by the computer needn't pull, even in the ditch.
    [Theory, InlineData(2, false), InlineData(3, false), InlineData(0, true)]
    public void HeroesInAFormOrWithAFriendInTheDitchCanPullHisBoots(int hero, bool hasFriend)
    {
        var team = Begin(step: 3, hero: hero);
        Enter(team);
        if (hasFriend)
        {
            PlayerNetSpawner.BringInHeroFor(1);
            GameLoop.RunFor(2, Bot.Frame);
            var friend = PlayerNetSpawner.SpawnedPlayers.Single(PlayerNetSpawner.IsFriend);
            friend.SetPosition(new(MiddleOfArena - 4, -4, 0));
        }
        else
        {
            team[0].Hero.FightP.CurrentPowerUpRessource = 100;
            Bot.Play(team, _ => [Bot.Hold(Thumbs.Buttons.Power, 6), Bot.Until(() => team[0].Hero is { isTransformation: true })], 5);
        }
        Tail.controller.HealthManager.SetLifeTo(0);
        var prompt = Scenes.FindFirst<InputNeededFromEveryOne>();
        Bot.Play(team, _ => [Bot.Until(() => prompt.started), .. Enumerable.Repeat(Bot.Tap(Thumbs.Buttons.Grab, 12), 6)], 12);
        GameLoop.RunFor(1, Bot.Frame);
        Assert.True(Fight.IsWon);
    }

    [Fact]
    public void HeGetsUpAgainIfNobodyPullsHisBoots()
    {
        var team = Begin(step: 3);
        Enter(team);
        team[0].Hero.HealthManager.invincible = true;
        var life = Tail.controller.HealthManager;
        life.SetLifeTo(0);
        GameLoop.RunFor(4);
        Assert.True(Tail.controller.graphics.Get<MeshRenderer>().IsInView);         // the boots that everybody pulls at are on screen
        GameLoop.RunFor(10);
        Assert.True(!Fight.IsWon && !Tail.controller.IsDead);
        Assert.InRange(life.CurrentLifeRatio, 0.1f, 0.2f);          // he gets back a fifth of his life, but the hedge hens that his tail shakes down may then hit him
    }
}
