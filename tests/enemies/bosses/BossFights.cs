using Brondelix.Content;
using static Thumbs;

/// Everything that fights with bosses have in common. A porter, who is an ordinary foe, plays the boss here.
public class BossFights : BossTest
{
    protected override string Arena => "Practice";

    static float BarFill => PlayerUI.GetPlayerUI().bossLifeBarInfo.colorChange.fillAmount;
    static bool IsBarShown => PlayerUI.GetPlayerUI().bossLifeBarActivated;

    [Fact]
    public void AFightBeginsWhenAHeroComesInAndHasThreeSteps()
    {
        var team = Begin();
        Assert.False(IsBarShown);
        Enter(team);
        Assert.True(IsBarShown && Fight.CurrentStep == 0 && BarFill == 1);

        var life = Fight.Boss.HealthManager;
        life.SetLifeRatioTo(0.5f);
        GameLoop.RunFor(0.5);
        Assert.Equal((1, 0.5f), (Fight.CurrentStep, BarFill));
        var called = new[] { "Fry", "EmberSlug", "Wasp" }.Select((name, i) => EnemiesManager.SpawnEnemy(Creatures.Make(name), new(MiddleOfArena + 6 + 3 * i, 2 + 4 * i, 0), skipSpawningState: true)).ToArray();
        life.SetLifeRatioTo(0);
        GameLoop.RunFor(3);
        Assert.True(Fight.IsWon && !IsBarShown);
        Assert.All(called, each => Assert.True(each.Get<HealthManager>().CurrentLife <= 0, each.Name));
        Play(team, 8, bot => [bot.Run(MiddleOfArena + BossArena.Half + 12)]);
    }

    [Fact]
    public void AfterTheFightAnArrowPointsOnward()
    {
        var team = Begin();
        Enter(team);
        Fight.Boss.HealthManager.SetLifeRatioTo(0.5f);
        GameLoop.RunFor(0.5);
        Fight.Boss.HealthManager.SetLifeRatioTo(0);
        var arrow = PlayerUI.GetPlayerUI().continueArrow;
        Assert.True(GameLoop.RunUntil(() => arrow.Object.Active, 40, Bot.Frame) && arrow.rightArrow.Active);
        Play(team, 8, bot => [bot.Run(MiddleOfArena + BossArena.Half + 12)]);
        GameLoop.RunFor(1.2);
        Assert.False(arrow.Object.Active);
    }

    [Theory, InlineData(1), InlineData(4)]
    public void AfterADefeatTheFightRestartsAtItsLastStep(int players)
    {
        var team = Begin(players: players);
        Enter(team);
        Fight.Boss.HealthManager.SetLifeRatioTo(0.4f);
        GameLoop.RunFor(0.5);
        var before = Fight;
        Lose();
        Assert.False(ReferenceEquals(before, Fight));
        Assert.True(!IsBarShown && Fight.CurrentStep < 0);
        Assert.InRange(team[0].Place.X, 80, 100);

        Enter(team);
        Assert.Equal((1, 0.66f), (Fight.CurrentStep, Fight.Boss.HealthManager.CurrentLifeRatio));
        Assert.Equal(players, PlayerNetSpawner.SpawnedPlayers.Count);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void AFightCanBeTriedFromEachStep(int step)
    {
        Enter(Begin(step));
        Assert.Equal(step, Fight.CurrentStep);
    }

    [Fact]
    public void TheYardsBellsLeadToEachBoss()
    {
        Scenes.Load("BossYard");
        GameLoop.RunFor(1);
        var bell = Scenes.FindAll<InputSwitchCondition>().MinBy(each => each.Transform.Position.X);
        var bot = new Bot(0, new());
        bot.Hero.SetPosition(bell.Transform.Position with { Z = 0 });
        GameLoop.RunFor(0.5);
        Bot.Play([bot], _ => [Bot.Hold(Buttons.Grab, 5), Bot.Hold(Buttons.None, 60)], 5);
        Assert.StartsWith("BossYard-", Scenes.Active.Name);
    }
}
