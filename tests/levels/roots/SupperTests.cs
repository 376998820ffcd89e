using static Bot;

/// Single stretches of the level in which a bell makes up and down change places. `SupperWithFriends` plays the whole level.
public class SupperTests : GameTest
{
    const int Borrak = 2, Pellwin = 3;

    readonly Bot bot = new(0, new());

    static void Begin(Vector2? at = null, int hero = 0) => Bot.Begin("Supper", at, hero: hero);

    /// The new hero must not hang upside down in the floor.
    [Theory, InlineData(0), InlineData(4)]
    public void AHeroSwappedInAsGravityTurnsLandsOnTheCeilingToo(int framesAfter)
    {
        Open("Supper", 184);
        Play([bot], each => [SupperWay.Ring(each, 184).TakeWhile(_ => !SupperWay.IsUp), Hold(Thumbs.Buttons.None, framesAfter)], 20);
        Input.Keyboard.Press(KeyCode.E);
        GameLoop.RunFor(0.05, Frame);
        Input.Keyboard.Release(KeyCode.E);
        GameLoop.RunFor(3, Frame);
        Assert.InRange(bot.Place.Y, 30, 40);
    }

    /// Gravity turns in the very frame of the swap, so the new hero appears upside down where the old one stood.
    /// He must not be stuck in the floor.
    [Theory, InlineData(false, 36), InlineData(true, 0)]
    public void ATallerHeroSwappedInAsGravityTurnsIsNotStuck(bool beginsOnTheCeiling, float landsAt)
    {
        Begin(new(183, 0), hero: Borrak);
        var bells = Scenes.FindFirst<TopsyTurvy>();
        if (beginsOnTheCeiling)
        {
            bells.Activate();
            GameLoop.RunFor(5, Frame);
        }
        bells.Activate();
        GameLoop.RunFrames(26, Frame);
        Input.Keyboard.Press(KeyCode.E);
        GameLoop.RunFrames(3, Frame);
        Input.Keyboard.Release(KeyCode.E);
        GameLoop.RunFor(3, Frame);
        Assert.Equal((Pellwin, landsAt), (bot.Hero.UniquePlayerPrefabID, MathF.Round(bot.Place.Y)));
    }

    /// One hero begins a fight on the ceiling, and his friend is still outside the gates. The friend must not end up in the floor.
    [Theory, InlineData(72, 48, 84), InlineData(292, 0, 36)]
    public void A_friend_who_is_late_for_a_fight_on_the_ceiling_lands_there_too(float middle, float floor, float ceiling)
    {
        Input.Plug(new Pad("Pad1"));
        Begin(new(middle + 44, floor));
        Bot friend = new(1, new(new Pad("Pad2")));
        Playthrough.Join(friend);
        Scenes.FindFirst<TopsyTurvy>().Activate();
        GameLoop.RunFor(4, Frame);
        Bot.Play([bot], _ => [SupperWay.Walk(bot, middle), Hold(Thumbs.Buttons.None, 60)], 10);
        Assert.InRange(friend.Place.X, middle, middle + 30);
        Assert.Equal(ceiling, friend.Place.Y, 1f);
    }

