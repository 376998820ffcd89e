using Brondelix.Content;
using static Bot;
using static Thumbs;

/// Single stretches of the third level. `BoughWithFriends` plays the whole level.
public class BoughTests : GameTest
{
    readonly Bot bot = new(0, new());

    void Play(float seconds, Steps[] way, Action eachFrame = null) => Bot.Play([bot], _ => way, seconds, eachFrame);

    static void Begin(Vector2? at = null) => Bot.Begin("Bough", at, settles: 0.5f);

    [Fact]
    public void Jumping_from_the_end_of_each_bough_works_too()
    {
        Begin();
        Play(60, BoughWay.FromEndToEnd(bot));
    }

    /// Holds right, and jumps twice every 1.6 seconds. This opens no bud: for that, a hero must weigh down the left end of a bough.
    [Theory, InlineData(null, 410), InlineData(476f, 648)]
    public void Nobody_gets_past_a_bud_by_running_blindly(float? from, float bud)
    {
        Begin(from is { } x ? new(x, 20) : null);
        float farthest = 0;
        foreach (var held in Enumerable.Repeat(BoughWay.Blindly, 38).SelectMany(step => step))
        {
            bot.Thumbs.Hold(held);
            GameLoop.RunFrame(Bot.Frame);
            farthest = MathF.Max(farthest, bot.Place.X);
        }
        Assert.True(farthest < bud, $"He got to {farthest}");
    }

    [Fact]
    public void One_player_wins_the_seesaw_and_its_key()
    {
        var (place, way) = BoughWay.ToKey(bot, 0);
        Begin(place);
        int keys = SaveManager.GetSavedData().savedGameValues.keyCount;
        Play(90, way);
        Assert.Equal(keys + 1, SaveManager.GetSavedData().savedGameValues.keyCount);
    }

    /// The fight's gates also bar the way out of the moss below it, and the screen shows only the seesaw.
    [Fact]
    public void The_fight_on_the_seesaw_fetches_a_hero_out_of_the_moss()
    {
        Begin(new(800, -16));
        Play(5, [Until(() => Scenes.FindFirst<KeepHeroesInside>() != null, Buttons.Right), Hold(Buttons.None, 90)]);
        Assert.InRange(bot.Place.Y, 34, 46);                                // he stands on the seesaw
    }

    /// A fry gets down there on the hat of a hero who drops through the boughs. Nobody would find it, and the gates would stay shut.
    [Fact]
    public void A_foe_that_gets_into_the_moss_below_the_seesaw_is_out()
    {
        Begin(new(814, 41));
        AI2DController foe = null;
        Play(10, [Until(() => (foe = Scenes.FindAll<AI2DController>().FirstOrDefault(each => each.Name.StartsWith("Guard") && each.IsIn(StateNames.FightGeneral) && PlaceOf(each).X > 776)) != null)]);
        foe.SetPosition(LevelPart.World(820, -14).WithZ(0));
        GameLoop.RunFor(1, Frame);
        Assert.True(foe == null || foe.IsDead);
    }

    [Theory, InlineData(239, 279, 20), InlineData(440, 446, 20), InlineData(520, 518, 20), InlineData(600, 634, 20), InlineData(900, 968, 22)]
    public void A_hero_who_falls_into_the_moss_is_soon_back(float from, float x, float y)
    {
        Begin(new(from, -16));
        Play(25, [BoughWay.Over(bot, x, y)]);
    }

    [Fact]
    public void Sliding_down_the_giant_carries_heroes_over_its_gaps()
    {
        Begin(new(856, 41));
        Play(12, [Until(() => bot.Place.X > 964)], () => Assert.True(bot.Place.Y > 20));
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Each_key_can_be_found_alone(int key)
    {
        var (place, way) = BoughWay.ToKey(bot, key);
        Begin(place);
        var hangs = Scenes.FindAll<CoinCollectible>(true).Single(find => find.type == CoinCollectible.CollectibleType.Key && find.index == key);
        bool wasFree = false;
        Play(40, way, () => wasFree |= hangs != null && hangs.Object.ActiveInHierarchy);
        Assert.True(wasFree && (hangs == null || !hangs.Object.ActiveInHierarchy), $"The key was {(wasFree ? "free, but wasn't taken" : "never free")}; the hero is at {bot.Place}");
    }

    /// Heroes who press nothing on a springy mushroom sink back just below the boughs. Players who jump in time pass it in three seconds, and need no hint.
    [Fact]
    public void Only_players_who_keep_sinking_back_are_told_how_to_bounce_higher()
    {
        static bool IsTold() => PlayerUI.Current.IsShowingHint(Hints.SpringyCap);
        Begin(new(250, -10));
        Play(5, [Hold(Buttons.None, 200)], () => Assert.False(IsTold()));
        Assert.True(GameLoop.RunUntil(IsTold, 4, Frame));
        Play(5, [Hold(Buttons.None, 200)], () => Assert.True(IsTold()));            // it doesn't go while he is in the air
    }

    [Theory, InlineData(310, 18), InlineData(640, 20)]
    public void An_apple_struck_upward_flies_into_the_web_over_it(float x, float y)
    {
        Begin(new(x - 8, y));
        int hung = PipsInWebs.Count();
        Play(10, [bot.Run(x - 3), Hold(Buttons.Right, 2), Hold(Buttons.Up, 2), Hold(Buttons.Up | Buttons.Strike, 3), Hold(Buttons.None, 90)]);
        Assert.Equal(hung - 5, PipsInWebs.Count());
    }

    [Fact]
    public void Ten_buds_fill_the_hungry_lantern()
    {
        Begin(new(748, 40));
        var lantern = Scenes.FindAll<CheckPoint>().Single(each => each.id == 3);
        Play(20, [.. Enumerable.Range(0, 12).SelectMany(i => new[] { bot.Run(750 + 2.5f * i), Strike(Buttons.Right) }), bot.Run(766), Hold(Buttons.None, 30), Tap(Buttons.Grab, 40)]);
        Assert.True(lantern.Activated);
    }

    /// The light of a beaten hero drifts to a thing that only this hero can use, here Rasko's bean can.
    /// If the light stayed high above the can, friends couldn't reach it.
    [Fact]
    public void Computer_friends_revive_a_hero_beaten_beside_his_own_can()
    {
        Bot.Open("Bough", 562, under: 40);
        for (int friend = 1; friend < 4; friend++) PlayerNetSpawner.BringInHeroFor(friend);
        GameLoop.RunFor(3, Frame);
        bot.Hero.HealthManager.SetLifeTo(0);
        Assert.True(GameLoop.RunUntil(() => bot.Hero != null, 8));
    }
}
