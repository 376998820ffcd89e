/// A player tries the things that heroes can find, such as pips and keys, in the showground "GalleryOfThings".
public class GalleryFinds : PlayTest
{
    const int Rasko = 0, Yestin = 1, Borrak = 2, Pellwin = 3;

    readonly List<string> heard = new();

    static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];
    static int Pips => PlayerNetSpawner.hardwareController[0].perMapStatistics.CollectedCoinsCount;
    static PurseTag Purse => PlayerUI.Current.purse;
    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.adventureBehavior;

    void Open(int hero = Rasko)
    {
        PlayerNetSpawner.hardwareController[0].playerprefabIndex = hero;
        GlobalParam.GlobalGameParam = null;         // makes the scene load the game's settings and effects itself
        Scenes.Load("GalleryOfThings");
        Audio.EventFired += (name, _, _) => heard.Add(name);
        GameLoop.RunFor(0.5);
    }

    static void StandAt(Component thing, float beside)
    {
        Hero.SetPosition(new(thing.Transform.Position.X + beside, Brondelix.Content.LevelPart.World(0, 0.1f).Y, 0));
        Assert.True(GameLoop.RunUntil(() => PlayerCamera.IsInCamera(Hero.GetPosition()), 20));
        GameLoop.RunFor(1.2);
    }

    static T Named<T>(string name) where T : Component => Scenes.FindAll<T>(true).First(each => each.Name == name);

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void ARunAndAJumpTakeARowOfPipsOnRisingNotes(int rate)
    {
        Open();
        StandAt(Named<CoinCollectible>("Pip"), -8);
        float start = Hero.GetPosition().X;
        Input.Keyboard.Press(KeyCode.D);
        for (int frame = 0; frame < 3 * rate && Hero.GetPosition().X < start + 43; frame++)
        {
            if (Hero.GetPosition().X > start + 22.5f) Input.Keyboard.Press(KeyCode.Space);
            GameLoop.RunFrame(1.0 / rate);
        }
        Input.Keyboard.Release(KeyCode.D);
        Assert.NotEmpty(Scenes.FindAll<MoveToUI>());
        GameLoop.RunFor(1.5);

        Assert.InRange(Pips, 10, 11);
        Assert.Equal(Brondelix.Content.PickupEffects.PipNotes, heard.Where(name => name.StartsWith("Pip_")).Take(10));
        Assert.Empty(Scenes.FindAll<MoveToUI>());
        Assert.Matches($"^{Pips}<.*/150$", PlayerUI.Current.coinCollectibleText.text);
        Assert.Equal(0, Purse.group.alpha);
    }

    [Fact]
    public void TheMagnetFetchesPipsButNoKeysAndNothingInWebs()
    {
        Open(Borrak);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.coinMagnet, 0);
        Hero.GetBelow<CoinMagnetTrigger>().InitSkillTrigger();
        StandAt(Named<CoinCollectible>("Pip"), -8);
        Assert.InRange(Pips, 3, 4);
        foreach (var (find, beside) in new[] { (Named<CoinCollectible>("WebPip"), 0), (Scenes.FindAll<PaleOnceFound>().First().pickup, -8) })
        {
            var place = find.Transform.Position;
            StandAt(find, beside);
            Assert.Equal(place, find.Transform.Position);
        }
    }

    [Fact]
    public void AStruckAppleTakesWebPips()
    {
        Open();
        StandAt(Named<CoinCollectible>("WebPip"), -15.5f);
        Tap(KeyCode.J, then: 1.5);
        Assert.InRange(Scenes.FindAll<CoinCollectible>().Count(each => each.Name == "WebPip"), 0, 4);
        Assert.Equal(0, Pips);
        int paid = 2 * (5 - Scenes.FindAll<CoinCollectible>().Count(each => each.Name == "WebPip"));
        Assert.Equal((1, $"+{paid}", paid), (Purse.group.alpha, Purse.gain.text, Adventure.CoinsOfThisVisit));
        GameLoop.RunFor(5);
        Assert.Equal(0, Purse.group.alpha);
    }

    [Fact]
    public void ThePiggyPotSpillsSixPipsThatTheLevelCountsOnce()
    {
        Open();
        StandAt(Named<Destructible>("Pot"), -4);
        Tap(KeyCode.Space, then: 1.2);
        Assert.Contains("Pot_Rattle", heard);
        Tap(KeyCode.J, then: 0.6);
        var spilled = Scenes.FindAll<CoinCollectible>().Where(each => each.delayMagnetTrigger).ToList();
        Assert.Equal((6, 0), (spilled.Count, Pips));
        GameLoop.RunFor(2);
        var saved = SaveManager.GetSavedData().savedGameValues;
        if (saved.coinsCount == 0) StandAt(spilled.First(each => each.IsOnAndActive), 0);
        Assert.Equal((1, 6), (Pips, saved.coinsCount));                     // the first pip saves all six, so players who leave the others behind lose nothing
        foreach (var pip in spilled.Where(each => each.IsOnAndActive)) StandAt(pip, 0);
        Assert.DoesNotContain(spilled, each => each.IsOnAndActive);
        Assert.Equal((1, 6, "6"), (Pips, saved.coinsCount, Purse.total.text));
    }

    [Fact]
    public void AKeyOfAnEarlierVisitIsPale()
    {
        Open();
        var key = Scenes.FindAll<PaleOnceFound>().First();
        Assert.NotSame(key.pale, key.art.SharedMaterial);
        SaveManager.GetSavedData().collectibleSaveData.SetCollected(AdventureBehavior.LevelName, key.pickup.Index, CollectibleData.CollectibleType.Key, false);
        key.Object.Active = false;
        key.Object.Active = true;
        GameLoop.RunFor(0.5);
        Assert.Same(key.pale, key.art.SharedMaterial);
    }

    [Theory, InlineData(Rasko, false), InlineData(Pellwin, true)]
    public void OnlyPellwinCanOpenTheNutshell(int hero, bool opens)
    {
        Open(hero);
        var shell = Named<Destructible>("Shell");
        var key = shell.Get<ShowOnDestruction>().toShow;
        StandAt(shell, -4.5f);
        Tap(KeyCode.J, then: 1);
        Assert.Equal((opens, opens), (shell == null, key == null || key.Active));
    }

    [Fact]
    public void AStruckLanternOpensTheBudGate()
    {
        Open();
        var gate = Named<ClipActivable>("BudGate");
        StandAt(gate, -6);
        Assert.False(Passes());
        Tap(KeyCode.J, then: 0.2f);
        Assert.True(Named<ClipActivable>("Bud").IsActivated && !gate.IsActivated);
        StandAt(Named<ClipActivable>("DarkLantern"), -3.5f);
        Tap(KeyCode.J, then: 1);
        Assert.True(Passes());

        bool Passes()
        {
            Input.Keyboard.Press(KeyCode.D);
            GameLoop.RunFor(1.2);
            Input.Keyboard.Release(KeyCode.D);
            return Hero.GetPosition().X > gate.Transform.Position.X;
        }
    }

    [Theory, InlineData("LumeLife", 25, 0), InlineData("LumeOil", 0, 2)]
    public void DroppedLightsPopOutAndFlyToTheHero(string effect, float life, int oil)
    {
        Open();
        StandAt(Named<CoinCollectible>("Pip"), -8);
        Hero.HealthManager.SetLifeTo(50);
        for (int drop = 1; drop <= 2; drop++)       // the second light is the first one, taken from the pool again: it must work as before
        {
            FxSpawner.SpawnFx(effect, Hero.GetCenterPosition(), null);
            GameLoop.RunFor(0.1);
            Assert.Equal((drop - 1) * oil, Adventure.CheckpointBonusCount);
            GameLoop.RunFor(3);
            Assert.Equal((50 + drop * life, drop * oil), (Hero.HealthManager.CurrentLife, Adventure.CheckpointBonusCount));
        }
    }

    [Fact]
    public void ASpawnerLaysOutOneBonusAtATime()
    {
        Open();
        var spawner = Scenes.FindFirst<BonusSpawner>();
        Assert.Null(BonusManager.GetClosestBonus(default, false));
        Assert.True(GameLoop.RunUntil(() => spawner.spawnedBonus != null, 15));
        Assert.Same(spawner.spawnedBonus, BonusManager.GetClosestBonus(default, false));
        Hero.SetPosition(spawner.Transform.Position);
        GameLoop.RunFor(1.5);
        Hero.SetPosition(spawner.Transform.Position + new Vector3(14, 0, 0));
        Assert.Null(BonusManager.GetClosestBonus(default, false));
        Assert.True(GameLoop.RunUntil(() => BonusManager.GetClosestBonus(default, false) != null, 5));
    }

    [Fact]
    public void AHungryLanternTakesAllTheOil()
    {
        Open();
        var lantern = Named<CheckPoint>("Lantern 1");
        Adventure.AddCheckpointBonus(19);
        StandAt(lantern, 0);
        Assert.False(lantern.inputNeeded.showIcon);
        Tap(KeyCode.L, then: 0.2);
        Assert.True(!lantern.unlocked && !Hero.EnableInputs && Hero.IsAnimatorStateWithNameActive("NoAction"));
        GameLoop.RunFor(1.2);
        Assert.True(Hero.EnableInputs);

        Adventure.AddCheckpointBonus(1);
        GameLoop.RunFor(0.1);
        Assert.True(lantern.inputNeeded.showIcon);
        Tap(KeyCode.L, then: 0.6);
        Assert.Equal((true, 0, 1), (lantern.Activated, Adventure.CheckpointBonusCount, SaveManager.GetSavedData().savedGameValues.checkPointID));
    }

    [Fact]
    public void ALanternThatCostsOilIsSavedWhenLitWhileDashingPast()
    {
        Open();
        var lantern = Named<CheckPoint>("Lantern 1");
        float x = lantern.Transform.Position.X;
        Adventure.AddCheckpointBonus(20);
        StandAt(lantern, -12);
        Input.Keyboard.Press(KeyCode.D);
        Until(() => Hero.GetPosition().X > x - 6);
        Tap(KeyCode.LeftShift);
        Until(() => Hero.GetPosition().X > x + 2);
        Tap(KeyCode.L, then: 0.6);
        Input.Keyboard.Release(KeyCode.D);
        Assert.Equal((true, 1), (lantern.unlocked, SaveManager.GetSavedData().savedGameValues.checkPointID));
    }

    [Theory, InlineData(Rasko, true), InlineData(Yestin, false)]
    public void ACrestWorksForItsHeroAndFreesEverybodyAfterwards(int hero, bool serves)
    {
        Open(hero);
        var crest = Scenes.FindFirst<CharacterSpecificTrigger>();
        var barrier = crest.toDestroyOnActivate.GetBelow<Collider>();
        StandAt(crest, 2);
        Assert.Contains(crest, CharacterSpecificTrigger.inCameraCharacterGPE);
        Tap(KeyCode.L, then: 0.1);
        Assert.Equal((serves, false), (crest.IsActivated(), Hero.EnableInputs));
        GameLoop.RunFor(2.5);
        Assert.Equal(serves, barrier == null || !barrier.IsOnAndActive);
        Assert.True(Hero.EnableInputs && Hero.GetDamageReceiverActivated());
        StandAt(crest, -20);
        Assert.False(Hero.inputHandler.GetDisabledInputValue(InputType.grab, DisabledType.none));
    }
}
