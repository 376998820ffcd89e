using Brondelix.Content;
using static Bot;
using static OrchardWay;
using static Thumbs;

// Tests of the way from the end of the dark grove to the door in the Great Tree.
public partial class OrchardTests
{
    const int Rasko = 0, Yestin = 1, Borrak = 2, Pellwin = 3;

    static Bot Alone(float at, int hero = Rasko)
    {
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        var bot = Begin(at)[0];
        GameLoop.RunFor(0.5, Frame);
        return bot;
    }

    void Play(Bot bot, float seconds, params Steps[] way) => Play([bot], _ => way, seconds);

    static List<CoinCollectible> FindsBetween(float left, float right, bool hiddenToo = false) =>
        [.. Scenes.FindAll<CoinCollectible>(hiddenToo).Where(find => (find.IsOnAndActive || !find.delayMagnetTrigger) && PlaceOf(find).X >= left && PlaceOf(find).X < right)];

    static ToggleActivable[] FlamesOfTheTree => [.. Scenes.FindAll<ToggleActivable>().Where(each => each.Name == "DarkLantern" && PlaceOf(each).X > 860)];

    static void SendFoesAway()
    {
        foreach (var nest in Scenes.FindAll<EnemySpawnerActivable>()) nest.Object.Active = false;
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
    }

    static void NothingIsLeft(float left, float right) => Assert.Empty(FindsBetween(left, right, hiddenToo: true).Select(find => $"{find.Name} {PlaceOf(find)}"));

    /// Goes under each find in that stretch, and jumps as high as it hangs.
    static Steps Gather(Bot bot, float left, float right, float below = 999)
    {
        while (FindsBetween(left, right).Where(each => PlaceOf(each).Y < below).MinBy(each => Vector2.Distance(PlaceOf(each), bot.Place)).Is(out var find))
        {
            var (x, y) = (PlaceOf(find).X, PlaceOf(find).Y);
            foreach (var held in Sequence(bot.Run(x), Land(bot, x))) yield return held;
            foreach (var held in find == null || !find.IsOnAndActive ? [Buttons.None] : y - bot.Place.Y > 16 ? bot.Leap(x, y) : bot.Skip(x)) yield return held;
        }
    }

    [Theory, InlineData(Yestin), InlineData(Borrak), InlineData(Pellwin)]
    public void EachHeroGetsToTheDoorAlone(int hero)
    {
        var bot = Alone(502, hero);
        Play(bot, 150, Upward(bot));
        Assert.True(GameLoop.RunUntil(() => Door.HasLevelEnded, 3));
    }

    [Fact]
    public void FourLightALanternEachAndGoOnThroughTheBrambles()
    {
        var team = Begin(at: 552, players: 4);
        Play(team, bot => bot.Player switch
        {
            0 => [bot.Run(517), Land(bot, 517), Until(() => Clock.Now > 5), bot.Light(513)],
            1 => [bot.Run(579), bot.Skip(590), Until(() => Clock.Now > 5), bot.Light(594)],
            _ => [Until(() => Clock.Now > 5), bot.Light(560)],
        }, seconds: 15);
        GameLoop.RunFor(1);
        Assert.True(IsOpen(610));
        Play(team, bot => [bot.Run(617), Brambles(bot)], seconds: 60);
    }

    [Fact]
    public void FourWinTheHighPorchWakeTheTreeAndLeaveThroughTheDoor()
    {
        var team = Begin(at: 783, players: 4);
        Play(team, bot => [HighPorch(bot), WakeTheTree(bot), ToTheDoor(bot)], seconds: 150);
        Assert.True(GameLoop.RunUntil(() => Door.HasLevelEnded, 6));
        Assert.Equal(4, Door.ArrivalCount);
    }

    [Fact]
    public void TheDoorOpensAfterTheFinaleAndCanBeJumpedOver()
    {
        var bot = Alone(866);
        Play(bot, 90, WakeTheTree(bot), Hold(Buttons.None, 240));
        Assert.False(Door.IsOnAndActive);
        Play(bot, 30, ToTheTop(bot), bot.Run(887), bot.Skip(905));
        Assert.Equal((0, true), (Door.ArrivalCount, bot.Place is { X: > 900, Y: > 95 }));
    }

