using System.Reflection;
using static BossLifeBarInfo;

/// The boss's life bar, and the signs in the corner that show oil, pips and keys.
public class BossBarAndTagTests : RosterTest
{
    static PlayerUI Hud => PlayerUI.Current;
    static BossLifeBarInfo Bar => Hud.bossLifeBarInfo;

    [Fact]
    public void TheBarSubtractsTheMalusAndLostLifeFollows()
    {
        Hud.UpdateBossLifeBar(0.3f);
        Assert.Equal(0, Bar.LastLifeRatio);
        Hud.ActivateBossLifeBar(true, BossLifeBarColorType.Ally);
        Hud.UpdateBossLifeBar(1);
        Wait(0.5f);
        Bar.ApplyLifeMalus(0.2f);
        Hud.UpdateBossLifeBar(0.5f);
        Wait(0.9f);
        Assert.Equal((0.4f, 1, GlobalGameParam.singleton.bossLifeBarAllyColor), (Bar.colorChange.fillAmount, Bar.hitGauge.fillAmount, Bar.colorChange.color));
        Wait(0.4f);
        Assert.Equal((0.4f, 0), (Bar.hitGauge.fillAmount, CanvasGroup.AlphaOf(Bar.hitGauge.Object)));
    }

    [Fact]
    public void AMalusCanGrowOverASecond()
    {
        Hud.Run(Bar.EffectiveApplyLifeMalus(0.3f));
        Wait(0.5f);
        Assert.Equal(0.15f, Bar.LifeMalusRatio, 0.02f);
        Wait(0.6f);
        Assert.Equal(0.3f, Bar.LifeMalusRatio);
    }

    [Fact]
    public void TheBossesNameFollowsTheLanguage()
    {
        var boss = new SceneObject("Boss").Add<BossFace>();
        boss.nameTerm = "Bosses/Centipede";
        Hud.ActivateBossLifeBar(true, BossLifeBarColorType.Boss);
        Bar.portrait.Show(boss);
        string english = Bar.portrait.title.text;
        Hud.PauseUnPause();                         // hides the bar
        Languages.Current = "French";
        Hud.PauseUnPause();
        Assert.Equal(Languages.Translate("Bosses/Centipede"), Bar.portrait.title.text);
        Assert.NotEqual(english, Bar.portrait.title.text);
        Bar.portrait.Show(null);
        Assert.Equal("", Bar.portrait.title.text);
    }

    static Rect AreaOf(Image image) => image.Box.AreaIn(Bar.handler.Transform);

    [Fact]
    public void ALivingBossAlwaysShowsSomeLife()
    {
        Hud.ActivateBossLifeBar(true, BossLifeBarColorType.Boss);
        Hud.UpdateBossLifeBar(0.001f);
        Wait(0.1f);
        float portrait = Bar.portrait.Object.GetAllBelow<Image>().Max(static part => AreaOf(part).Right);
        Assert.InRange(AreaOf(Bar.colorChange).Right - portrait, 20, 40);
        Hud.UpdateBossLifeBar(0);
        Wait(0.1f);
        Assert.False(Bar.colorChange.Enabled);
    }

    [Fact]
    public void TheBarMeetsItsNotchesEvenWithAMalus()
    {
        Hud.ActivateBossLifeBar(true, BossLifeBarColorType.Boss);
        Bar.ShowNotches(2 / 3f, 1 / 3f);
        foreach (float malus in new[] { 0, 0.3f })
        {
            Bar.ApplyLifeMalus(malus);
            foreach (var (i, notch) in Bar.notches.Index())
            {
                Hud.UpdateBossLifeBar((2 - i) / 3f);
                Wait(0.1f);
                Assert.Equal(AreaOf(Bar.colorChange).Right, AreaOf(notch).Center.X, 0.1f);
            }
        }
    }

    [Fact]
    public void TheOilTagShakesWheneverALanternRefuses()
    {
        var paper = Hud.checkpointInfo.anim.Transform.Child(0);
        for (int time = 0; time < 2; time++)
        {
            Hud.SetCheckpointNotUsable();
            Until(() => MathF.Abs(MathF.Sin(float.DegreesToRadians(paper.LocalAngle))) > 0.08f, 0.2f);
            Wait(0.6f);
            Assert.Equal(0, paper.LocalAngle, 0.01f);
        }
    }

