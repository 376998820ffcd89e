using Brondelix.Content;
using static Bot;
using static Thumbs;

/// The level under the roots where lights hang on threads, played from its first lantern to its last.
public class LightsTests : GameTest
{
    const int Pellwin = 3;

    readonly Bot bot = new(0, new());

    static void Begin(Vector2? at = null, int hero = 0) => Bot.Begin("Lights", at, hero: hero);

    [Fact]
    public void After_a_restart_at_the_first_lantern_the_street_must_still_be_won()
    {
        Begin(new(304, 75));
        Bot.Play([bot], _ => [bot.Run(316)], 5);
        foreach (var lantern in Scenes.FindAll<CheckPoint>()) lantern.OnAllPlayerRespawn(null);
        Bot.Play([bot], _ => [bot.Run(360), Bot.Until(() => Scenes.FindAll<ClipActivable>().Any(gate => gate.Name == "BudGate" && MathF.Abs(PlaceOf(gate).X - 390) < 2 && !gate.IsActivated))], 12);
    }

    /// The pod doesn't cross the lake a second time.
    [Fact]
    public void A_hero_who_steps_back_into_the_lake_returns_to_the_same_shore()
    {
        Begin(new(1112, 8));
        Bot.Play([bot], _ => [Bot.Until(() => bot.Place.Y < -20, Buttons.Left)], 6);
        Assert.True(GameLoop.RunUntil(() => bot.Hero == null, 5));
        Bot.Play([bot], _ => [Bot.Until(() => bot.Hero is { IsGrounded: true })], 12);
        Assert.True(bot.Place.X > 1100, $"He is back at {bot.Place}");
    }

    /// Lights pass through earth. The first hero hangs beside a bank with his light over it, or stands on the ground with his light close above him.
    [Theory, InlineData(104, -2, 109, 14), InlineData(122, 20, 119, 31.5f)]
    public void A_friend_who_was_left_behind_is_never_brought_into_the_earth(float x, float y, float lightX, float lightY)
    {
        Input.Plug(new Pad("Pad1"));
        Begin(new(70, 20));
        Bot friend = new(1, new(new Pad("Pad2")));
        Playthrough.Join(friend);
        GameLoop.RunFor(1, Frame);
        PlayerControllerCustom ahead = bot.Hero.PlayerController, behind = friend.Hero.PlayerController;
        ahead.TeleportSoulPlayerTo(LevelPart.World(lightX, lightY), LevelPart.World(x, y));
        behind.TeleportPlayerTo(ahead, onlyInSpecialCase: false);
        Assert.InRange(Vector2.Distance(friend.Place, new(x, y)), 0, 1);
    }

