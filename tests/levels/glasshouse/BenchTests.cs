using Xunit.Abstractions;
using static Bot;
using static Thumbs;

/// The fifth level, played by pressing buttons.
public class BenchTests(ITestOutputHelper output) : GameTest
{
    static Bot Begin(float? x = null, float? under = null) => Bot.Open("Bench-1", x, under);

    Travelogue Play(Bot bot, float seconds, params Steps[] way) => Travelogue.Play(output, bot, seconds, way);

    /// Each fight has a foe that hammering alone can't beat.
    [Theory, InlineData(160, 60, 126), InlineData(298, 0, 342)]
    public void Hammering_alone_wins_no_fight(float x, float floor, float middle)
    {
        var bot = Begin(x, floor + 15);
        float until = Clock.Now + 60;
        Play(bot, 70, bot.Run(middle), bot.Fight(() => Clock.Now > until));
        var end = Scenes.FindAll<FightEndSwitchCondition>().Where(each => each.Name == "End of the fight").MinBy(each => Vector2.Distance(PlaceOf(each.spawners[0]), new(middle, floor)));
        Assert.False(end.LastStatus);
        Assert.InRange(bot.Place.Y, floor - 1, floor + 20);                // a beaten hero comes back on the same storey
    }

    /// Friends who are still outside when the blinds come down are put inside, out of reach of the stampers.
    [Fact]
    public void No_stamper_strikes_friends_who_are_brought_into_the_last_fight()
    {
        const float beat = 1.7f;                                            // seconds in which each stamper strikes once, and before the first foes can hurt anybody
        for (int i = 0; i < 4; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        var bot = Begin(286, 15);
        Play(bot, 20, bot.Run(340), Until(() => Scenes.FindFirst<KeepHeroesInside>() != null, Buttons.Right));
        GameLoop.RunFor(beat, Frame);
        var friends = PlayerNetSpawner.SpawnedPlayers.Where(hero => hero != bot.Hero).ToList();
        Assert.Equal(3, friends.Count);
        Assert.All(friends, friend => Assert.True(PlaceOf(friend).X > 303 && friend.HealthManager.CurrentLifeRatio == 1, $"{PlaceOf(friend)} has {friend.HealthManager.CurrentLife} life"));
    }

    /// Once the lever is pulled, the belts run outward, to the stampers.
    [Theory, InlineData(298), InlineData(386)]
    public void No_belt_carries_off_a_hero_who_is_brought_into_the_last_fight(float outside)
    {
        var bot = Begin(286, 15);
        Play(bot, 20, Until(() => Scenes.FindFirst<KeepHeroesInside>() != null, Buttons.Right), BenchWay.Pull(bot, 342));
        bot.Hero.SetPosition(Brondelix.Content.LevelPart.World(outside, 1).WithZ(0));
        GameLoop.RunFor(1, Frame);
        Assert.InRange(bot.Place.X, 335, 349);
    }

    /// Small children play by running at foes and hammering the attack button.
    [Theory, InlineData(160, 60, 126), InlineData(298, 0, 342)]
    public void On_easy_hammering_wins_each_fight(float x, float floor, float middle)
    {
        DifficultyMode.Save(DifficultyMode.Difficulty.Easy);
        var bot = Begin(x, floor + 15);
        var end = Scenes.FindAll<FightEndSwitchCondition>().Where(each => each.Name == "End of the fight").MinBy(each => Vector2.Distance(PlaceOf(each.spawners[0]), new(middle, floor)));
        Play(bot, 90, bot.Run(middle), bot.Fight(() => end.LastStatus));
    }

    /// Nobody is safe behind the porter, not even just after he has struck at thin air.
    [Theory, InlineData(-5), InlineData(5)]
    public void The_porter_strikes_on_both_sides(float aside)
    {
        var bot = Begin(160, 75);
        Dice.Shared.Seed(4);
        int blows = 0;
        float until = Clock.Now + 48, life = 0;
        Steps StandBeside()
        {
            while (Clock.Now < until)
            {
                if (bot.Hero.HealthManager.CurrentLife < life) blows++;
                bot.Hero.HealthManager.SetFullLife();
                life = bot.Hero.HealthManager.CurrentLife;
                float x = BenchWay.Porter is { } porter ? PlaceOf(porter).X + aside : bot.Place.X;
                yield return MathF.Abs(x - bot.Place.X) < 1 ? Buttons.None : bot.Toward(x);
            }
        }
        Play(bot, 60, bot.Run(128), StandBeside());
        Assert.InRange(blows, 6, 12);
    }

    [Fact]
    public void Apples_charged_on_the_mat_split_the_cupboard()
    {
        var bot = Begin(160, 75);
        var cupboard = Scenes.FindAll<Destructible>().First(each => each.Name == "Cupboard");
        Play(bot, 60, bot.Run(128), BenchWay.BeatThePorter(bot), Hold(Buttons.None, 60), bot.Mount(), Until(() => bot.Place.X < 112, Buttons.Left), Hold(Buttons.None, 20), Hold(Buttons.Heavy, 100), Hold(Buttons.None, 120));
        Assert.True(cupboard.wasDestroyed);
        Assert.DoesNotContain(PipsInWebs, pip => PlaceOf(pip).X < 100);
    }

    [Fact]
    public void A_rider_at_the_cupboard_keeps_seeing_the_hint_on_how_to_split_it()
    {
        var bot = Begin(160, 75);
        Play(bot, 60, bot.Run(128), BenchWay.BeatThePorter(bot), Hold(Buttons.None, 60), bot.Mount(), Until(() => bot.Place.X < 84, Buttons.Left), Hold(Buttons.None, 480));
        Assert.Equal(Brondelix.Content.Hints.HeldBlow, PlayerUI.Current.HintActive ? PlayerUI.Current.hintText.NewestHint.Name : null);
    }

    /// Players see what the lever will set in motion.
    [Fact]
    public void A_belt_is_seen_before_it_runs_and_after_it_has_stopped()
    {
        var bot = Begin(184, 15);
        var belt = Scenes.FindAll<ConveyorBelt>(true).Where(each => MathF.Abs(PlaceOf(each).X - 216) < 1 && PlaceOf(each).Y < 5).ToList();
        (bool Runs, bool IsSeen) State() => (belt.Exists(each => each.Enabled), belt[0].Transform.Find("To the right").Get<Renderer>().IsInView);
        Assert.Equal((false, true), State());
        Play(bot, 10, BenchWay.Pull(bot, 184));
        Assert.Equal((true, true), State());
        GameLoop.RunFor(5, Frame);
        Assert.Equal((false, true), State());
    }

    [Fact]
    public void The_camera_stays_down_for_a_blow_from_above()
    {
        var bot = Begin(186, 75);
        float Eye() => PlayerCamera.singleton.GetCameraCompPosition().Y;
        float before = 0, highest = float.MinValue;
        Play(bot, 20, Hold(Buttons.None, 60), Until(() => (before = Eye()) != 0), Hold(Buttons.Jump, 15), Hold(Buttons.None, 5), Hold(Buttons.Jump, 10),
            Hold(Buttons.Down, 3), Hold(Buttons.Down | Buttons.Strike, 5), Until(() => (highest = MathF.Max(highest, Eye())) > 0 && bot.Hero.IsGrounded));
        Assert.InRange(highest - before, -1, 4);
    }

    [Fact]
    public void A_hero_who_walks_to_the_cupboard_soon_finds_a_mount()
    {
        var bot = Begin(160, 75);
        Play(bot, 60, bot.Run(128), BenchWay.BeatThePorter(bot), Hold(Buttons.None, 60), Until(() => bot.Place.X < 84, Buttons.Left), Hold(Buttons.None, 180));
        Assert.Contains(Scenes.FindAll<AI2DController>(), each => each.CanBeCurrentlyControlledByPlayer && MathF.Abs(PlaceOf(each).X - bot.Place.X) < 20);
    }

    [Fact]
    public void Pots_already_fall_for_a_hero_short_of_their_chute()
    {
        var bot = Begin(324, 135);
        GameLoop.RunFor(4, Frame);
        Assert.Contains(Scenes.FindAll<Grabbable>(), each => PlaceOf(each) is { X: > 330 and < 340, Y: > 119 and < 150 });
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Each_key_can_be_found_alone(int key)
    {
        const int Yestin = 1;
        if (key == 3) PlayerNetSpawner.hardwareController[0].playerprefabIndex = Yestin;        // only Yestin throws a swallow
        var (x, under, _) = BenchWay.ToKey(new(0, new()), key);
        var bot = Begin(x, under);
        Play(bot, 90, BenchWay.ToKey(bot, key).way);
        Assert.DoesNotContain(key, Scenes.FindAll<CoinCollectible>(true).Where(find => find.Name == "Key").Select(find => find.index));
    }
}
