using static Thumbs;

/// The last level under the roots, from its doorstep to the Old Digger's cupboard.
public class QuietPleaseTests : GameTest
{
    static Bot BeginAt(float? x = null, int? hero = null) => Bot.Open("DigBoss", x, hero: hero);

    static BossFight Fight => Scenes.FindFirst<BossFight>();
    static int Keys => SaveManager.GetSavedData().savedGameValues.keyCount;

    /// Brings home four keys: the mouse's, the one on the Digger's belly, one for waking nobody, and one for winning.
    [Fact]
    public void ABotRunsWhileTheDiggerSnoresAndReachesTheCupboard()
    {
        var bot = BeginAt();
        float from = Clock.Now;
        Bot.Play([bot], each => [.. DiggerWay.Inward(each), .. DiggerWay.OverHim(each), .. DiggerWay.Onward(each)], 330);
        Assert.InRange(Clock.Now - from, 120, 300);
        Assert.Equal(4, Keys);
    }

    [Fact]
    public void MovingWhileTheDiggerListensWakesACushionThatAHumCalms()
    {
        var bot = BeginAt(94);
        Bot.Play([bot], each => [Bot.Until(() => DiggerWay.Listens), Bot.Hold(Buttons.None, 36), Bot.Hold(Buttons.Left, 12)], 10);
        Assert.True(GameLoop.RunUntil(() => EnemiesManager.MyInstance.GetAllEnemies(false).Count == 3, 2, Bot.Frame));
        Bot.Play([bot], each => [Bot.Hold(Buttons.Power, 100)], 10);
        string[] states = [.. EnemiesManager.MyInstance.GetAllEnemies(false).Select(foe => foe.Get<AI2DController>().GetCurrentAnimName() + foe.Get<AI2DController>().IsIn(StateNames.Stun) + Bot.PlaceOf(foe.Transform))];
        Assert.True(states.Any(state => state.Contains("True")), string.Join(" ", states) + bot.Hero.GetCurrentAnimName() + bot.Place);
        GameLoop.RunFor(7, Bot.Frame);
        Assert.Empty(EnemiesManager.MyInstance.GetAllEnemies(false));
    }

    /// The clock stands on a shelf. A hero whose jump is too short for the shelf would fall down behind the Digger's head.
    [Theory, InlineData(0), InlineData(3), InlineData(24)]
    public void TheClockCanBeReachedFromTheDiggersGlassesWithAnyJump(int jump)
    {
        var bot = Bot.Open("DigBoss", 265.2f, under: 41);
        Bot.Play([bot], _ =>
        [
            Bot.Until(() => DiggerWay.Listens), Bot.Until(() => !DiggerWay.Listens), Bot.Hold(Buttons.Right | Buttons.Jump, jump),
            Bot.Until(() => bot.Place is { X: > 283, Y: > 29 }, Buttons.Right),
        ], 9);
    }

    /// If his room changed a frame later, players would see him asleep and awake at once.
    [Theory, InlineData(45), InlineData(60), InlineData(144)]
    public void TheDiggersRoomChangesAsTheCameraCutsToHim(int framesPerSecond)
    {
        Bot.Open("DigBoss", 278, under: 41);
        var bed = Scenes.FindObject("His bed");
        Scenes.FindObject("He is up").Get<ToggleActivable>().Activate();
        for (int frame = 0; frame < framesPerSecond; frame++)
        {
            GameLoop.Play(1.0 / framesPerSecond);
            bool isHeInView = PlayerCamera.singleton.GetCameraCompPosition().X < 270;
            Assert.NotEqual(isHeInView, bed.ActiveInHierarchy);
        }
        Assert.False(bed.ActiveInHierarchy);
    }

