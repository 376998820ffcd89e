using Brondelix.Content;
using static Bot;
using static Thumbs;

// What first-time players do.
public partial class OrchardTests
{
    static string HintShown => PlayerUI.Current.HintActive ? PlayerUI.Current.hintText.NewestHint.Name : null;

    static Steps Flail(int blows) => OrchardWay.Sequence([.. Enumerable.Repeat(Strike(Buttons.Right), blows)]);

    [Fact]
    public void StrikingAtTheFirstGateShowsTheHintOnLanterns()
    {
        var bot = Alone(26);
        Play(bot, 5, Hold(Buttons.Right, 90));
        foreach (int blows in new[] { 4, 60 })
        {
            Play(bot, 15, Flail(blows));
            Assert.Equal(Hints.Strike, HintShown);
        }
        Play(bot, 9, bot.Light(45), Hold(Buttons.None, 10));
        Assert.NotEqual(Hints.Strike, HintShown);
    }

    [Fact]
    public void ABeetleInterruptsAuntQuinceForPlayersWhoRunStraightOn()
    {
        var bot = Alone(300);
        int came = 0;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += _ => came++;
        Play(bot, 20, Until(() => !IsOpen(344), Buttons.Right));
        float shut = Clock.Now;
        Play(bot, 20, Until(() => came > 0, Buttons.Right));
        Assert.InRange(Clock.Now - shut, 0, 2);
        GameLoop.RunFor(0.6);
        Assert.Contains("Beetles!", PlayerUI.Current.storyText.textMeshProRef.text);
        Assert.False(Scenes.FindAll<CheckPoint>().Single(lantern => lantern.id == 2).unlocked);
    }

    [Fact]
    public void ABlowOnTheBellBringsTheBuntingDownOnThoseBelow()
    {
        var bot = Alone(360);
        AI2DController foe = null;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += each => foe = each.Get<AI2DController>();
        Play(bot, 20, bot.Run(374), Until(() => foe != null), bot.Run(352), Until(() => foe.IsGrounded && PlaceOf(foe).X is > 358 and < 374));
        float life = foe.HealthManager.CurrentLife;
        Play(bot, 5, [Buttons.Left], Hold(Buttons.Up, 2), Hold(Buttons.Up | Buttons.Strike, 3), Hold(Buttons.None, 30));
        Assert.Equal(3, life - foe.HealthManager.CurrentLife);
        Assert.True(foe.CurrentStateInfo.IsName("JumpHit"));
    }

    [Fact]
    public void FoesThatFlyOutThroughTheGateLightNoLantern()
    {
        var bot = Alone(360);
        var lantern = Scenes.FindAll<CheckPoint>().Single(each => each.id == 2);
        AI2DController foe = null;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += each => foe = each.Get<AI2DController>();
        Play(bot, 20, bot.Run(374), Until(() => foe != null), Hold(Buttons.None, 60));
        foe.Death(null);
        foe.SetPosition(LevelPart.World(409, 22).WithZ(0));
        Play(bot, 60, OrchardWay.Win(bot, 404), Hold(Buttons.None, 90));
        Assert.False(lantern.unlocked);
        Play(bot, 9, bot.Run(412), Hold(Buttons.None, 30));
        Assert.True(lantern.Activated);
    }

