using Xunit.Abstractions;
using static Bot;
using static Thumbs;

/// The wet panes, played by pressing buttons.
public class PanesTests(ITestOutputHelper output) : GameTest
{
    const int Yestin = 1;

    static Bot Begin(float? x = null) => Bot.Open("Panes", x);

    Travelogue Play(Bot bot, float seconds, params Steps[] way) => Travelogue.Play(output, bot, seconds, way);

    [Fact]
    public void A_bot_gets_from_the_fan_to_the_roof_door()
    {
        var bot = Begin();
        var (seconds, lost) = Play(bot, 300, [.. PanesWay.Upward(bot), .. PanesWay.Onward(bot)]);
        Assert.True(Scenes.FindFirst<TransitionPoint>().ArrivalCount > 0);
        Assert.InRange(seconds, 80, 220);
        Assert.InRange(lost, 0, 200);
    }

    [Theory, InlineData(1, 184), InlineData(5, 430), InlineData(3, 480), InlineData(4, 540), InlineData(0, 1050), InlineData(2, 1050)]
    public void Each_key_can_be_found_alone(int key, float from)
    {
        if (key == 3) PlayerNetSpawner.hardwareController[0].playerprefabIndex = Yestin;
        var bot = Begin(from);
        int keys = SaveManager.GetSavedData().savedGameValues.keyCount;
        Play(bot, 90, [.. PanesWay.ToKey(bot, key), Hold(Buttons.None, 60)]);
        Assert.True(SaveManager.GetSavedData().savedGameValues.keyCount > keys + (key == 2 ? 1 : 0), $"He is at {bot.Place}");
    }

    [Fact]
    public void A_hint_shows_heroes_who_got_off_their_dandelion_how_to_call_it()
    {
        static bool IsHintShown() => PlayerUI.Current is { HintActive: true, hintText.NewestHint.Name: Brondelix.Content.Hints.CallClock };
        var bot = Begin(600);
        Assert.False(GameLoop.RunUntil(IsHintShown, 8));         // in flight, the same button makes heroes get off
        Play(bot, 30, Tap(Buttons.Tool, 30), Until(IsHintShown));
        Play(bot, 1, Tap(Buttons.Tool, 30));
        Assert.False(GameLoop.RunUntil(IsHintShown, 20), "The hero flies again, but the hint is still shown");
    }

    /// The bottom of a bin is deeper than the floors around it.
    [Theory, InlineData("Panes", 820, 156), InlineData("Bench-1", 301, 64)]
    public void A_friend_who_comes_to_a_hero_over_a_bin_lives(string level, float x, float y)
    {
        var bot = Bot.Open(level, x - 20);
        PlayerNetSpawner.BringInHeroFor(1);
        var friend = PlayerNetSpawner.SpawnedPlayers[1];
        bot.Hero.SetPosition(Brondelix.Content.LevelPart.World(x, y).WithZ(0));
        friend.PlayerController.TeleportPlayerTo(bot.Hero.PlayerController, false);
        Assert.InRange(Vector2.Distance(bot.Hero.GetRigidPosition(), friend.GetRigidPosition()), 0, 16);
        GameLoop.RunFor(0.5);
        Assert.False(friend.IsDead);
    }

    /// Friends who make room for each other in the gutter push somebody back a little.
    [Fact]
    public void Heroes_who_have_landed_stay_on_foot_until_they_go_back()
    {
        var bot = Begin(1050);
        bool Flies() => bot.Hero.stateMachine.IsStateActive(StateNames.FlyMode);
        Play(bot, 5, bot.Run(1036));
        Assert.False(GameLoop.RunUntil(Flies, 1));
        Play(bot, 5, Until(Flies, Buttons.Left));
    }

    [Fact]
    public void On_a_touch_screen_the_cloud_calls_the_dandelion()
    {
        GameOption.TouchControls = true;
        var bot = Begin(600);
        bool Flies() => bot.Hero.stateMachine.IsStateActive(StateNames.FlyMode);
        Assert.True(GameLoop.RunUntil(Flies, 5));
        Play(bot, 1, Tap(Buttons.Tool, 30));
        Assert.False(Flies());
        Hands.Stroke(true, Hands.On(Scenes.FindFirst<MobileSpecialInputHandler>().cloudButton.Get<TouchButton>()));
        Assert.True(GameLoop.RunUntil(Flies, 1));
    }

    [Fact]
    public void Hammering_alone_does_not_win_the_gutter()
    {
        var bot = Begin(1050);
        float until = Clock.Now + 60;
        Play(bot, 70, bot.Run(1086), bot.Fight(() => Clock.Now > until));
        Assert.False(Scenes.FindAll<FightEndSwitchCondition>().First(each => each.Name == "End of the fight").LastStatus);
    }