    /// The camera looks ahead to the right when the Digger suddenly throws the hero back to the left.
    [Fact]
    public void AHeroThrownBackByTheDiggerStaysOnScreen()
    {
        float farthest = 0, view = 0, reached = 0;
        var bot = BeginAt(203);
        Buttons[] onwards = [.. Bot.Hold(Buttons.None, 150), .. Bot.Hold(Buttons.Right | Buttons.Jump, 15), .. Bot.Hold(Buttons.Right, 45), .. Bot.Hold(Buttons.None, 120)];
        Bot.Play([bot], each => [DiggerWay.Sneak(each, 237), Bot.Until(() => DiggerWay.Listens), Bot.Until(() => !DiggerWay.Listens), onwards], 25, () =>
        {
            (reached, view) = (MathF.Max(reached, bot.Place.X), PlayerCamera.singleton.ViewportSize.X);
            if (reached > 248) farthest = MathF.Max(farthest, MathF.Abs(bot.Place.X - PlayerCamera.singleton.GetCameraCompPosition().X));
        });
        Assert.InRange(bot.Place.X, 214, 218);
        Assert.InRange(farthest, 0, 0.4f * view);
    }

    /// Heroes who fall into the gap are thrown back side by side. The first reel is narrow, and the next one is higher.
    [Theory, InlineData(2), InlineData(3)]
    public void The_thimble_throws_friends_back_onto_the_first_reel(int friend)
    {
        Input.Plug(new Pad("Pad1"));
        Bot.Open("DigBoss", 186, under: 30);
        Bot[] friends = [.. Enumerable.Range(1, friend).Select(i => new Bot(i, new(new Pad($"Pad{i + 1}"))))];
        foreach (var each in friends) Playthrough.Join(each);
        var bot = friends[^1];
        float lowest = 100;
        Bot.Play([bot], _ => [Bot.Until(() => bot.Place.Y < 15, Buttons.Left), Bot.Hold(Buttons.None, 150)], 10, () => lowest = MathF.Min(lowest, bot.Place.Y));
        Assert.InRange(lowest, 5, 15);
        Assert.InRange(bot.Place.X, 182, 190);
    }

    [Fact]
    public void BorrakFloatsUpToTheKeyOverTheBarrel()
    {
        var bot = BeginAt(hero: 2);
        Bot.Play([bot], each => [each.Run(4), DiggerWay.Drink(each, 10)], 30);
        Assert.Equal(1, Keys);
    }

    [Fact]
    public void ASeedlingRefusesTheBarrelAndGoesOn()
    {
        var bot = BeginAt(94, hero: 2);
        Bot.SetDown(new(5, 1), settles: 3);
        Assert.Contains("Seedling", bot.Hero.Name);
        Bot.Play([bot], each => [Bot.Hold(Buttons.Grab, 4), Bot.Hold(Buttons.None, 120), each.Run(20)], 8);
    }

    [Fact]
    public void ABlowTurnsTheDiggersPortraitRoundAndRevealsAPlaybill()
    {
        const float portrait = 276;
        var bot = BeginAt(280);
        Assert.True(GameLoop.RunUntil(() => Fight.CurrentStep == 0, 8, Bot.Frame));
        var bill = Scenes.FindAll<CoinCollectible>(true).Single(find => find.type == CoinCollectible.CollectibleType.Scroll && find.index == 1);
        bool wasFree = false;
        bool IsTaken() => wasFree && (bill == null || !bill.Object.ActiveInHierarchy);
        Buttons[] jumps = [.. Bot.Hold(Buttons.Jump, 20), .. Bot.Hold(Buttons.None, 2), .. Bot.Hold(Buttons.Jump, 16), .. Bot.Hold(Buttons.Strike, 4), .. Bot.Hold(Buttons.None, 50)];
        IEnumerable<Buttons> Reach()
        {
            while (!IsTaken())
                foreach (var held in bot.Run(portrait).Concat(jumps)) yield return held;
        }
        Bot.Play([bot], _ => [Reach()], 30, () =>
        {
            wasFree |= bill != null && bill.Object.ActiveInHierarchy;
            if (bot.Hero.Is(out var hero)) hero.HealthManager.SetLifeTo(100);
        });
    }

