using Brondelix.Content;
using Xunit.Abstractions;
using static Bot;
using static Thumbs;

/// The second level, played by pressing buttons.
public partial class MeadowTests(ITestOutputHelper output) : GameTest
{
    const int Borrak = 2;

    static Bot Begin(float? x = null) => Bot.Open("Meadow", x);

    /// Begins with several players, each with a pad.
    static Bot[] BeginTogether(float? at, int players)
    {
        for (int i = 0; i < players; i++) PlayerNetSpawner.hardwareController[i].SetActive(true);
        Pad[] pads = [.. Enumerable.Range(1, players).Select(i => new Pad("Pad" + i))];
        foreach (var pad in pads) Input.Plug(pad);
        Begin(at);
        return [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(pads[i])))];
    }

    static int[] KeysLeft => [.. Scenes.FindAll<CoinCollectible>(true).Where(find => find.Name == "Key").Select(key => key.index)];

    Travelogue Play(Bot bot, float seconds, params Steps[] way) => Travelogue.Play(output, bot, seconds, way);

    [Fact]
    public void A_bot_rides_from_the_gate_to_the_mill()
    {
        var bot = Begin();
        var (seconds, lost) = Play(bot, 300, [.. MeadowWay.Outward(bot), .. MeadowWay.Homeward(bot)]);
        Assert.True(Scenes.FindFirst<TransitionPoint>().ArrivalCount > 0);
        Assert.InRange(seconds, 60, 160);
        Assert.InRange(lost, 0, 200);
    }

    [Fact]
    public void Foes_that_the_hero_has_run_past_go_home()
    {
        var bot = Begin(238);
        Bot.SetDown(new(238, 8));
        var foes = Scenes.FindAll<AI2DController>().Where(foe => PlaceOf(foe).X is > 210 and < 290).ToDictionary(foe => foe, foe => PlaceOf(foe));
        Assert.Equal(3, foes.Count);
        Bot.Play([bot], _ => [Until(() => bot.Place.X > 300, Buttons.Right)], 10);
        Assert.Contains(foes, foe => Vector2.Distance(PlaceOf(foe.Key), foe.Value) > 15);
        Bot.SetDown(new(480, 8), settles: 4);
        Assert.All(foes, foe => Assert.InRange(Vector2.Distance(PlaceOf(foe.Key), foe.Value), 0, 9));
    }

    [Fact]
    public void On_Howl_Hill_each_of_four_players_finds_a_hound_that_lies_on_the_slope()
    {
        BeginTogether(480, players: 4);
        Assert.True(GameLoop.RunUntil(() => Hounds.Count(hound => hound.CanBeCurrentlyControlledByPlayer) == 4));
        Assert.All(Hounds, hound => Assert.Equal(0, Physics.OverlapPoint(hound.GetRigidPosition() + Vector2.UnitY, LayerMask.Of(Layers.Ground), new Collider[4], triggers: false)));
    }

    static AI2DController[] Hounds => [.. Scenes.FindAll<AI2DController>().Where(foe => foe.isControllable && PlaceOf(foe).X is > 480 and < 520)];

    [Theory, InlineData(1, 203), InlineData(4, 203), InlineData(2, 474), InlineData(3, 700), InlineData(5, 700), InlineData(0, 1017)]
    public void Each_key_can_be_found_from_the_lantern_before_it(int key, float lantern)
    {
        if (key == 3) PlayerNetSpawner.hardwareController[0].playerprefabIndex = Borrak;        // only Borrak can drink what lifts him there
        var bot = Begin(lantern);
        int keys = SaveManager.GetSavedData().savedGameValues.keyCount;
        Play(bot, 90, [.. MeadowWay.ToKey(bot, key), Hold(Buttons.None, 90)]);
        Assert.DoesNotContain(key, KeysLeft);
        Assert.True(SaveManager.GetSavedData().savedGameValues.keyCount > keys);
    }

    // The player stands before the wall and does nothing at all.
    [Fact]
    public void A_wall_falls_though_nobody_jumps_and_no_charger_comes_after_it()
    {
        var bot = Begin(575);
        int came = 0;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += _ => came++;
        var wall = MeadowWay.WallAt(598);
        var (_, lost) = Play(bot, 30, bot.Run(592), Until(() => wall.wasDestroyed), Hold(Buttons.None, 480));
        Assert.InRange(lost, 0, 40);
        Assert.InRange(came, 1, 2);
    }

    [Fact]
    public void A_charger_brings_the_wall_down_even_from_right_in_front_of_it()
    {
        var bot = Begin(575);
        var wall = MeadowWay.WallAt(598);
        AI2DController charger = null;
        foreach (var wave in Scenes.FindAll<EnemySpawnerActivable>()) wave.SpawnEvent += each => charger = each.Get<AI2DController>();
        Play(bot, 20, bot.Run(590), Until(() => charger != null && charger.IsIn(StateNames.FightGeneral)));
        charger.SetPosition(LevelPart.World(593.3f, 4).WithZ(0));
        Assert.True(GameLoop.RunUntil(() => wall.wasDestroyed, 15, Frame));
    }

    // A charger must run into the wall to break it. One player stands in front of the wall. The others may draw the charger away from it.
    [Theory, InlineData(678, 641, 642, 643), InlineData(672, 659, 648, 663), InlineData(670)]
    public void A_wall_falls_wherever_people_stand(params int[] places)
    {
        const float patience = 30;                      // seconds
        var team = BeginTogether(575, places.Length);
        foreach (float passed in new[] { 598f, 642 })
        {
            MeadowWay.WallAt(passed).currentHealth = 0;
            MeadowWay.WallAt(passed).DoDestroy();
        }
        foreach (var (i, bot) in team.Index()) bot.Hero.SetPosition(LevelPart.World(places[i], 6).WithZ(0));
        var wall = MeadowWay.WallAt(686);
        Assert.True(GameLoop.RunUntil(() => wall.wasDestroyed, patience, Frame));
    }

    [Fact]
    public void The_caller_blows_three_times_on_his_leaf_and_only_when_his_guests_are_beaten()
    {
        var bot = Begin(1017);
        Play(bot, 9, bot.Run(1060));
        Assert.True(GameLoop.RunUntil(() => Awake().Count() == 2, 5, Frame));       // the caller and a hound
        Assert.False(GameLoop.RunUntil(IsBlowing, 6, Frame));
        for (int call = 0; call < 3; call++)
        {
            BeatGuests();
            Assert.True(GameLoop.RunUntil(IsBlowing, 12, Frame));
            Assert.True(GameLoop.RunUntil(() => !IsBlowing(), 5, Frame));
            Assert.Equal(1 + 3, Awake().Count());
        }
        BeatGuests();
        Assert.False(GameLoop.RunUntil(IsBlowing, 12, Frame));

        static IEnumerable<AI2DController> Awake() => EnemiesManager.MyInstance.GetAllEnemies(false).Select(each => each.Get<AI2DController>()).Where(foe => !foe.IsDead && !foe.IsIn(StateNames.WaitForTrigger));
        static bool IsCaller(AI2DController foe) => foe.Name.StartsWith("Caller");
        static bool IsBlowing() => Awake().Any(foe => IsCaller(foe) && foe.IsIn(StateNames.Spawn) && PlaceOf(foe).Y > 35);
        static void BeatGuests()
        {
            foreach (var guest in Awake().Where(foe => !IsCaller(foe)).ToArray()) guest.HealthManager.SetLifeTo(0);
        }
    }

    [Fact]
    public void Three_players_beat_the_caller_in_time_even_if_they_leave_him_until_last()
    {
        const float patience = 80;                      // seconds
        Dice.Shared.Seed(3);
        Bot.Play(BeginTogether(1017, 3), bot => [bot.Run(1058 - 3 * bot.Player), OrchardWay.Win(1090, new Fighter(bot).Answer)], patience);
    }

    [Theory, InlineData(0, false), InlineData(2, true)]
    public void The_race_gives_more_time_after_two_misses(int misses, bool isPatient)
    {
        const float leisurely = 5.3f;                   // seconds after the lantern was lit: too slow for the first tries
        var bot = Begin(340);
        for (int i = 0; i < misses; i++) Play(bot, 30, bot.Light(350), bot.Run(367), Hold(Buttons.None, 300), bot.Run(345));
        Play(bot, 20, bot.Light(350));
        GameLoop.RunFor(leisurely, Frame);
        Assert.Equal(isPatient, BudIsOpen());

        static bool BudIsOpen() => Scenes.FindAll<ClipActivable>().Single(each => each.Name == "BudGate" && PlaceOf(each).X == 462).IsActivated;
    }

    [Fact]
    public void A_hero_who_mounts_in_a_zone_and_rides_off_has_left_it()
    {
        var bot = Begin(350);
        var zone = Brondelix.Content.Wiring.AnybodyIn(Brondelix.Content.LevelPart.Zone("Here", 340, 10, 50, 60));
        var riders = Brondelix.Content.Wiring.AnybodyRidingIn(Brondelix.Content.LevelPart.Zone("Riders here", 340, 10, 50, 60));
        Play(bot, 40, bot.Mount(), Hold(Buttons.None, 10));
        Assert.True(zone.LastStatus && riders.LastStatus, $"He gets on at {bot.Place}");
        Play(bot, 20, bot.Ride(300));
        Assert.False(zone.LastStatus);
        Play(bot, 20, bot.Ride(340), Tap(Buttons.Grab, 60));
        Assert.True(zone.LastStatus && !riders.LastStatus && !bot.Hero.isControlled);
    }

    [Fact]
    public void Riding_past_the_races_lantern_lights_it()
    {
        var bot = Begin(350);
        Play(bot, 60, bot.Mount(), bot.Ride(325));
        GameLoop.RunFor(5, Frame);                      // the lantern that was lit in the fight is out again
        var lantern = Scenes.FindAll<ClipActivable>().Single(each => each.Name == "DarkLantern" && MathF.Abs(PlaceOf(each).X - 350) < 3);
        Assert.False(lantern.IsActivated);
        Play(bot, 10, bot.Ride(358));
        Assert.True(lantern.IsActivated);
    }

    [Theory, InlineData(104), InlineData(800), InlineData(846), InlineData(904)]
    public void A_hint_tells_players_on_foot_to_ride_through_the_brambles(float x)
    {
        Begin(x);
        Assert.True(GameLoop.RunUntil(() => PlayerUI.Current.IsShowingHint(Hints.RideThrough), 12));
    }

    [Fact]
    public void A_slow_rider_keeps_his_mount_among_the_brambles()
    {
        var bot = Begin(780);
        Play(bot, 60, bot.Run(797), bot.Mount(), bot.Ride(825), Hold(Buttons.None, 25 * 60));
        var beast = bot.Hero;
        Assert.True(beast.isControlled);
        Play(bot, 60, bot.Ride(846), bot.Ride(866), bot.Light(872), bot.Ride(902), bot.Ride(961));
        Assert.Same(beast, bot.Hero);
    }

    [Fact]
    public void A_computer_friend_rides_along_and_is_never_away_for_long()
    {
        const float far = 70, longest = 5;              // units, seconds
        (float from, float to)[] brambles = [(114, 172), (808, 838), (854, 896), (912, 948)];
        var bot = Begin();
        PlayerNetSpawner.BringInHeroFor(1);
        GameLoop.RunFor(0.3, Frame);
        float away = 0;
        var crossed = new HashSet<float>();
        Bot.Play([bot], each => [.. MeadowWay.Outward(each), .. MeadowWay.Homeward(each)], 200, () =>
        {
            var friend = PlayerNetSpawner.hardwareController[1].spawnedPlayer;
            away = friend != null && bot.Hero != null && MathF.Abs(PlaceOf(friend).X - bot.Place.X) > far ? away + Clock.Delta : 0;
            Assert.True(away < longest, $"The friend is left behind at {(friend == null ? default : PlaceOf(friend))}, the player is at {bot.Place}");
            if (friend is { isControlled: true })
                foreach (var (from, to) in brambles)
                    if (PlaceOf(friend).X > from && PlaceOf(friend).X < to) crossed.Add(from);
        });
        Assert.Equal(brambles.Select(each => each.from), crossed.Order());
        Assert.False(PlayerNetSpawner.hardwareController[1].spawnedPlayer is { isControlled: true });
    }

    // Two play. The one who fell behind is brought to the other, who rides in the middle of the first brambles.
    [Theory, InlineData(false), InlineData(true)]
    public void A_friend_brought_to_a_rider_in_the_brambles_is_unhurt(bool rides)
    {
        var team = BeginTogether(100, 2);
        Bot.Play(team, bot => [bot.Mount(), Hold(Buttons.None, 30)], 20);
        if (!rides) Bot.Play(team[1..], bot => [bot.Dismount(), Hold(Buttons.None, 60)], 20);
        Bot.Play(team[..1], bot => [bot.Ride(145), Hold(Buttons.None, 30)], 20);
        var late = team[1].Hero;
        float life = late.HealthManager.CurrentLife;
        Assert.True(PlayerCamera.singleton.TeleportToFriend(late));
        GameLoop.RunFor(2, Frame);
        Assert.Equal((late, life), (team[1].Hero, late.HealthManager.CurrentLife));
        Assert.Equal(rides, team[1].Place.X is > 114 and < 172);
    }

    /// Heroes who stand close together push each other aside, perhaps back towards the brambles.
    [Theory, InlineData(2), InlineData(4)]
    public void Riders_who_get_off_as_soon_as_the_post_shows_how_are_unhurt(int players)
    {
        var team = BeginTogether(100, players);
        Bot.Play(team, bot => [bot.Mount(), bot.Ride(191).TakeWhile(_ => !HitchingPost.IsAnyNear(bot.Hero)), bot.Dismount()], 20);
        float[] life = [.. team.Select(bot => bot.Hero.HealthManager.CurrentLife)];
        GameLoop.RunFor(3, Frame);
        Assert.Equal(life, team.Select(bot => bot.Hero.HealthManager.CurrentLife));
    }

    [Theory, InlineData(106), InlineData(798)]
    public void A_second_player_finds_a_hound_before_the_thorns(float x)
    {
        var team = BeginTogether(x, 2);
        Bot.Play(team, bot => [bot.Mount()], 20, () => Assert.All(team, bot => Assert.True(bot.Hero.isControlled || bot.Hero.HealthManager.CurrentLife == 100)));
    }

    [Fact]
    public void Three_players_who_stand_still_are_brought_along_to_the_thistles()
    {
        const float longest = 8;                        // seconds
        var bot = BeginTogether(null, 4)[0];
        float unseen = 0;
        Bot.Play([bot], MeadowWay.Outward, 150, () =>
        {
            unseen = bot.Hero != null && !PlayerCamera.IsInCamera(bot.Hero.GetPosition()) ? unseen + Clock.Delta : 0;
            Assert.True(unseen < longest, $"The player is off screen at {bot.Place}");
        });
    }
}