    /// A friend begins to lift him just before gravity turns. He must not end up head down in the ground, nor get stuck with his feet in it.
    [Theory, InlineData(false, 36, 26), InlineData(true, 0, 26), InlineData(false, 36, 15), InlineData(true, 0, 15)]
    public void A_hero_who_is_being_lifted_as_gravity_turns_falls_to_the_other_side(bool beginsOnTheCeiling, float landsAt, int framesAfterRinging)
    {
        var lifted = BeginWithFriends(count: 1)[0];
        var bells = Scenes.FindFirst<TopsyTurvy>();
        if (beginsOnTheCeiling)
        {
            bells.Activate();
            GameLoop.RunFor(4, Frame);
        }
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.Right, 3), Hold(Thumbs.Buttons.None, 20)], 1);
        lifted.Hero.SetPosition(bot.Hero.GetPosition() + new Vector3(3, 0, 0));
        bells.Activate();
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.None, framesAfterRinging), Tap(Thumbs.Buttons.Grab, 200)], 5);
        Assert.InRange(lifted.Place.Y - landsAt, -1, 1);
    }

    /// Its player steers it, but all his friends are suddenly on the other side. It may have floated into the ruler at 74.
    [Theory, InlineData(80), InlineData(74)]
    public void The_light_of_a_beaten_player_falls_to_the_ceiling_with_his_friends(float lightX)
    {
        var beaten = BeginWithFriends(count: 3)[0].Hero;
        beaten.SetPosition(bot.Hero.GetPosition() + new Vector3(-16, 0, 0));            // too far for his friends to revive him at once
        beaten.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.DeadSouls is [{ userControllable: true }], 10));
        var light = PlayerNetSpawner.DeadSouls[0];
        light.Transform.Position = light.Transform.Position with { X = Brondelix.Content.LevelPart.World(lightX, 0).X };
        Scenes.FindFirst<TopsyTurvy>().Activate();
        GameLoop.RunFor(2.5, Frame);
        Assert.InRange(PlaceOf(light).Y, 28, 36);
    }

    /// It floats by itself below a ruler that hangs from the ceiling. No friend gets onto the ruler's end.
    [Fact]
    public void A_light_that_falls_onto_the_end_of_a_ruler_comes_down_to_its_friends()
    {
        BeginWithFriends(count: 1)[0].Hero.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.DeadSouls.Count > 0, 10));
        var light = PlayerNetSpawner.DeadSouls[0];
        light.Transform.Position = Brondelix.Content.LevelPart.World(112, 5).WithZ(light.Transform.Position.Z);
        GameLoop.RunFor(0.1, Frame);
        Scenes.FindFirst<TopsyTurvy>().Activate();
        Assert.True(GameLoop.RunUntil(() => PlaceOf(light).Y > 28, 10, Frame));
    }

    /// If it fell on into the hole, it would leave the screen and end up inside the bank.
    [Fact]
    public void A_light_that_falls_over_a_hole_stays_above_it_on_screen()
    {
        var beaten = BeginWithFriends(count: 3)[0].Hero;
        var bells = Scenes.FindFirst<TopsyTurvy>();
        bells.Activate();
        GameLoop.RunFor(4, Frame);
        Bot.SetDown(new(222, 30));
        beaten.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.DeadSouls is [{ userControllable: true }], 10));
        var light = PlayerNetSpawner.DeadSouls[0];
        light.Transform.Position = Brondelix.Content.LevelPart.World(208, 30).WithZ(light.Transform.Position.Z);
        bells.Activate();
        GameLoop.RunFor(4, Frame);
        Assert.True(PlayerCamera.IsInCamera(light.Transform.Position));
        Assert.InRange(PlaceOf(light).X, 204, 212);
    }

    Bot[] BeginWithFriends(int count)
    {
        Bot[] friends = [.. Enumerable.Range(1, count).Select(i => new Bot(i, new(new Pad($"Pad {i}"))))];
        Input.Plug(new Pad("First"));
        foreach (var friend in friends) Input.Plug(friend.Thumbs.Pad);
        Begin(new(96, 0));
        foreach (var friend in friends) Playthrough.Join(friend);
        GameLoop.RunFor(1, Frame);
        return friends;
    }

    /// He fell out of it as gravity turned back, and jumped. If it threw him now, he would end up inside the ceiling.
    [Fact]
    public void A_hero_who_jumps_into_the_chimney_from_below_falls_out_again()
    {
        Begin(new(172, 0));
        bot.Hero.SetPosition(Brondelix.Content.LevelPart.World(172, 33).WithZ(0));
        GameLoop.RunFor(2.5, Frame);
        Assert.Equal(0, bot.Place.Y, 0.5f);
    }

    /// Behind the chimney, a ruler hangs from the ceiling. Only the bell leads past it.
    [Fact]
    public void The_chimney_throws_the_fourth_hero_back_onto_this_side_of_the_ruler()
    {
        var last = BeginWithFriends(count: 3)[^1];
        Scenes.FindFirst<TopsyTurvy>().Activate();
        GameLoop.RunFor(4, Frame);
        last.Hero.SetPosition(Brondelix.Content.LevelPart.World(184, 34).WithZ(0));
        Bot.SetDown(new(176, 34));
        Bot.Play([last], _ => [Until(() => last.Place.X < 179, Thumbs.Buttons.Left), Hold(Thumbs.Buttons.None, 150)], 10);
        Assert.InRange(last.Place.X, 180, 190);
    }

    [Fact]
    public void The_chimney_throws_heroes_back_to_the_side_they_came_from()
    {
        bool wasBeaten = false;
        Begin(new(190, 0));
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 184), Hold(Thumbs.Buttons.Left, 40), Until(() => SupperWay.Stands(bot))], 25, () => wasBeaten |= bot.Hero == null);
        Assert.True(SupperWay.IsUp && !wasBeaten);
        Assert.InRange(bot.Place.X, 180, 190);
        Assert.InRange(bot.Place.Y, 35, 37);
    }

    /// A friend rings a bell just before the hero runs into the chimney, so gravity turns while he is being thrown. He must not end up inside the ceiling.
    [Theory, InlineData(157), InlineData(160)]
    public void A_hero_whom_the_chimney_throws_as_gravity_turns_falls_to_the_floor(float rungAt)
    {
        Begin(new(140, 0));
        var bells = Scenes.FindFirst<TopsyTurvy>();
        bells.Activate();
        GameLoop.RunFor(4, Frame);
        Bot.Play([bot], _ => [Until(() => bot.Place.X > rungAt, Thumbs.Buttons.Right)], 5);
        bells.Activate();
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.Right, 20), Hold(Thumbs.Buttons.None, 220)], 5);
        Assert.True(bot.Place is { X: > 150 and < 200, Y: > -1 and < 1 }, $"He is at {bot.Place}");
    }

    [Fact]
    public void After_a_defeat_on_the_ceiling_the_next_hero_comes_the_right_way_up()
    {
        bool wasBeaten = false;
        Begin(new(190, 0));
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 184)], 15);
        bot.Hero.HealthManager.SetLifeTo(0);
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.None, 90), Until(() => SupperWay.Stands(bot))], 15, () => wasBeaten |= bot.Hero == null);
        Assert.True(wasBeaten);
        Assert.False(SupperWay.IsUp);
        Assert.InRange(bot.Place.Y, -1, 1);
    }

    /// The storey above the larders has a safe place, too, and it is nearer to the middle of the screen.
    [Fact]
    public void After_the_first_fight_heroes_still_come_back_on_the_storey_where_they_were_beaten()
    {
        Begin(new(292, 0));
        var gate = Scenes.FindAll<ClipActivable>().First(each => each.Name == "BudGate" && MathF.Abs(PlaceOf(each).X - 322) < 2);
        Assert.True(GameLoop.RunUntil(() => !gate.IsActivated, 3));
        Bot.Play([bot], _ => [Until(() => gate.IsActivated)], 40, () =>
        {
            foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false).ToArray()) foe.Get<AI2DController>().HealthManager.SetLifeTo(0);
        });
        var back = PlayerNetSpawner.GetRespawnPosition(Brondelix.Content.LevelPart.World(411, 18).WithZ(0));
        Assert.InRange(back.Y, Brondelix.Content.LevelPart.World(0, 0).Y, Brondelix.Content.LevelPart.World(0, 2).Y);
    }

    [Fact]
    public void Running_blindly_to_the_right_ends_at_a_hint_on_bells()
    {
        bool wasTold = false;
        Begin();
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.Right, 1200)], 30, () => wasTold |= PlayerUI.Current.HintActive);
        Assert.True(wasTold && bot.Hero != null);
        Assert.InRange(bot.Place.X, 100, 115);
    }

    [Fact]
    public void The_camera_stands_still_while_everybody_falls_up()
    {
        List<float> heights = [];
        Begin(new(100, 0));
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 96), Hold(Thumbs.Buttons.None, 60)], 10, () => heights.Add(PlaceOf(PlayerCamera.singleton).Y));
        Assert.InRange(bot.Place.Y, 35, 37);
        Assert.InRange(heights.Max() - heights.Min(), 0, 0.1f);
    }

    [Fact]
    public void Speech_at_the_door_is_shown_where_nobody_falls_to()
    {
        HashSet<(string, bool)> seen = [];
        Begin();
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.Right, 420)], 10, () =>
        {
            if (PlayerUI.Current.storyText is { DialogInProgress: true } box && box.Get<Notice>() is { isPlaced: true } board) seen.Add((box.textLocalize.Term, board.isHigh));
        });
        Assert.Equal([("Dialogs/Upstairs1", true), ("Dialogs/Upstairs2", false)], seen);
    }

    /// If the heroes were higher up on the screen, they would fight behind the HUD.
    [Theory, InlineData(false), InlineData(true)]
    public void Heroes_on_the_ceiling_of_the_last_fight_are_a_quarter_below_the_top_of_the_screen(bool hasFriend)
    {
        Bot friend = new(1, new(new Pad("Two")));
        foreach (var pad in new[] { new("One"), friend.Thumbs.Pad }) Input.Plug(pad);
        Begin(new(74, 48));
        if (hasFriend) Playthrough.Join(friend);
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 72), Hold(Thumbs.Buttons.None, 90)], 20);
        float high = PlayerCamera.singleton.ViewportSize.Y, top = PlaceOf(PlayerCamera.singleton).Y + high / 2;
        Assert.InRange((top - bot.Place.Y) / high, 0.25f, 0.35f);
        Assert.InRange(top - high, 40, 48);
    }

    /// Some foes hold bottle caps as shields, and no blow gets past those. Only the bell tips such foes over.
    [Theory, InlineData(292, 0), InlineData(72, 48)]
    public void A_hint_names_the_bell_once_only_foes_with_caps_are_left(float x, float floor)
    {
        Begin(new(x, floor));
        bool IsTold() => PlayerUI.Current.HintActive && PlayerUI.Current.hintText.lastHint?.Name == Brondelix.Content.Hints.BellTips;
        Bot.Play([bot], _ => [Until(() => EnemiesManager.MyInstance.GetAllEnemies(false).Count(each => MathF.Abs(PlaceOf(each.Transform).Y - floor) < 30) > 3), SupperWay.Ring(bot, x), SupperWay.Ring(bot, x)], 30);
        float rung = Clock.Now;
        foreach (var foe in EnemiesManager.MyInstance.GetAllEnemies(false).ToArray())
            if (!foe.Name.StartsWith("Guard")) foe.Get<AI2DController>().Death(null);
        PlayerUI.Current.RemoveHint();
        Bot.Play([bot], _ => [Until(IsTold)], 12, () => bot.Hero.HealthManager.SetLifeRatioTo(1));
        Assert.InRange(Clock.Now - rung, 5, 10);
    }

    /// If heroes rang the bell, the foes would get back on their feet.
    [Fact]
    public void No_hint_asks_for_the_bell_while_foes_lie_on_their_backs()
    {
        const float remembered = 25;                // seconds after the bell was rung until the hint may come again
        bool wasTold = false;
        Begin(new(72, 48));
        Bot.Play([bot], _ => [Until(() => EnemiesManager.MyInstance.GetAllEnemies(false).Count(each => PlaceOf(each.Transform).Y > 40) > 3), SupperWay.Ring(bot, 72)], 30);
        PlayerUI.Current.RemoveHint();
        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.None, 60 * ((int)remembered + 5))], 40, () =>
        {
            bot.Hero.HealthManager.SetLifeRatioTo(1);
            wasTold |= PlayerUI.Current.HintActive && PlayerUI.Current.hintText.lastHint?.Name == Brondelix.Content.Hints.BellTips;
        });
        Assert.True(SupperWay.IsUp && !wasTold);
    }

    /// Behind the ceiling nobody could beat the divers, and the fight would never end.
    [Fact]
    public void Divers_that_aim_at_the_ceiling_stay_in_the_room()
    {
        const float ceiling = 36, head = 2;
        Begin(new(292, 0));
        AI2DController[] Divers() => [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(each => each.Get<AI2DController>()).Where(each => each.Name.StartsWith("Diver") && PlaceOf(each).X is > 262 and < 322)];
        float highest = 0;
        Steps Jumps(int times) => Enumerable.Repeat(0, times).SelectMany(_ => Hold(Thumbs.Buttons.Jump, 14).Concat(Hold(Thumbs.Buttons.None, 46)));
        Bot.Play([bot], _ => [Until(() => Divers().Length > 1), SupperWay.Ring(bot, 292), Jumps(40)], 60, () =>
        {
            if (bot.Hero.Is(out var hero)) hero.HealthManager.SetLifeRatioTo(1);
            foreach (var diver in Divers())
                if (!diver.IsIn(StateNames.GroundAir_FlyAttack)) highest = MathF.Max(highest, PlaceOf(diver).Y);
        });
        Assert.InRange(highest, ceiling / 2, ceiling - head);
    }

    [Fact]
    public void An_arrow_shows_the_last_foe_until_it_is_struck()
    {
        Begin(new(72, 48));
        AI2DController[] Foes() => [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(each => each.Get<AI2DController>()).Where(each => PlaceOf(each).Y > 40 && PlaceOf(each).X is > 42 and < 102 && !each.IsDead)];
        bool IsShown() => Scenes.FindAll<HoppingArrow>().Any();
        Bot.Play([bot], _ => [Until(() => Foes().Length > 3)], 10);
        var last = Foes().First(foe => foe.Name.StartsWith("Diver"));
        foreach (var foe in Foes())
            if (foe != last) foe.Death(null);
        last.stateMachine.Enabled = false;
        float from = Clock.Now;
        Bot.Play([bot], _ => [Until(IsShown)], 12);
        Assert.InRange(Clock.Now - from, 6, 9);
        Assert.InRange(MathF.Abs(PlaceOf(Scenes.FindAll<HoppingArrow>().Single()).X - PlaceOf(last).X), 0, 1);
        last.Death(null);
        GameLoop.RunFor(0.2, Frame);
        Assert.False(IsShown());
    }

    [Fact]
    public void A_player_at_the_jar_with_an_empty_basket_sees_where_berries_are()
    {
        Begin(new(325, 48));
        var garden = Scenes.FindFirst<BerryGarden>();
        Bot.Play([bot], _ => [SupperWay.Walk(bot, 310), Hold(Thumbs.Buttons.None, 30)], 10);
        Assert.True(garden.next.Object.Active);
        Assert.InRange(PlaceOf(garden.next.Transform).X, 340, 344);
        Bot.Play([bot], _ => [SupperWay.Walk(bot, 342), Hold(Thumbs.Buttons.None, 5)], 10);
        Assert.False(garden.next.Object.Active);
    }

    [Fact]
    public void Players_short_of_berries_are_shown_a_bush_or_the_bell()
    {
        Begin(new(334, 48));
        var garden = Scenes.FindFirst<BerryGarden>();
        void Bring(int berries)
        {
            var here = garden.ripe.Where(bush => bush.Active && MathF.Abs(PlaceOf(bush.Transform).Y - bot.Place.Y) < 10).Select(bush => bush.Transform).Reverse().Take(berries);
            foreach (var place in here.Append(garden.funnels.MinBy(each => MathF.Abs(PlaceOf(each).Y - bot.Place.Y))).ToArray()) Bot.SetDown(PlaceOf(place), 0.05f);
        }
        void Ring()
        {
            Scenes.FindFirst<TopsyTurvy>().Activate();
            GameLoop.RunFor(2.5, Frame);
        }
        Bring(6);
        Assert.True(garden.bareToggle.activated);
        Ring();
        Bring(5);
        Assert.Equal(11, garden.Count);
        GameLoop.RunFor(2, Frame);
        Assert.True(!garden.bareToggle.activated && garden.next.Object.Active && PlayerCamera.IsInCamera(garden.next.Transform.Position));  // the arrow to the next bush is on screen; the bush isn't
        Ring();
        Assert.False(garden.bareToggle.activated);
    }

    [Fact]
    public void A_hint_tells_where_berries_go_until_some_are_in_the_jar()
    {
        Begin(new(412, 48));
        bool Reads(float seconds) => GameLoop.RunUntil(() => PlayerUI.Current.IsShowingHint("Berries"), seconds);
        Assert.True(Reads(25));
        Bot.SetDown(new(392, 48));
        Bot.SetDown(new(310, 48));
        Assert.False(PlayerUI.Current.IsShowingHint("Berries"));
        Bot.SetDown(new(342, 48));
        Assert.False(Reads(25));
    }

    [Fact]
    public void Players_upstairs_lead_those_still_below()
    {
        Begin(new(480, 48));
        var path = CameraPath.CurrentCameraPath.pathPoints;
        foreach (float x in new[] { 0f, 200, 440 })
            foreach (float feet in new[] { 0f, 36 })
                Assert.True(Tavik.Helpers.TavikPath.IsFartherOnPath(path, Brondelix.Content.LevelPart.World(480, 48), Brondelix.Content.LevelPart.World(x, feet)), $"{x}, {feet}");
    }

    [Fact]
    public void A_friend_brought_to_a_hero_on_the_ceiling_stands_there_too()
    {
        Input.Plug(new Pad("One"));
        Begin(new(100, 0));
        Bot friend = new(1, new(new Pad("Two")));
        Input.Plug(friend.Thumbs.Pad);
        Playthrough.Join(friend);
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 96)], 10);
        friend.Hero.PlayerController.TeleportPlayerTo(bot.Hero.PlayerController, false);
        GameLoop.RunFor(1, Frame);
        Assert.InRange(friend.Place.Y, 35, 37);
    }

    [Fact]
    public void A_hint_for_a_hero_on_the_ceiling_lies_below_him()
    {
        Begin(new(118, 0));
        Bot.Play([bot], _ => [SupperWay.OverTheMoss(bot), SupperWay.Leap(bot, 185), Until(() => PlayerUI.Current.HintActive), Hold(Thumbs.Buttons.None, 40)], 20);
        Assert.False(PlayerUI.Current.hintText.Get<Notice>().isHigh);
    }

    [Fact]
    public void Jumping_over_three_guards_bowls_a_strike()
    {
        Begin(new(280, 48));
        Bot.Play([bot], _ => [SupperWay.Walk(bot, 238), SupperWay.Leap(bot, 206), Until(() => Scenes.FindAll<ClipActivable>().Single(each => each.Name == "Judge").IsActivated)], 20);
    }

    [Fact]
    public void The_light_of_a_beaten_hero_falls_with_the_others()
    {
        Bot first = new(0, new(new Pad("Pad1"))), second = new(1, new(new Pad("Pad2")));
        foreach (var player in new[] { first, second }) Input.Plug(player.Thumbs.Pad);
        Bot.Begin("Supper", new(100, 0));
        Playthrough.Join(second);
        Bot.Play([first], _ => [SupperWay.Ring(first, 96)], 20);
        second.Hero.Death(null);
        Bot.Play([first], _ => [SupperWay.Ring(first, 96), Hold(Thumbs.Buttons.None, 30)], 20);
        Assert.InRange(PlaceOf(Assert.Single(Scenes.FindAll<DeadSoul>())).Y, 0, 8);
    }

    [Fact]
    public void A_computer_friend_follows_past_the_chimney()
    {
        Begin(new(118, 0));
        PlayerNetSpawner.BringInHeroFor(1);
        Bot.Play([bot], _ => [SupperWay.OverTheMoss(bot), SupperWay.Leap(bot, 185), Hold(Thumbs.Buttons.None, 300)], 30);
        Assert.All(PlayerNetSpawner.SpawnedPlayers, hero => Assert.InRange(PlaceOf(hero).X, 175, 190));
        Assert.Equal(2, PlayerNetSpawner.SpawnedPlayers.Count);
    }

    [Fact]
    public void A_computer_friend_gathers_berries()
    {
        Begin(new(400, 48));
        PlayerNetSpawner.BringInHeroFor(1);
        Bot.Play([bot], _ => [Until(() => PlayerNetSpawner.SpawnedPlayers.Any(hero => FruitBasketManager.CurrentFruitBasketManager.GetFruitCount(hero.Object) > 1))], 15);
        Assert.InRange(bot.Place.X, 397, 403);
    }

    [Fact]
    public void Foes_on_foot_lie_on_their_backs_until_the_next_ring()
    {
        Begin(new(280, 0));
        Bot.Play([bot], _ => [SupperWay.Walk(bot, 293), Hold(Thumbs.Buttons.None, 150), SupperWay.Ring(bot, 292), Hold(Thumbs.Buttons.None, 60)], 25);
        var guards = EnemiesManager.MyInstance.GetAllEnemies(true).Select(each => each.Get<AI2DController>()).Where(each => each.Name.StartsWith("Guard") && PlaceOf(each).Y < 40).ToArray();
        Assert.Equal(2, guards.Length);
        Assert.All(guards, guard => Assert.True(guard.IsIn(StateNames.RollingStun) && PlaceOf(guard).Y > 28));
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 292), Hold(Thumbs.Buttons.None, 150)], 20);
        Assert.All(guards, guard => Assert.True(!guard.IsIn(StateNames.RollingStun) && PlaceOf(guard).Y < 1));
    }

    /// Foes strike all the time. If they could ring the bell too, it would ring at every other blow.
    [Fact]
    public void Only_heroes_ring_the_bell_of_the_last_fight_and_only_every_four_seconds()
    {
        List<float> rings = [];
        bool wasUp = false, wasTold = false;
        Begin(new(72, 48));
        void Watch()
        {
            if (bot.Hero != null) bot.Hero.HealthManager.SetLifeRatioTo(1);
            if (SupperWay.IsUp != wasUp) rings.Add(Clock.Now);
            wasUp = SupperWay.IsUp;
            wasTold |= PlayerUI.Current.HintActive && PlayerUI.Current.hintText.lastHint?.Name == Brondelix.Content.Hints.BellTips;
        }

        Bot.Play([bot], _ => [Hold(Thumbs.Buttons.None, 60 * 12)], 15, Watch);
        Assert.True(EnemiesManager.MyInstance.GetAllEnemies(false).Count > 1 && wasTold);
        var bell = Scenes.FindAll<CollisionSwitchCondition>().Where(each => each.Name == "MushroomBell").MinBy(each => MathF.Abs(each.Transform.Position.X - PlaceOf(bot.Hero).X));
        var blow = EnemiesManager.MyInstance.GetAllEnemies(false)[0].Get<AI2DController>().enemyFight.attackColliders.attackCol;
        Assert.False(bell.options.CheckOptions(blow, true));
        Assert.Empty(rings);
        Bot.Play([bot], _ => [SupperWay.Ring(bot, 72), SupperWay.Ring(bot, 72), SupperWay.Ring(bot, 72)], 60, Watch);
        Assert.Equal(3, rings.Count);
        Assert.All(rings.Zip(rings.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 3.9f, 20));
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Each_key_can_be_found_alone(int key)
    {
        var (place, way) = SupperWay.ToKey(bot, key);
        Begin(place, key == 3 ? Pellwin : 0);
        var hangs = Scenes.FindAll<CoinCollectible>(true).Single(find => find.type == CoinCollectible.CollectibleType.Key && find.index == key);
        bool wasFree = false;
        Bot.Play([bot], _ => way, 40, () => wasFree |= hangs != null && hangs.Object.ActiveInHierarchy);
        Assert.True(wasFree && (hangs == null || !hangs.Object.ActiveInHierarchy), $"The key was {(wasFree ? "free, but wasn't taken" : "never free")}; the hero is at {bot.Place}");
    }
}
