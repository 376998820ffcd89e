using static Bot;
using static Thumbs;

/// Single stretches of the rafters. `FingersWithFriends` plays the whole level.
public class FingersTests : GameTest
{
    const int Yestin = 1;

    static Bot BeginAt(float? x = null, int? hero = null) => Bot.Open("Bench-2", x, hero: hero);

    [Fact]
    public void TheRaftersShareABoardOfTimesWithThePottingBench()
    {
        GlobalParam.LoadAll();
        Assert.Single(new[] { "Bench-1", "Bench-2" }.Select(scene => GlobalParam.LevelDescriptorList.Find(scene).descriptor.leaderboardID).Distinct());
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void EachKeyCanBeFoundAlone(int key)
    {
        var (place, hero) = FingersWay.BeforeKey(key);
        var bot = BeginAt(place, hero);
        Bot.Play([bot], each => FingersWay.ToKey(each, key), 40);
        Assert.Equal(1, SaveManager.GetSavedData().savedGameValues.keyCount);
    }

    [Fact]
    public void YestinsPlayerChangesHeroesUntilHerFanIsBack()
    {
        var bot = BeginAt(92, Yestin);
        Assert.True(bot.Hero.IsPlayerPrefabType(PlayerPrefabType.Yestin));
        Bot.Play([bot], each => [each.Run(101), Hold(Buttons.None, 200)], 20);
        Assert.False(bot.Hero.IsPlayerPrefabType(PlayerPrefabType.Yestin));
        Assert.InRange(bot.Place.X, 88, 124);
    }

    [Fact]
    public void AFourthPlayerHasAHeroThoughYestinStaysBehind()
    {
        Bot[] team = [.. Enumerable.Range(0, 4).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        foreach (var bot in team) Input.Plug(bot.Thumbs.Pad);
        BeginAt(230);
        foreach (var friend in team[1..]) Playthrough.Join(friend);
        GameLoop.RunFor(2, Frame);
        Assert.All(team, bot => Assert.NotNull(bot.Hero));
        team[0].Hero.Death(null);                       // a beaten hero's player still counts: with only three players, nobody could play Yestin here
        GameLoop.RunFor(1, Frame);
        Assert.All(team[1..], bot => Assert.NotNull(bot.Hero));
    }

    [Fact]
    public void TheTongsCatchHeroesInTheShadowAndDropTheirLootWhenStruck()
    {
        var bot = BeginAt(66);
        var shadow = Scenes.FindAll<SnatchingShadow>().First(each => each.loot.Length > 0);
        float life = bot.Hero.HealthManager.CurrentLife;
        Bot.Play([bot], _ => [Until(() => shadow.LastStatus)], 12);
        Assert.Equal(life - 10, bot.Hero.HealthManager.CurrentLife);
        Bot.Play([bot], each => [Until(() => shadow.darkShadow.ActiveInHierarchy), Hold(Buttons.Left, 24), Until(() => shadow.tongs.ActiveInHierarchy), Hold(Buttons.None, 12), .. Enumerable.Repeat(Strike(Buttons.Right), 4)], 20);
        Assert.True(shadow.loot[0] == null || shadow.loot[0].Active);
    }

    [Fact]
    public void APotThrownFromTheFlowerBoxFliesThroughTheWeb()
    {
        var bot = BeginAt(240);
        var box = Brondelix.Content.LevelPart.World(317, 71);
        bot.Hero.SetPosition(box.WithZ(0));
        PlayerCamera.singleton.SetPosition(box.WithZ(PlayerCamera.singleton.GetPosition().Z));
        GameLoop.RunFor(0.5, Frame);
        int hung = PipsInWebs.Count();
        Bot.Play([bot], _ => [Hold(Buttons.Right, 4), Tap(Buttons.Grab, 50), Tap(Buttons.Grab, 100)], 20);
        Assert.Equal(hung - 5, PipsInWebs.Count());
    }

    [Theory, InlineData(624, 45), InlineData(648, 117)]
    public void AnAimedPotFliesThroughTheWebOverThePots(float x, float angle)
    {
        var bot = BeginAt(x - 12);
        int hung = PipsInWebs.Count();
        var pot = Scenes.FindAll<SlowMotionHittableObject>().MinBy(each => MathF.Abs(PlaceOf(each).X - x));
        Steps turn = Until(() => MathF.Abs(Angles.ShortestTurn(pot.arrow.Angle + 90, angle)) < 3, angle > 90 ? Buttons.Up | Buttons.Left : Buttons.Up);
        Bot.Play([bot], _ => [bot.Run(x - 6), Hold(Buttons.Jump | Buttons.Right, 16), Hold(Buttons.Strike, 3), Hold(Buttons.None, 8), Hold(Buttons.Up, 20), turn, Hold(Buttons.Strike, 3), Hold(Buttons.None, 70)], 20);
        Assert.Equal(hung - 5, PipsInWebs.Count());
    }

    [Fact]
    public void EveryCountedPipIsPlacedOnce()
    {
        BeginAt();
        var hung = Scenes.FindAll<CoinCollectible>(true).Where(find => find.IsCoin && find.index < Brondelix.Content.PickupCatalogue.FirstWebPip).Select(find => find.index);
        var kept = Scenes.FindAll<SpawnCoinsOnDestruction>(true).Select(pot => pot.coinIndex);
        Assert.Equal(Enumerable.Range(0, 100), hung.Concat(kept).Order());
    }
}