    [Fact]
    public void StrikingAtTheWebShowsTheHintOnApples()
    {
        var bot = Alone(246);
        var web = Scenes.FindAll<ClipActivable>().Single(each => each.Name == "Web" && PlaceOf(each).X < 300);
        bot.Hero.SetPosition(LevelPart.World(258, 16).WithZ(0));
        Play(bot, 5, Strike(Buttons.Right));
        Assert.Equal((true, Hints.Web, 5), (web.IsActivated, HintShown, FindsBetween(256, 268).Count(find => PlaceOf(find).Y < 30)));
        Play(bot, 30, OrchardWay.Repeat(() => HintShown != Hints.Web, () => [bot.Run(260), Strike(Buttons.Up), Hold(Buttons.None, 60)]));
        Assert.DoesNotContain(FindsBetween(256, 268), find => PlaceOf(find).Y < 30);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AHintTellsSlowPlayersHowToWinTheGatesKey(bool isQuick)
    {
        var bot = Alone(507);
        bool wasTold = false;
        Play([bot], _ => [isQuick ? OrchardWay.InFiveSeconds(bot) : Leisurely(), Hold(Buttons.None, 60)], 60, () => wasTold |= HintShown == Hints.AllThree);
        Assert.Equal(!isQuick, wasTold);

        Steps Leisurely() => OrchardWay.Sequence(bot.Light(513), Hold(Buttons.None, 120), bot.Light(560), bot.Run(579), bot.Skip(591), bot.Light(594));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AuntQuinceSpeaksOnceInAVisit(bool isNewVisit)
    {
        Alone(300);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.Current.DialogActive, 2));
        Assert.True(GameLoop.RunUntil(() => !PlayerUI.Current.DialogActive, 15));
        if (isNewVisit) ShownMessages.ForgetAll();
        StandaloneStart.startX = 300;
        Scenes.Load("Orchard");
        GameLoop.RunFor(3);
        Assert.Equal(300, PlaceOf(Hero).X, 5f);
        Assert.Equal(isNewVisit, PlayerUI.Current.DialogActive);
    }

    [Fact]
    public void TheNutshellShowsNoHintWhenAFriendIsFarAway()
    {
        var team = Begin(at: 783, players: 4);
        var visitor = team.First(bot => !bot.Hero.Name.StartsWith("Pellwin")).Hero;
        foreach (var (x, y) in new[] { (714, 14), (783, 35) })
        {
            visitor.SetPosition(LevelPart.World(x, y).WithZ(0));
            GameLoop.RunFor(0.3);
        }
        GameLoop.RunFor(6);
        visitor.Death(null);
        Assert.False(GameLoop.RunUntil(() => HintShown is Hints.CallPellwin or Hints.Knock, 4));
    }

    [Fact]
    public void TheNutshellAsksForPellwinUntilHeIsThere()
    {
        var bot = Alone(716, Borrak);
        Play(bot, 5, Hold(Buttons.None, 120));
        Assert.Equal(Hints.Swings, HintShown);
        Assert.True(GameLoop.RunUntil(() => HintShown == Hints.CallPellwin, 8));
        Input.Keyboard.Press(KeyCode.E);
        GameLoop.RunFor(0.1);
        Input.Keyboard.Release(KeyCode.E);
        GameLoop.RunFor(2);
        Assert.NotEqual(Hints.CallPellwin, HintShown);
    }

    [Fact]
    public void AHintAtTheSwingsTellsPlayersToStrikeTheLanterns()
    {
        var bot = Alone(757, Borrak);
        Play(bot, 5, Hold(Buttons.None, 60));
        Assert.Equal(Hints.Swings, HintShown);
    }

    [Fact]
    public void ABlockedBlowShowsTheHintOnSnailsOnce()
    {
        Begin(at: 277);
        GameLoop.RunFor(3, Bot.Frame);
        var (hero, snail) = (PlayerNetSpawner.SpawnedPlayers[0], Scenes.FindAll<SnailScript>().MinBy(each => MathF.Abs(Bot.PlaceOf(each).X - 283)));
        snail.peeksEvery = 60;
        Assert.NotEqual(Hints.Shell, HintAfterABlock());
        Assert.Equal(Hints.Shell, HintAfterABlock());
        GameLoop.RunFor(6, Bot.Frame);
        Assert.NotEqual(Hints.Shell, HintAfterABlock());

        string HintAfterABlock()
        {
            hero.SetPosition(snail.Transform.Position - new Vector3(6, 0, 0));
            Input.Keyboard.Press(KeyCode.J);
            Assert.True(GameLoop.RunUntil(() => hero.IsAnimatorStateWithNameActive("BreakAttack"), 0.5f));
            Input.Keyboard.Release(KeyCode.J);
            GameLoop.RunFor(0.6, Bot.Frame);
            return HintShown;
        }
    }
}