    /// The hint to stand still is only meant for the way over the Digger while he sleeps.
    [Fact]
    public void NoHintTellsPlayersToStandStillInTheFight()
    {
        bool isTold = false;
        var bot = BeginAt(280);
        Assert.True(GameLoop.RunUntil(() => Fight.CurrentStep == 0, 8, Bot.Frame));
        bot.Hero.SetPosition(Brondelix.Content.LevelPart.World(224, 1).WithZ(0));
        Bot.Play([bot], _ => [Bot.Hold(Buttons.None, 1300)], 25, () =>
        {
            bot.Hero.HealthManager.SetLifeRatioTo(1);
            isTold |= PlayerUI.Current.IsShowingHint(Brondelix.Content.Hints.Hush);
        });
        Assert.False(isTold);
    }

    /// The land ends behind the room's walls, and players mustn't see that.
    [Fact]
    public void TheCameraStaysInTheRoomWhenTheDiggerSleepsAgain()
    {
        float farthest = 0;
        var bot = BeginAt(280);
        Assert.True(GameLoop.RunUntil(() => Fight.CurrentStep == 0, 8, Bot.Frame));
        Fight.Boss.HealthManager.SetLifeTo(0);
        Bot.Play([bot], each => [DiggerWay.FindNightLight(), Bot.Hold(Buttons.None, 90), each.Run(280), Bot.Hold(Buttons.None, 60), Bot.Hold(Buttons.Left, 200)], 40, () =>
        {
            if (Scenes.FindFirst<TransitionPoint>() != null && !CinematicManager.isInCinematic) farthest = MathF.Max(farthest, Bot.PlaceOf(PlayerCamera.singleton).X + PlayerCamera.singleton.ViewportSize.X / 2);
        });
        Assert.InRange(farthest, 300, 306);
        Assert.InRange(bot.Place.X, 205, 220);
    }

    [Fact]
    public void AfterADefeatTheFightGoesOnFromItsLastStage()
    {
        var bot = BeginAt(280);
        Assert.True(GameLoop.RunUntil(() => Fight.CurrentStep == 0, 8, Bot.Frame));
        Fight.Boss.HealthManager.SetLifeRatioTo(0.6f);
        GameLoop.RunFor(1, Bot.Frame);
        Assert.Equal(1, Fight.CurrentStep);
        BossTest.Lose();
        Assert.True(GameLoop.RunUntil(() => Fight.CurrentStep == 1, 8, Bot.Frame));
        Assert.InRange(bot.Place.X, 210, 300);
        Assert.DoesNotContain("Seedling", bot.Hero.Name);
    }

    /// Pellwin is the cat when the berries shrink him, and turns into the cat again in the fight. It must not fall through the floor there.
    [Fact]
    public void The_cat_that_was_shrunk_stands_on_the_floor_when_it_comes_back()
    {
        Bot.Begin("DigBoss", new(-10, 0), hero: 3);
        var bot = new Bot(0, new());
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpPellwin, 0);
        bot.Hero.FightP.CurrentPowerUpRessource = 100;
        Bot.Play([bot], _ => [Bot.Tap(Thumbs.Buttons.Power, 10), Bot.Until(() => bot.Place.X > 36, Thumbs.Buttons.Right), Bot.Hold(Thumbs.Buttons.None, 120)], 12);
        Scenes.FindAll<ToggleActivable>(inactiveToo: true).First(each => each.Name == "He is up").Activate();
        GameLoop.RunFor(2, Bot.Frame);
        Assert.True(GameLoop.RunUntil(() => !CinematicManager.isInCinematic && bot.Hero is { EnableInputs: true, IsGrounded: true }, 20, Bot.Frame));
        GameLoop.RunFor(0.5, Bot.Frame);
        float floor = bot.Place.Y;
        bot.Hero.FightP.CurrentPowerUpRessource = 100;
        Bot.Play([bot], _ => [Bot.Tap(Thumbs.Buttons.Power, 10), Bot.Until(() => bot.Hero.isTransformation), Bot.Hold(Thumbs.Buttons.None, 60)], 5);
        Assert.InRange(bot.Place.Y, floor - 1, floor + 10);
    }
}