    [Fact]
    public void A_hero_who_is_beaten_in_the_hall_returns_to_the_hall()
    {
        Begin(new(1112, 8));
        Bot.Play([bot], _ => [bot.Run(1160)], 10);
        bot.Hero.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => bot.Hero == null, 5));
        Bot.Play([bot], _ => [Bot.Until(() => bot.Hero is { IsGrounded: true })], 12);
        Assert.True(bot.Place.X > 1150, $"He is back at {bot.Place}");
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void Every_hero_can_light_the_first_lantern_from_the_shut_bud(int hero)
    {
        foreach (var aim in new[] { Buttons.None, Buttons.Up, Buttons.Left })
        {
            Begin(new(22, 1), hero);
            Bot.Play([bot], bot => [Bot.Hold(Buttons.None, 90), Bot.Hold(Buttons.Right, 80), Bot.Hold(Buttons.None, 60), .. Enumerable.Repeat<Steps>([.. Bot.Hold(aim | Buttons.Strike, 10), .. Bot.Hold(Buttons.None, 10)], 4)], 15);
            Assert.True(Scenes.FindAll<ClipActivable>().Single(each => each.Name == "DarkLantern" && MathF.Abs(Bot.PlaceOf(each).X - 37) < 1).IsActivated, $"He points {aim}, stands at {bot.Place}, and his light at {Bot.PlaceOf(bot.Hero.PlayerController.underworldSoul)}");
        }
    }

    [Fact]
    public void Foes_of_the_street_stay_on_their_shelves_and_bump_lights_above_heroes_below()
    {
        Begin(new(345, 74));
        Bot.Play([bot], _ => [bot.Run(374), Bot.Hold(Buttons.None, 420)], 12);
        Vector2[] foes = [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => Bot.PlaceOf(foe.Transform))];
        Assert.Equal(3, foes.Length);
        Assert.All(foes, foe => Assert.InRange(foe.Y, 84, 92));
        Assert.InRange(bot.Hero.HealthManager.CurrentLife, 50, 97);
    }

    /// The rims of the shelves are there to stop foes. Borrak's large shots used to burst on them.
    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void Every_hero_hits_foes_on_the_shelf_from_the_street(int hero)
    {
        Begin(new(345, 74), hero: hero);
        AI2DController[] OnShelf() => [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => PlaceOf(foe) is { X: > 333 and < 354, Y: > 84 })];
        Bot.Play([bot], _ => [bot.Run(361), Bot.Until(() => OnShelf().Length > 0)], 12);
        var foes = OnShelf();
        Bot.Play([bot], _ => [Bot.Until(() => Array.Exists(foes, foe => foe == null || foe.IsDead), Buttons.Left | Buttons.Strike)], 8);
    }

    [Fact]
    public void A_dewdrop_that_is_shot_loose_sends_the_jug_below_it_to_sleep()
    {
        Begin(new(345, 74));
        AI2DController[] Foes(string kind) => [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => !foe.IsDead && foe.Name.StartsWith(kind))];
        void BeatFry()
        {
            foreach (var fry in Foes("Fry")) fry.HealthManager.SetLifeTo(0);
        }
        Bot.Play([bot], _ => [bot.Run(360), Bot.Until(() => Foes("Lurker").Length == 2)], 20, BeatFry);
        Bot.Play([bot], _ => [bot.Run(346), LightsWay.Walk(bot, 341), Bot.Hold(Buttons.Strike, 6), Bot.Until(() => Foes("Lurker").Length == 1, Buttons.Up | Buttons.Strike)], 12, BeatFry);
    }

    [Fact]
    public void Ripe_dew_falls_whenever_it_is_shot()
    {
        Begin(new(345, 74));
        var drop = Scenes.FindAll<Transform>(true).First(part => part.Object.Name == "Falls" && part.Position.X < 345).Object;
        int falls = 0;
        bool fell = false;
        Bot.Play([bot], _ => [bot.Run(341), Bot.Hold(Buttons.Up | Buttons.Strike, 1200)], 25, () =>
        {
            if (drop.ActiveInHierarchy && !fell) falls++;
            fell = drop.ActiveInHierarchy;
        });
        Assert.InRange(falls, 3, 4);
    }

    [Fact]
    public void After_aiming_up_the_aim_returns_to_level_while_still_shooting()
    {
        Begin(new(304, 75));
        float Aim(Buttons held, float seconds)
        {
            bot.Thumbs.Hold(held);
            GameLoop.RunFor(seconds, Bot.Frame);
            return bot.Hero.PlayerController.underworldSoul.lastShootingDir.Y;
        }
        Assert.InRange(Aim(Buttons.Up | Buttons.Strike, 1), 0.9f, 1);
        Assert.InRange(Aim(Buttons.Strike, 0.4f), 0.9f, 1);
        Assert.InRange(Aim(Buttons.Strike, 0.4f), 0, 0.1f);
    }

    [Fact]
    public void Shooting_without_aiming_hits_a_foe_at_the_heros_feet()
    {
        Begin(new(345, 74));
        AI2DController[] Near() => [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>()).Where(foe => !foe.IsDead && Bot.PlaceOf(foe).X > 362)];
        Bot.Play([bot], _ => [bot.Run(376), Bot.Hold(Buttons.None, 60), Bot.Hold(Buttons.Jump, 24), Bot.Until(() => LightsWay.Stands(bot))], 8);
        Assert.True(bot.Place.Y > 84 && Near().Length > 0, $"He stands at {bot.Place} by {Near().Length} foes");
        Bot.Play([bot], _ => [Bot.Until(() => Near().Length == 0, Buttons.Strike)], 12);
    }

    [Fact]
    public void Shooting_without_aiming_hits_a_thief_at_the_heros_feet()
    {
        Begin(new(345, 89));
        Bot.Play([bot], _ => [Bot.Until(() => Scenes.FindAll<Destructible>().Count(each => each.Name == "FryWithLoad" && Bot.PlaceOf(each).X < 355) == 1, Buttons.Strike)], 12);
    }

    [Fact]
    public void The_hook_waits_until_the_hero_there_shoots_it()
    {
        Begin(new(576, 49));
        Bot.Play([bot], _ => [Bot.Hold(Buttons.Strike, 30), Bot.Hold(Buttons.Right, 90), Bot.Hold(Buttons.None, 90)], 5);
        Assert.Equal(48, bot.Place.Y, 1.5f);
        Bot.Play([bot], _ => LightsWay.ThroughTheHatch(bot), 6);
    }

    [Fact]
    public void Fry_never_cap_a_bell_above_a_hero()
    {
        Begin(new(1182, 10));
        var bell = Scenes.FindAll<ClipActivable>().Where(each => each.Name == "HallBell").MaxBy(each => Bot.PlaceOf(each).X);
        bell.Get<CollisionSwitchCondition>().ReportTouch();
        for (int second = 0; second < 30; second++)
        {
            GameLoop.RunFor(1, Bot.Frame);
            bot.Hero.HealthManager.SetLifeTo(100);
            Assert.True(bell.IsActivated, $"A fry covered the bell after {second} seconds");
        }
    }

    [Theory, InlineData(343, 325), InlineData(343, 361), InlineData(376, 359), InlineData(376, 395)]
    public void Heroes_can_walk_off_both_ends_of_each_shelf(float from, float to)
    {
        Begin(new(from, 89));
        Assert.InRange(bot.Place.Y, 86, 92);
        Bot.Play([bot], _ => [Bot.Until(() => bot.Place.Y < 80, to < from ? Buttons.Left : Buttons.Right)], 4);
    }

    [Fact]
    public void Shooting_ahead_behind_the_scenery_lights_all_lanterns_and_keeps_foes_away()
    {
        Begin(new(588, 49));
        Bot.Play([bot], _ => [.. LightsWay.ThroughTheHatch(bot), Bot.Until(() => bot.Place.Y < 0), Bot.Until(() => bot.Place.X < 446, Buttons.Left | Buttons.Strike), Bot.Until(() => bot.Place.X > 620, Buttons.Right | Buttons.Strike)], 25);
        Assert.Equal(4, Scenes.FindAll<ClipActivable>().Count(each => each.Name == "DarkLantern" && Bot.PlaceOf(each).Y < 20 && each.IsActivated));
        Assert.Equal(100, bot.Hero.HealthManager.CurrentLife);
    }

    [Fact]
    public void A_bot_gets_from_the_cloakroom_through_the_door_under_the_great_lantern()
    {
        Begin();
        float from = Clock.Now;
        Bot.Play([bot], _ => [.. LightsWay.Upward(bot), .. LightsWay.Onward(bot)], 260);
        Assert.InRange(Clock.Now - from, 100, 220);
    }

    [Fact]
    public void A_player_beaten_in_the_pod_rides_on_with_the_next_hero()
    {
        Begin(new(588, 49));
        bool wasBeaten = false;
        Bot.Play([bot], _ => LightsWay.ToTheHall(bot), 90, () =>
        {
            if (wasBeaten || bot.Hero == null || bot.Place.X < 780 || bot.Place.Y > 30) return;
            bot.Hero.HealthManager.SetLifeTo(0);
            wasBeaten = true;
        });
        Assert.True(wasBeaten && bot.Place.X > 1090);
    }

    [Fact]
    public void Latecomers_get_into_the_moving_pod()
    {
        Bot rider = new(0, new(new Pad("One"))), late = new(1, new(new Pad("Two")));
        foreach (var player in new[] { rider, late }) Input.Plug(player.Thumbs.Pad);
        Begin(new(588, 49));
        int asksFor = 0;
        Bot.Play([rider], _ => LightsWay.ToTheHall(rider), 90, () =>
        {
            if (late.Hero == null && rider.Place.X > 760) late.Thumbs.Hold(asksFor++ % 60 < 6 ? Thumbs.Buttons.Jump : Thumbs.Buttons.None);
        });
        Assert.InRange(asksFor, 1, 300);
    }

    [Fact]
    public void No_hint_covers_the_light_of_a_hero_who_hangs_from_a_boat()
    {
        Begin(new(418, 75));
        var boat = Scenes.FindAll<Shuttle>().Where(each => each.Name == "PodBoat").MinBy(each => each.Transform.Position.X);
        Bot.Play([bot], _ => [Bot.Until(() => Bot.PlaceOf(boat).X < 440), Bot.Until(() => bot.Place.X > 438, Buttons.Right), Bot.Hold(Buttons.None, 60)], 20);
        PlayerUI.Current.ApplyHint(Hints.Web, 0);
        float lowest = 1, hidden = 0;
        for (int frame = 0; frame < 120; frame++)
        {
            GameLoop.RunFrames(1);
            var light = Camera.Main.WorldToScreen(bot.Hero.PlayerController.underworldSoul.Transform.Position).Flat();
            lowest = MathF.Min(lowest, 1 - light.Y / Screen.Size.Y);
            if (Scenes.FindAll<Notice>().Any(notice => notice.IsShown && Rect.Between(notice.paper.area.WorldBounds.Min.Flat(), notice.paper.area.WorldBounds.Max.Flat()).Contains(light))) hidden++;
        }
        Assert.True(lowest > 0.03f, $"The light is only {lowest} of the screen's height below its top");
        Assert.InRange(hidden, 0, 30);
    }

    /// He hangs from his light there, and never lands.
    [Fact]
    public void A_friend_who_was_thrown_over_the_pond_can_swing_without_a_jump()
    {
        Input.Plug(new Pad("One"));
        Begin(new(204, 66));
        var friend = new Bot(1, new(new Pad("Two")));
        Input.Plug(friend.Thumbs.Pad);
        Playthrough.Join(friend);
        friend.Hero.SetPosition(Brondelix.Content.LevelPart.World(bot.Place.X - 3, 67).WithZ(0));
        Bot.Play([bot], _ => [Bot.Hold(Buttons.None, 150), Bot.Tap(Buttons.Left, 8), Bot.Tap(Buttons.Grab, 60), Bot.Tap(Buttons.Grab, 240)], 10);
        Assert.InRange(friend.Place.X, 142, 174);
        float from = friend.Place.X;
        Bot.Play([friend], _ => [Bot.Until(() => MathF.Abs(friend.Place.X - from) > 8, from > 158 ? Buttons.Left : Buttons.Right)], 4);
    }

    /// Heroes can't take these pips by touch, and there is nothing here that they could throw.
    [Theory, InlineData(418, 75), InlineData(1154, 10)]
    public void Shots_of_a_light_shake_the_pips_out_of_the_web(float x, float y)
    {
        Begin(new(x, y));
        int hung = PipsInWebs.Count();
        var boat = Scenes.FindAll<Shuttle>().Where(each => each.Name == "PodBoat").MinBy(each => each.Transform.Position.X);
        Steps[] board = x < 438 ? [Bot.Until(() => Bot.PlaceOf(boat).X < 440), Bot.Until(() => bot.Place.X > 438, Buttons.Right)] : [];
        Bot.Play([bot], _ => [.. board, LightsWay.Shoot(Buttons.Up, () => PipsInWebs.Count() < hung)], 20);
        Assert.Equal(hung - 5, PipsInWebs.Count());
    }

    [Fact]
    public void Heroes_who_run_past_the_first_boat_are_thrown_back_to_the_bank()
    {
        Begin(new(405, 75));
        Bot.Play([bot], _ => [Bot.Until(() => bot.Place.X > 470, Buttons.Right), Bot.Until(() => bot.Place.X < 432 && LightsWay.Stands(bot))], 10);
        Assert.InRange(bot.Place.X, 400, 432);
    }

    [Fact]
    public void Heroes_who_jump_over_the_second_boat_are_thrown_back_too()
    {
        Begin(new(500, 60));
        Bot.Play([bot], _ => [Bot.Until(() => bot.Place.X < 432 && LightsWay.Stands(bot))], 10);
        Assert.InRange(bot.Place.X, 400, 432);
    }

    [Fact]
    public void After_a_fall_into_black_water_the_next_hero_comes_to_firm_ground()
    {
        Begin(new(540, 45));
        Assert.True(GameLoop.RunUntil(() => bot.Hero == null || bot.Hero.IsDead, 5));
        Bot.Play([bot], _ => [Bot.Until(() => LightsWay.Stands(bot))], 8);
        Assert.InRange(bot.Place.X, 400, 432);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Each_key_can_be_found_alone(int key)
    {
        var (place, way) = LightsWay.ToKey(bot, key);
        Begin(place, key == 3 ? Pellwin : 0);
        var hangs = Scenes.FindAll<CoinCollectible>(true).Single(find => find.type == CoinCollectible.CollectibleType.Key && find.index == key);
        bool wasFree = false;
        Bot.Play([bot], _ => way, 90, () => wasFree |= hangs != null && hangs.Object.ActiveInHierarchy);
        Assert.True(wasFree && (hangs == null || !hangs.Object.ActiveInHierarchy), $"The key was {(wasFree ? "free, but wasn't taken" : "never free")}; the hero is at {bot.Place}");
    }

    [Fact]
    public void Computer_friends_revive_heroes_in_the_moving_pod()
    {
        Bot.Open("Lights", 588);
        for (int friend = 1; friend < 4; friend++) PlayerNetSpawner.BringInHeroFor(friend);
        Bot.Play([bot], _ => [.. LightsWay.ThroughTheHatch(bot), Bot.Until(() => bot.Place is { X: > 760, Y: < 0 })], 60);
        bot.Hero.Death(null);
        Assert.True(GameLoop.RunUntil(() => bot.Hero != null, 9));
        Assert.InRange(bot.Place.X, 780, 1000);
    }
}