    [Fact]
    public void AWaspsLifeBarStaysOverHerAsSheDives()
    {
        Alone(670);
        GameLoop.RunFor(2);
        var wasp = Scenes.FindAll<EnemyFlyingStateMachine>().Single().Get<AI2DController>();
        var (picture, bar) = (wasp.graphics.Get<Renderer>(), wasp.GetBelow<CanvasGroup>());
        var gaps = new List<float>();
        for (int frame = 0; frame < 360; frame++)
        {
            if (frame % 120 == 0) wasp.HealthManager.CurrentLife--;
            GameLoop.RunFrame(Bot.Frame);
            Assert.Equal(1, bar.alpha);
            gaps.Add(bar.Transform.Position.Y - picture.Bounds.Max.Y);
        }
        Assert.InRange(gaps.Average(), 1.5f, 3);
    }

    /// Another wasp already waits above the swings, so the two from the brambles must be gone by then.
    [Fact]
    public void WaspsFromTheBramblesDoNotFollowToTheSwings()
    {
        List<AI2DController> wasps = new();
        var bot = Alone(620);
        foreach (var nest in Scenes.FindAll<EnemySpawnerActivable>()) nest.SpawnEvent += wasp => wasps.Add(wasp.Get<AI2DController>());
        foreach (float x in new[] { 629f, 668, 722 }) SetDown(new(x, 13), settles: 1);
        Assert.Equal(2, wasps.Count(wasp => !wasp.IsDead));
        Play(bot, 20, bot.Light(725), Hold(Buttons.None, 60));
        Assert.All(wasps, wasp => Assert.True(wasp.IsDead || !wasp.Object.Active));
    }

    [Fact]
    public void NoWaspStingsPlayersWhoReadTheHintOnHeldBlows()
    {
        var bot = Alone(715);
        var strays = new List<AI2DController>();
        foreach (var nest in Scenes.FindAll<EnemySpawnerActivable>()) nest.SpawnEvent += wasp => strays.Add(wasp.Get<AI2DController>());
        Play(bot, 60, LampSwings(bot), Until(() => HintShown == Hints.HeldBlow, Buttons.Right), Hold(Buttons.None, 2));
        Assert.NotEmpty(strays);
        Assert.All(strays, wasp => Assert.True(wasp.IsDead || !wasp.Object.Active));
    }

    [Fact]
    public void SlowPlayersFindTheFirstLanternOutAndTheGateShut()
    {
        var bot = Alone(509);
        Play(bot, 40, bot.Light(513), Hold(Buttons.None, 360), bot.Light(560), bot.Run(579), bot.Skip(591), bot.Light(594), bot.Run(640).Take(400));
        Assert.InRange(bot.Place.X, 595, 608);
    }

    [Theory, InlineData(Rasko), InlineData(Borrak)]
    public void EverythingBeforeTheGateOfThreeLanternsCanBeFound(int hero)
    {
        var bot = Alone(507, hero);
        Play(bot, 60, InFiveSeconds(bot), Gather(bot, 610, 620), bot.Run(590), Gather(bot, 584, 600), Gather(bot, 506, 610));
        NothingIsLeft(506, 620);
    }

    [Fact]
    public void EverythingInTheBramblesCanBeFound()
    {
        var bot = Alone(616, Pellwin);
        var appleIntoWeb = Repeat(() => FindsBetween(670, 690) is [], () => [bot.Run(663), Hold(Buttons.None, 330), bot.Run(665.5f), Strike(Buttons.Right)]);
        Play(bot, 90, bot.Run(620), bot.Skip(639), bot.Run(646), bot.Skip(663), bot.Fight(() => Scenes.FindAll<AI2DController>().All(foe => foe.IsDead || PlaceOf(foe).X < 600)),
            appleIntoWeb, Brambles(bot), bot.Run(713), Strike(Buttons.Right), Hold(Buttons.None, 40), Gather(bot, 712, 728), bot.Run(706), Land(bot, 704.8f), bot.Run(709), Hold(Buttons.None, 10),
            Repeat(() => bot.Place.X > 713, () => [Hold(Buttons.Right | Buttons.Jump, 22), Hold(Buttons.Right, 1)]));
        NothingIsLeft(620, 728);
    }

    /// Thorns throw Rasko up less high than the other heroes: if he reaches the next bough, all of them do.
    /// He doesn't steer. From under the second swing, the thorns throw him back to the first swing.
    [Theory, InlineData(640, 13, 1), InlineData(666, 17, 1), InlineData(763, 17, 3)]
    public void ThornsStingAndThrowHeroesUpToTheNextBough(float x, float bough, int stings)
    {
        var bot = Alone(723);
        foreach (var nest in Scenes.FindAll<EnemySpawnerActivable>()) nest.quantityToSpawn = 0;
        Play(bot, 9, bot.Light(725), Hold(Buttons.None, 90));
        bot.Hero.SetPosition(LevelPart.World(x, 4).WithZ(0));
        Play(bot, 10, Until(() => bot.Hero.HealthManager.CurrentLife < 100), Hold(Buttons.None, 20), Until(() => bot.Hero.IsGrounded && bot.Place.Y > 0));
        Assert.Equal(bough, bot.Place.Y, 1.5f);
        Assert.InRange(100 - bot.Hero.HealthManager.CurrentLife, 10, 10 * stings);
    }

