using Brondelix.Content;
using static Bot;
using static Thumbs;

// What somebody does who is here for the first time.
public partial class OrchardTests
{
    static string HintShown => PlayerUI.Current.HintActive ? PlayerUI.Current.hintText.NewestHint.Name : null;

    static Steps Flail(int blows) => OrchardWay.Row([.. Enumerable.Repeat(Strike(Buttons.Right), blows)]);

    [Fact]
    public void WhoStrikesAtTheFirstGateIsToldOfLanternsUntilHeLightsOne()
    {
        var bot = Alone(26);
        Play(bot, 15, Hold(Buttons.Right, 90), Flail(35));
        Assert.Equal(Hints.Strike, HintShown);
        Play(bot, 9, bot.Light(45), Hold(Buttons.None, 10));
        Assert.NotEqual(Hints.Strike, HintShown);
    }

    [Fact]
    public void WhoRunsStraightOnHearsAuntQuinceOutAndLightsNoLanternThroughTheGate()
    {
        var bot = Alone(300);
        int came = 0;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += _ => came++;
        Play(bot, 20, Until(() => bot.Place.X > 400, Buttons.Right), Flail(6), Until(() => !PlayerUI.Current.DialogActive));
        Assert.Equal(0, came);
        Assert.False(Scenes.FindAll<CheckPoint>().Single(lantern => lantern.id == 2).unlocked);
        Assert.True(GameLoop.RunUntil(() => came > 0, 3));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void AuntQuinceSpeaksOnceInAVisit(bool isNewVisit)
    {
        Alone(300);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.Current.DialogActive, 2));
        Assert.True(GameLoop.RunUntil(() => !PlayerUI.Current.DialogActive, 15));
        if (isNewVisit) ToldInThisVisit.Forget();
        OpenedAlone.beginAt = 300;
        Scenes.Load("Orchard");
        GameLoop.RunFor(3);
        Assert.Equal(300, Of(Hero).X, 5f);
        Assert.Equal(isNewVisit, PlayerUI.Current.DialogActive);
    }

    [Theory, InlineData(Rasko, true), InlineData(Pellwin, false)]
    public void TheNutshellTellsHowToBecomePellwin(int hero, bool isTold)
    {
        var bot = Alone(724, hero);
        Play(bot, 5, bot.Leap(713, 13));
        Assert.Equal(isTold, GameLoop.RunUntil(() => HintShown == Hints.ChangeHero, 4));
        GameLoop.RunFor(6);
        Assert.NotEqual(Hints.ChangeHero, HintShown);
    }
}
