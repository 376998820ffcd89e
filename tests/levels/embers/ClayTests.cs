using Xunit.Abstractions;
using static Bot;

/// Hot Clay, played from its doorstep to the slide.
public class ClayTests(ITestOutputHelper output) : GameTest
{
    static Bot Begin(float? at = null)
    {
        (StandaloneStart.startX, GlobalParam.GlobalGameParam) = (at, null);     // without `GlobalGameParam`, the scene loads the game's settings and effects itself
        PlayerNetSpawner.hardwareController[0].SetActive(true);
        Scenes.Load("Clay");
        GameLoop.RunFor(0.5, Frame);
        return new(0, new());
    }

    void Play(Bot bot, Steps[] way, float seconds) => Travelogue.Play(output, bot, seconds, way);

    [Fact]
    public void A_bot_gets_from_the_doorstep_to_the_slide()
    {
        var bot = Begin();
        Play(bot, ClayWay.Everywhere(bot), 420);
        Assert.True(SaveManager.GetSavedData().savedGameValues.checkPointID >= 4);
        Assert.Equal((true, true, true), (IsFound(CollectibleData.CollectibleType.Key, 0), IsFound(CollectibleData.CollectibleType.Scroll, 0), IsFound(CollectibleData.CollectibleType.Scroll, 1)));
    }

    /// Heroes need a mint leaf to cool hot clay. It grows near the start, so heroes who begin further on are given one at once.
    [Theory, InlineData(470), InlineData(612), InlineData(716), InlineData(781)]
    public void Each_stretch_can_be_played_from_where_it_begins(float from)
    {
        var bot = Begin(from);
        Play(bot, from switch { 470 => ClayWay.Tiles(bot), 612 => ClayWay.Weight(bot), 716 => ClayWay.Kiln(bot), _ => ClayWay.Towers(bot) }, 150);
    }

    [Theory, InlineData(1, 136), InlineData(2, 612), InlineData(3, 781), InlineData(4, 460), InlineData(5, 966)]
    public void Each_key_can_be_found_alone(int key, float from)
    {
        var bot = Begin(from);
        Play(bot, ClayWay.ToKey(bot, key), 150);
        Assert.True(IsFound(CollectibleData.CollectibleType.Key, key), $"The key wasn't taken; the hero is at {bot.Place}");
    }

    static bool IsFound(CollectibleData.CollectibleType type, int number) =>
        SaveManager.GetSavedData().CollectibleSaveData.IsCollected(GlobalParam.CollectibleList.GetCollectible("Clay", number, type));

    /// The hero stands so that the web hangs between the hero and the spark.
    [Theory, InlineData(297, 323, 338), InlineData(712, 706, 722)]
    public void Sparks_tear_webs(float from, float stand, float web)
    {
        var bot = Begin(from);
        Play(bot, [MathF.Abs(from - stand) > 10 ? bot.Leap(stand, 67) : bot.Run(stand), Until(() => !PipsInWebs.Any(pip => MathF.Abs(PlaceOf(pip).X - web) < 10))], 25);
    }

    [Fact]
    public void Any_touch_in_the_eggshell_room_sends_the_hero_back_to_the_lantern()
    {
        var bot = Begin(460);
        Play(bot, [bot.Leap(464, 77), bot.Leap(470, 87), bot.Leap(483, 97)], 20);
        GameLoop.RunFor(0.3, Frame);
        Assert.True(SpecialRules.IsRuleActive(SpecialRules.RuleType.OneShotSpecialRule));
        var hero = bot.Hero;
        bot.Thumbs.Hold(Thumbs.Buttons.Right);
        for (int frame = 0; frame < 600 && hero != null && !hero.IsDead; frame++) GameLoop.RunFrame(Frame);
        bot.Thumbs.Hold(Thumbs.Buttons.None);
        GameLoop.RunFor(8, Frame);
        Assert.False(SpecialRules.IsRuleActive(SpecialRules.RuleType.OneShotSpecialRule));
        Assert.True(bot.Hero != null && MathF.Abs(bot.Place.X - 470) < 8 && bot.Place.Y < 70, $"He is at {bot.Place}");
    }

    [Fact]
    public void The_clay_carries_nobody_up_without_effort()
    {
        var bot = Begin(716);
        float highest = 0, brim = 187;
        Bot.Play([bot], _ => [bot.Run(756), bot.Leap(750, 81), Hold(Thumbs.Buttons.None, 1800)], 60, () => highest = MathF.Max(highest, bot.Place.Y));
        Assert.InRange(highest, 81, brim);
    }

    /// Guards on the towers come to the players, who needn't search for them.
    [Fact]
    public void Guards_on_the_roofs_cross_the_clay_to_the_players()
    {
        var bot = Begin(781);
        Play(bot, [bot.Run(800), bot.Leap(830, 193), Until(() => EnemiesManager.MyInstance.GetAllEnemies(false)
            .Any(foe => foe.Name.StartsWith("Guard") && Bot.PlaceOf(foe.Transform) is { X: > 821 and < 839, Y: > 190 }))], 20);
    }

    [Fact]
    public void An_arrow_shows_the_last_slug_of_a_fight()
    {
        var bot = Begin(404);
        List<SceneObject> slugs = EnemiesManager.MyInstance.GetAllLavaEnemies(false), guards = EnemiesManager.MyInstance.GetAllEnemies(false);
        Play(bot, [bot.Run(430), Until(() => slugs.Count > 1), Hold(Thumbs.Buttons.None, 60)], 20);
        foreach (var foe in guards.Concat(slugs.Skip(1)).ToArray()) foe.GetBelow<HealthManager>().SetLifeTo(0);
        Bot.Play([bot], _ => [Until(() => Scenes.FindAll<HoppingArrow>().Any())], 12, () => bot.Hero.HealthManager.SetLifeRatioTo(1));
        Assert.InRange(MathF.Abs(Bot.PlaceOf(Scenes.FindAll<HoppingArrow>().Single()).X - Bot.PlaceOf(slugs[0].Transform).X), 0, 1);
    }

    [Fact]
    public void Running_through_an_empty_pot_burns_nobody()
    {
        var bot = Begin(966);
        var clay = Scenes.FindAll<LavaToStoneGroup>().MinBy(each => Vector2.Distance(Bot.PlaceOf(each), new(954, 193)));
        Play(bot, [Until(() => clay.statemachine.IsStateActive(LavaToStoneGroupState.Hide)), bot.Run(942)], 15);
        Assert.Equal(1, bot.Hero.HealthManager.CurrentLifeRatio);
    }

    /// Players are first told to take the leaf. The hint on how to use the leaf comes later, once a hero carries it.
    [Fact]
    public void A_hint_asks_players_to_take_the_mint_leaf()
    {
        var bot = Begin();
        Play(bot, [bot.Run(90), Hold(Thumbs.Buttons.None, 240)], 30);
        Assert.True(PlayerUI.GetPlayerUI().IsShowingHint(Brondelix.Content.Hints.Mint));
    }
}