    [Fact]
    public void EverythingAtTheSwingsCanBeFound()
    {
        var bot = Alone(723);
        Play(bot, 60, bot.Light(725), Hold(Buttons.None, 40), bot.Run(728), bot.Skip(741), Gather(bot, 738, 749), LampSwings(bot));
        NothingIsLeft(728, 790);
    }

    [Fact]
    public void TheThornsBeforeTheGlazedWallCanOnlyBeLeftBackwards()
    {
        var bot = Alone(732);
        Play(bot, 30, bot.Run(790).Take(300));
        Assert.InRange(bot.Place.X, 765, 776);
        Assert.InRange(bot.Hero.HealthManager.CurrentLife, 1, 90);
        Play(bot, 30, bot.Run(724));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void NoWaspIsLeftInTheWokenTree(bool allAtOnce)
    {
        Alone(866);
        int Wasps() => Scenes.FindAll<AI2DController>().Count(foe => !foe.IsDead && PlaceOf(foe).X > 800);
        var flames = FlamesOfTheTree;
        flames[0].Activate();
        if (!allAtOnce) Assert.True(GameLoop.RunUntil(() => Wasps() == 3, 2));
        foreach (var flame in flames[1..]) flame.Activate();
        GameLoop.RunFor(0.5);
        Assert.Equal(0, Wasps());
    }

    [Fact]
    public void EverythingOnThePorchAndTheGreatTreeCanBeFound()
    {
        var bot = Alone(783);
        Play(bot, 200, HighPorch(bot), bot.Run(854), Strike(Buttons.Right), Hold(Buttons.None, 150), Gather(bot, 830, 880, below: 45),
            Repeat(() => FindsBetween(900, 910).Any(find => PlaceOf(find).Y < 45), () => [RingBothBells(bot)]), Gather(bot, 900, 910, below: 45),
            Twig(46, 867), LightFrom(bot, 46, 872), Twig(56, 923), LightFrom(bot, 56, 918), Twig(66, 867), LightFrom(bot, 66, 872), Twig(76, 923), Twig(86, 867),
            ToTheTop(bot), bot.Run(872), bot.Skip(872));
        NothingIsLeft(790, 950);

        // Tries again if a wasp knocks the hero off.
        Steps Twig(float y, float tip) => Repeat(() => !FindsBetween(tip - 4, tip + 4).Any(pip => PlaceOf(pip).Y > y && PlaceOf(pip).Y < y + 11), () => [Climb(bot, y), bot.Run(tip), bot.Skip(tip)]);
    }

    [Fact]
    public void TheLevelContainsEveryFindThatSavesCount()
    {
        Scenes.Load("Orchard");
        var placed = Scenes.FindAll<CoinCollectible>(true).Select(find => (kind: find.IsCoin ? $"{find.value}" : $"{find.type}", find.index))
            .Concat(Scenes.FindAll<SpawnCoinsOnDestruction>(true).Select(pot => (kind: "Small", index: pot.coinIndex))).Concat(Scenes.FindAll<ScriptMachine>(true).SelectMany(script => script.states).SelectMany(state => state.actions.OfType<ScriptActions.UnlockScroll>()).Select(_ => (kind: "Key", index: 0))).ToLookup(find => find.kind, find => find.index);
        var listed = PickupCatalogue.In("Orchard");

        Assert.Equal((80, 14, 10, 6, 2), (listed.Small, listed.Large, listed.WebPips, listed.Keys, listed.Playbills));
        foreach (var (kind, first, count) in new[] { ("Small", 0, listed.Small), ("Large", listed.Small, listed.Large), ("Medium", PickupCatalogue.FirstWebPip, listed.WebPips), ("Key", 0, listed.Keys), ("Scroll", 0, listed.Playbills) })
            Assert.Equal(Enumerable.Range(first, count), placed[kind].Order());
        Assert.Equal([0, 1, 2, 3], Scenes.FindAll<CheckPoint>(true).Select(lantern => lantern.id).Order());
    }
}