    [Fact]
    public void ABarRequestedWhileItFadesOutStaysHidden()
    {
        Hud.ActivateBossLifeBar(true, BossLifeBarColorType.Boss);
        Wait(1.1f);
        Hud.ActivateBossLifeBar(false, BossLifeBarColorType.Boss);
        Wait(1);
        Hud.ActivateBossLifeBar(true, BossLifeBarColorType.Boss);
        Assert.Equal((true, false), (Bar.handler.Active, Hud.bossLifeBarActivated));
        Wait(0.6f);
        Assert.False(Bar.handler.Active);
    }

    [Theory]
    [InlineData(3, 6)]
    [InlineData(5, 11)]
    public void OnlyAPipFoundWhileThePurseFadesKeepsItLonger(float secondPip, float goneAt)
    {
        Hud.SetCollectibleInfoVisibility(true, false);
        Wait(secondPip);
        Hud.SetCollectibleInfoVisibility(true, false);
        Wait(0.6f);
        Assert.Equal(1, Hud.collectibleInfoAlpha);
        Wait(goneAt - secondPip - 0.7f);
        Assert.True(Hud.collectibleInfo.Active);
        Wait(0.2f);
        Assert.False(Hud.collectibleInfo.Active);
    }

    static void PlaceHungryLantern()
    {
        var press = new SceneObject("Press") { Active = false };
        new SceneObject("Hungry lantern").Add<CheckPoint>().inputNeeded = press.Add<InputNeeded>();
    }

    [Fact]
    public void TheOilShowsForEightSecondsWhereALanternNeedsIt()
    {
        PlayerUI.ShowOil();
        Wait(1);
        Assert.Equal(0, Hud.checkpointInfoAlpha);
        PlaceHungryLantern();
        for (int time = 0; time < 2; time++)
        {
            Assert.Equal(0, Hud.checkpointInfoAlpha);
            PlayerUI.ShowOil();
            Wait(7.9f);
            Assert.Equal(1, Hud.checkpointInfoAlpha);
            Wait(1.3f);
        }
    }

    [Fact]
    public void TheOilLeavesRoomForTheFourthHerosCombo()
    {
        Join(1, 2, 3);
        Wait(1);
        var tag = Hud.checkpointInfo.anim.Transform.Find("Paper").Get<CanvasRect>();
        float combo = tag.Transform.PointToLocal(Hud.playerUIData[Pellwin].comboMeter.Transform.Position).Y;
        Assert.True(combo > tag.Area.Top + 20, $"{combo}");
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void ADropMadeInAdvancePoursNoOil(bool rehearses, int poured)
    {
        PlaceHungryLantern();
        SceneObject model = null;
        FxSpawner.SpawnFx(Brondelix.Content.PickupEffects.Oil, Vector3.Zero, drop => model = drop.Get<PrefabPool.PooledObject>().model);
        Wait(15);
        var adventure = GlobalGameplayManager.singleton.adventureBehavior;
        adventure.ResetCheckpointBonus();
        PrefabPool.Instantiate(model, disableAfterSpawn: rehearses).Get<MoveToUI>().minDistToImpact = 10000;
        Wait(1);
        Assert.Equal((poured, poured > 0), (adventure.CheckpointBonusCount, Hud.checkpointInfoAlpha > 0));
    }

    [Theory]
    [InlineData(65.4f, "01:05")]
    [InlineData(3725, "59:59")]
    public void TheClockIsShownWhenTheOptionIsOn(float seconds, string shown)
    {
        Assert.False(Hud.inGameTimerUI.Active);
        SaveManager.GetSavedData().displayTimerInGame = true;
        typeof(AdventureBehavior).GetField("timeSinceStarted", BindingFlags.NonPublic | BindingFlags.Instance).SetValue(GlobalGameplayManager.singleton.adventureBehavior, seconds);
        Wait(0.1f);
        Assert.Equal((true, shown), (Hud.inGameTimerUI.ActiveInHierarchy, Hud.inGameTimerText.text));
    }

    [Theory]
    [InlineData("Orchard")]
    [InlineData("BossYard")]
    public void ASceneOpenedAloneCountsItsFinds(string scene)
    {
        Assert.Equal("0/??", PlayerUI.GetCoinCollectibleText(true));
        PlayerNetSpawner.UnspawnAllPlayers();
        Scenes.Load(scene);
        Wait(1);
        HeroOf(0).SetPosition(Scenes.FindAll<CoinCollectible>(true).Where(find => find.type == CoinCollectible.CollectibleType.Key).MinBy(key => key.Transform.Position.X).Transform.Position);
        Until(() => Hud.collectibleInfo.Active && Hud.keyCollectibleText.text == "1");
        Assert.EndsWith("/150", Hud.coinCollectibleText.text);
        Assert.Equal("00:01", PlayerUI.GetTimeText());
    }
}