    [Fact]
    public void A_computer_friend_is_never_away_for_long()
    {
        const float far = 70, longest = 8;              // units, seconds
        var bot = Begin();
        PlayerNetSpawner.BringInHeroFor(1);
        GameLoop.RunFor(0.3, Frame);
        float away = 0;
        Bot.Play([bot], each => [.. PanesWay.Upward(each), .. PanesWay.Onward(each)], 250, () =>
        {
            var friend = PlayerNetSpawner.hardwareController[1].spawnedPlayer;
            away = friend != null && bot.Hero != null && Vector2.Distance(PlaceOf(friend), bot.Place) > far ? away + Clock.Delta : 0;
            Assert.True(away < longest, $"The friend is left behind at {(friend == null ? default : PlaceOf(friend))}, the player is at {bot.Place}");
        });
    }

    [Fact]
    public void Three_players_who_stand_still_are_brought_along_and_over_the_roof()
    {
        const float longest = 8;                        // seconds
        for (int i = 0; i < 4; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Pad[] pads = [.. Enumerable.Range(1, 4).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        Begin();
        var bot = new Bot(0, new(pads[0]));
        float unseen = 0;
        Bot.Play([bot], each => [.. PanesWay.Upward(each), .. PanesWay.Onward(each).Take(5)], 300, () =>
        {
            unseen = bot.Hero != null && !PlayerCamera.IsInCamera(bot.Hero.GetPosition()) ? unseen + Clock.Delta : 0;
            Assert.True(unseen < longest, $"The player is off screen at {bot.Place}");
        });
    }

    [Fact]
    public void Heroes_who_fall_among_the_shards_are_thrown_back_to_the_baskets()
    {
        var bot = Begin(184);
        var (_, lost) = Play(bot, 20, Until(() => bot.Place.X > 206, Buttons.Right), Until(() => bot.Hero.HealthManager.CurrentLifeRatio < 1), PanesWay.Across(bot, 237, 92));
        Assert.InRange(lost, 10, 40);
    }

    [Fact]
    public void A_wet_clock_drops_its_rider_and_is_back_when_it_is_dry()
    {
        var bot = Begin(690);
        bool Flies() => bot.Hero.Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.FlyMode);
        float fell = 0;
        Play(bot, 20, Until(Flies), PanesWay.Fly(bot, 692, 216), Until(() => !Flies()), [Buttons.None], Until(() => (fell += Clock.Delta) > 0 && Flies()));
        Assert.InRange(fell, 1.5f, 2.5f);
    }

    /// Without the clock, the player would be stuck between the bins and a wall.
    [Fact]
    public void A_dry_clock_also_comes_back_to_a_rider_who_is_striking()
    {
        var bot = Begin(690);
        bool Flies() => bot.Hero.Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.FlyMode);
        Play(bot, 20, Until(Flies), PanesWay.Fly(bot, 692, 216), Until(() => !Flies()), Enumerable.Repeat(Strike(Buttons.Left), 12).SelectMany(blow => blow), Until(Flies));
    }

    [Fact]
    public void Nobody_flies_through_the_roof_of_the_house()
    {
        var bot = Begin(570);
        float highest = 0;
        Play(bot, 20, Until(() => (highest = MathF.Max(highest, bot.Place.Y)) > 214 || bot.Place.X > 630, Buttons.Up | Buttons.Right));
        Assert.InRange(highest, 190, 213);
    }

    [Fact]
    public void A_clock_drifts_on_when_nobody_steers_it()
    {
        var bot = Begin(700);
        Play(bot, 20, Until(() => bot.Hero.stateMachine.IsStateActive(StateNames.FlyMode)), Hold(Buttons.Up, 60), Hold(Buttons.None, 180));
        Assert.InRange(bot.Place.X, 708, 740);
    }

    [Fact]
    public void Wasps_give_up_once_a_hero_lands_behind_the_roof()
    {
        var bot = Begin(900);
        int Wasps() => EnemiesManager.MyInstance.GetAllEnemies(false).Count(each => each.Name.StartsWith("Wasp") && !each.Get<AI2DController>().IsDead);
        Play(bot, 20, PanesWay.Fly(bot, 1000, 200));
        Assert.True(Wasps() > 0);
        Play(bot, 20, PanesWay.Fly(bot, 1052, 180), Hold(Buttons.None, 30));
        Assert.Equal(0, Wasps());
    }

    [Fact]
    public void A_hero_beaten_in_flight_comes_back_flying()
    {
        var bot = Begin(800);
        bool wasBeaten = false;
        Play(bot, 40, Until(() => bot.Hero.stateMachine.IsStateActive(StateNames.FlyMode)), PanesWay.Fly(bot, 812, 172), Until(() =>
        {
            if (!wasBeaten) bot.Hero.Death(null);
            return wasBeaten = true;
        }), Until(() => bot.Hero != null), Hold(Buttons.None, 60), PanesWay.Fly(bot, 880, 178), PanesWay.Fly(bot, 884, 206), PanesWay.Fly(bot, 930, 204));
        Assert.True(wasBeaten);
    }
}
